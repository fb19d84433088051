/*
 * Answers the home screen's requests for banners, a plan offer, seller stories, suggested actions,
 * a summary link and version data. Suggestions are worked out on each request from the user's
 * conversations and products, whereas the banners, `bestPlan` and the version record are built
 * once, when the module loads. The version check is registered through `openRoutes` and reads no
 * user; the other handlers go through `routes`. Both groups are flattened into one list.
 */
import { plans } from '../../src/constants/plans';
import type {
  HomeBannerRecord,
  SellerBannerRecord,
  SuggestedActionRecord,
  VersionInfoRecord,
} from '../../src/services/home';
import { planLabel } from '../../src/utils/planLabel';
import { profileSection } from '../../src/utils/profileSection';
import type { Account } from '../data/accounts';
import { ownHost, picture } from '../data/urls';
import { stories } from '../data/stories';
import { dateText, hoursAgo } from '../data/time';
import { productsOf } from '../model/catalogue';
import { latestMessage, unread } from '../model/conversations';
import type { World } from '../model/world';
import { none, ok, openRoutes, page, routes } from './route';

// Despite its name, the app signs the user out unless this flag is true.
const staysSignedIn = { forced_logout: true };

// The app shows every banner's page under the title "Ov Lending".
const banners = [
  ['Steel for your next project, on credit', 'trade-credit'],
  ['Buy today, pay in 90 days', 'trade-credit'],
  ['Loans for textiles and looms', 'trade-credit'],
  ['Get buy trade leads', ''],
].map(([headline, path], index): HomeBannerRecord => ({
  id: index + 1,
  Image_path: picture('banners', headline),
  action: path && ownHost + path,
  filename: path ? '' : 'buy-lead',
}));

const version: VersionInfoRecord = {
  current_version: '1.0.0',
  ov_android_app_upgrade_severity: '0',
  ov_ios_app_upgrade_severity: '0',
};

/**
 * The optional third element can replace `type` or either text, because the route spreads it after
 * them. It can't change `dateTime`, which is set last.
 */
type Suggestion = [type: string, text: string, more?: Partial<SuggestedActionRecord>];

/** What the user's own data calls for. Paid sellers get their latest inquiry and lead conversation on top. */
function suggestionsFor(world: World, user: Account, isPaid: boolean): Suggestion[] {
  // Conversations name their seller by `userid`, but products are looked up by `profile_id`. The
  // two ids can't be swapped.
  const { userid, ifpaid, profile_id } = user;
  const own = world.conversations.filter(({ seller }) => seller === userid);
  const inquiries = own.filter(({ lead_id }) => !lead_id);
  // Takes the first inquiry in list order whose latest message isn't the user's own. An inquiry
  // without messages qualifies too, as `undefined` differs from the id. For an unpaid user this is
  // `false`, which removes the row below.
  const inquiry = isPaid && inquiries.find(chat => latestMessage(chat)?.from !== userid);
  const offer = isPaid && own.find(({ lead_id }) => lead_id);
  const products = productsOf(world, profile_id);
  // Order matters here: the route dates the kept rows by position with `hoursAgo(0)`,
  // `hoursAgo(20)`, `hoursAgo(40)` and so on, so the most urgent rows stand first. A user without
  // conversations or products still gets `buylead_list`, `fp_new_page` and `inquiry_setting`,
  // which have no condition.
  const rows: (Suggestion | false)[] = [
    !!inquiry && [
      'new_inquiry',
      `${inquiry.product.name} inquiry is waiting for your reply`,
      { rfi_id: inquiry.rfi_id },
    ],
    offer
      ? [
          'view_buylead',
          `Follow up on your offer for ${offer.product.name}`,
          { lead_id: offer.lead_id, connected_seller_id: offer.rfi_id },
        ]
      : ['buylead_list', products.length ? 'Buyers are looking for your products' : 'See what buyers are looking for'],
    inquiries.some(chat => unread(chat, userid)) && ['inquiry_list_page', 'Answer your unread inquiries today'],
    !!profileSection(user) && ['profile_completion', 'A complete profile gets twice the inquiries'],
    products.some(({ image }) => !image) && ['product', 'Add the photos that your products lack'],
    products.length > 0 && ['manage_keywords', 'Check the keywords that bring you inquiries'],
    ['fp_new_page', products.length ? 'Add a product that buyers search for' : 'Add your first product'],
    !ifpaid && ['plan', 'Get buy trade leads with a plan'],
    ['inquiry_setting', 'Choose where your inquiries come from'],
  ];
  // Dropping the failed conditions here, before the route numbers the rows, keeps the 20-hour
  // steps free of gaps.
  return rows.filter(row => !!row);
}

/**
 * Relies on `plans` being non-empty and on its last entry being the one to advertise.
 */
const bestPlan = plans[plans.length - 1];

export const homeRoutes = [
  routes({
    'GET restapi/get-app-banners': () => ok(banners, staysSignedIn),

    'GET profile/homescreen_banner': () =>
      ok<SellerBannerRecord>({
        package_name: planLabel(bestPlan),
        msg_data: `${bestPlan.planBuyLead} and a place among the first results`,
        price: bestPlan.planRupess,
        hide_pdf_button: false,
        ...staysSignedIn,
      }),

    'GET restapi/api_config/': () => ok({ festive_theme: '' }),
    'GET restapi/api_theme_api': () => ok({}),
    'GET restapi/product_check': () => ok({}),

    'GET restapi/testimonial_data': ({ query }) => {
      // An empty page is answered with `none` instead of an empty list, which tells the app to
      // stop asking for more.
      const rows = page(stories, query.page_no, 10);
      return rows.length ? ok(rows) : none('No more stories');
    },

    'GET profile/suggested_action': ({ query, user }, world) =>
      ok(
        suggestionsFor(world, user, query.is_paid === 'true').map(
          ([type, msg_data, more], index): SuggestedActionRecord => ({
            type,
            msg_data,
            message: msg_data,
            ...more,
            dateTime: dateText(hoursAgo(index * 20)),
          }),
        ),
      ),

    'GET mov/getProfilePdf': ({ query }) => ok({}, { download_url: `${ownHost}business-summary/${query.profile_id}` }),
  }),

  openRoutes({
    'GET messenger/v_117/ov_version_new.html': () => ({ ...ok(undefined), version_info: version }),
  }),
].flat();
