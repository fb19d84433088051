import type { ImageKey } from '@/constants/images';
import { settings } from '@/constants/settings';
import { type Target, targets, webPage } from '@/navigation';
import { heightPixels, widthPixels } from '@/theme/scaling';

interface Tile {
  image: ImageKey;
  name: string;
  target: Target;
  height?: number;
}

interface Row {
  heading?: string;
  gap: number;
  width: number;
  height: number;
  tiles: Tile[];
}

const page = (image: ImageKey, name: string, url: string): Tile => ({ image, name, target: webPage(url, name) });
const sitePage = (image: ImageKey, name: string, path: string) => page(image, name, settings.siteHost + path);

const small = { width: widthPixels(100), height: heightPixels(96), gap: heightPixels(12) };

/** The services sheet's tiles, row by row. */
export const services: Row[] = [
  {
    gap: heightPixels(16),
    width: widthPixels(152),
    height: widthPixels(86),
    tiles: [
      { image: 'GifPbrNew', name: 'Post Buy Requirement', target: targets.postRequirement },
      sitePage('GifSellOnNew', 'Sell on Orvanta', 'join_now/upload_product.html'),
    ],
  },
  {
    heading: 'Try our Pocket-Friendly Plans',
    gap: heightPixels(6),
    width: widthPixels(100),
    height: heightPixels(102),
    tiles: [
      {
        image: 'GifBuyLeadImage',
        name: 'Buy Trade Leads',
        target: targets.buyLeadsLanding,
        height: heightPixels(94),
      },
      sitePage('GifSuscriptionPlan', 'Subscription plan', 'special-offers.html'),
      sitePage('GifGoogleBusinessListing', 'Google Business Listing', 'my-orvanta/gmb/activate.html'),
    ],
  },
  {
    heading: 'Our Exclusive Services',
    ...small,
    tiles: [
      page(
        'KredoraImage',
        'Kredora Loan',
        `${settings.tradeCreditPage}?utm_source=websitehomepage&utm_medium=grid&utm_campaign=kredora`,
      ),
      sitePage('GifOvPayImage', 'Ov Pay', 'ov-pay/'),
      page('Ledgora', 'Ledgora', settings.ledgerPage),
    ],
  },
  {
    ...small,
    tiles: [
      page('GetDomainImage', 'Get Domain', settings.domainPage),
      sitePage('TradeShowImage', 'Trade Shows', 'trade-shows/'),
      page('FindDistributorImage', settings.distributorSite, settings.distributorPage),
    ],
  },
];
