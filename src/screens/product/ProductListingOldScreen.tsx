import { useState } from 'react';

import type { ListingTab } from '@/components/listing/CategoryTitles';
import { LeaderSections } from '@/components/listing/LeaderSections';
import { ListingBanner } from '@/components/listing/ListingBanner';
import { ListingFilterRBSheet } from '@/components/listing/ListingFilterSheets';
import { ListingFrame } from '@/components/listing/ListingFrame';
import { SupplierList } from '@/components/listing/Supplier';
import type { ScreenProps } from '@/navigation';
import { useAppSelector } from '@/state';
import * as product from '@/state/product/slice';
import { useCategoryListing } from './useCategoryListing';

const clears = [product.clearNoDataProductList(), product.clearProductListData()];

/** The products of a leaf category. */
export function ProductListingOldScreen({ navigation, route }: ScreenProps<'ProductListingOldScreen'>) {
  const { title = '', catId } = route.params ?? {};
  const list = useCategoryListing({ title, catId });
  const suppliers = useAppSelector(state => state.productReducer.supplierListData);
  const [tab, setTab] = useState<ListingTab>('Products');

  return (
    <ListingFrame
      title={title}
      searchFrom="from_category_product_listing_screen"
      onBackPress={() => navigation.goBack()}
      FilterSheet={ListingFilterRBSheet}
      content={list.status}
      clears={clears}
      onRetry={list.load}
      tabs={catId ? undefined : { selected: tab, onSelect: setTab }}
    >
      {tab === 'Suppliers' ? (
        <SupplierList rows={suppliers.map(({ product_data }) => product_data)} header={<ListingBanner />} />
      ) : (
        <LeaderSections list={list} />
      )}
    </ListingFrame>
  );
}
