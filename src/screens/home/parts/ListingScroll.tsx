import { useDeferredValue } from 'react';

import { CustomScrollView } from '@/components/base/containers';
import { TitleHorizontalList } from '@/components/lists/TitleHorizontalList';
import { open, openProduct } from '@/navigation';
import type { FeaturedProductRow, ProductDataItem } from '@/services/home';
import { useAppSelector, useAppStore } from '@/state';
import { analyticsTracker } from '@/utils/analytics';
import { NewListingCard, type RailProduct } from './NewListingCard';

interface RailRow {
  title: string;
  field: 'ovTrustedData' | 'newArrivalData' | 'multiProductDetailData' | 'recentProductData' | 'featuredProductData';
  /** Logged when a product is opened. */
  event: string;
  /** Without it the rail has no "View All" and shows all its products. */
  viewAllId?: number;
  isTrusted?: boolean;
}

export const rails: RailRow[] = [
  { title: 'OV Trusted', field: 'ovTrustedData', event: 'ov_trusted_product', viewAllId: 34179533, isTrusted: true },
  { title: 'New on Orvanta', field: 'newArrivalData', event: 'new_arrival_product', viewAllId: 11901963 },
  {
    title: 'Recommended on Orvanta',
    field: 'multiProductDetailData',
    event: 'recommend_products_details',
    viewAllId: 11901963,
  },
  {
    title: 'Recently Viewed Products',
    field: 'recentProductData',
    event: 'recently_viewed_products',
    viewAllId: 27012831,
  },
  { title: 'Featured Products', field: 'featuredProductData', event: 'Featured_viewed_products' },
];

const maxCards = 10;
/** The number of cards visible without scrolling. */
const inView = 3;
type Row = ProductDataItem | FeaturedProductRow;
/** A stable fallback for a missing list. */
const none: Row[] = [];

/** Featured products have no `product_data` wrapper and no minimum order. */
const cardItem = (row: Row): { product_data: RailProduct } =>
  'product_data' in row ? row : { product_data: { ...row, moq: '' } };

export function ListingScroll({ title, field, event, viewAllId, isTrusted }: RailRow) {
  const { getState } = useAppStore();
  const products: Row[] = useAppSelector(state => state.homeReducer[field]) ?? none;
  // Render the visible cards first and defer the rest, to stay responsive.
  const rows = useDeferredValue(products, products.slice(0, inView));

  const onItemPress = ({ product_id, source }: RailProduct) => {
    openProduct(product_id, source);
    const userId = getState().authReducer.profileData?.userid;
    analyticsTracker(event, { product_id: String(product_id), user_id: String(userId) });
  };

  const onViewAll = () =>
    open({
      navigator: 'HomeStackNavigations',
      screen: 'viewAllScreen',
      params: { title, id: viewAllId, SliderData: products as ProductDataItem[] },
    });

  return (
    <TitleHorizontalList
      title={title}
      isDataInChildren={rows.length > 0}
      onViewMore={viewAllId ? onViewAll : undefined}
    >
      <CustomScrollView horizontal role="list" aria-label={title}>
        {(viewAllId ? rows.slice(0, maxCards) : rows).map((row, index) => (
          // A product id is unique only within its source.
          <NewListingCard
            key={index}
            item={cardItem(row)}
            index={index}
            has_veriseal={isTrusted}
            onItemPress={onItemPress}
          />
        ))}
      </CustomScrollView>
    </TitleHorizontalList>
  );
}
