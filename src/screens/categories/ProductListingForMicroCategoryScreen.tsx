import { microCategoryBlocks } from '@/components/listing/leaderBlocks';
import { LeaderSections } from '@/components/listing/LeaderSections';
import { ListingFilterRBSheet } from '@/components/listing/ListingFilterSheets';
import { ListingFrame } from '@/components/listing/ListingFrame';
import { SupplierList } from '@/components/listing/Supplier';
import type { ScreenProps } from '@/navigation';
import type { CityRecord } from '@/services/product';
import { clearNoDataProductListMicroCat, clearProductListMicroCat } from '@/state/product/slice';
import { useMicroCategoryListing } from './useMicroCategoryListing';

const clears = [clearNoDataProductListMicroCat(), clearProductListMicroCat()];

/** This listing's service filters by the city's id. */
const cityFilterOf = ({ city, city_id = '' }: CityRecord) => `${city},${city_id}`;

type Props = ScreenProps<'ProductListingForMicroCategoryScreen'> & {
  /** "SUPPLIER" lists the sellers of the paid tiers. No control sets it yet. */
  mode?: 'PRODUCT' | 'SUPPLIER';
};

export function ProductListingForMicroCategoryScreen({ navigation, route, mode = 'PRODUCT' }: Props) {
  const { title = '', catId = '' } = route.params ?? {};
  const { list, tierRows, content, load } = useMicroCategoryListing(title, catId);

  return (
    <ListingFrame
      title={title}
      searchFrom="from_micro_Category_product_listing_screen"
      onBackPress={() => navigation.goBack()}
      FilterSheet={ListingFilterRBSheet}
      content={content}
      clears={clears}
      cityFilterOf={cityFilterOf}
      onRetry={load}
      alwaysShowsBanner
    >
      {mode === 'SUPPLIER' ? (
        <SupplierList rows={tierRows.map(row => ({ ...row, city: row.es_city }))} />
      ) : (
        <LeaderSections list={list} blockCards={microCategoryBlocks} onEndReachedThreshold={2} />
      )}
    </ListingFrame>
  );
}
