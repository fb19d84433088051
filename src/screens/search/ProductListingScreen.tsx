import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { wideCardList } from '@/components/cards/cardShapes';
import { NewProductCategoryP } from '@/components/cards/NewProductCategoryP';
import { useWhatsappReply } from '@/components/contact/useWhatsappReply';
import type { ListingTab } from '@/components/listing/CategoryTitles';
import { NewListingFilterRBSheet } from '@/components/listing/ListingFilterSheets';
import { ListingFrame } from '@/components/listing/ListingFrame';
import { SupplierList } from '@/components/listing/Supplier';
import { PagedList } from '@/components/lists/PagedList';
import { openProduct, openProfileCompletion, openSeller, type ScreenProps } from '@/navigation';
import type { ListingItem } from '@/services/product';
import { useAppDispatch } from '@/state';
import { clearNewSearchingProduct, clearNoDataProductList, removeAllFilter } from '@/state/product/slice';
import { openBrowserWithLink } from '@/utils/handOff';
import { ShowcaseStrip } from './parts/ShowcaseStrip';
import { type SearchEntry, showcaseStrip } from './searchEntries';
import { useSearchListing } from './useSearchListing';

const clears = [clearNoDataProductList(), clearNewSearchingProduct()];

const keyOf = (entry: SearchEntry, index: number) =>
  entry === showcaseStrip ? showcaseStrip : `${entry.product_id} ${index}`;

const onProductPress = ({ is_product_record, product_id, profile_id, source }: ListingItem) => {
  if (is_product_record) openProduct(product_id, source);
  else if (profile_id) openSeller(profile_id);
};

interface ResultProps {
  product: ListingItem;
  onWhatsappPress: (product: ListingItem) => void;
}

/** A separate component, so that existing cards don't re-render when a page is added. */
const Result = ({ product, onWhatsappPress }: ResultProps) => (
  <NewProductCategoryP
    product={product}
    onProductPress={onProductPress}
    onWhatsappPress={onWhatsappPress}
    onWebsitePress={openBrowserWithLink}
    onInfoPopPress={openProfileCompletion}
  />
);

/** The products and suppliers found for a term. */
export function ProductListingScreen({ navigation, route }: ScreenProps<'ProductListingScreen'>) {
  const { title = '', catId } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { list, entries, results, isShowcaseLoading, loadLongPage } = useSearchListing(title);
  const [tab, setTab] = useState<ListingTab>('Products');
  const requestWhatsapp = useWhatsappReply();
  const onWhatappReply = ({ product_id, source }: Pick<ListingItem, 'product_id' | 'source'>) =>
    requestWhatsapp(product_id, source);

  useEffect(() => () => void dispatch(clearNewSearchingProduct()), [dispatch]);

  const onBackPress = () => {
    navigation.goBack();
    dispatch(removeAllFilter());
  };
  // Replace the stack, so that going back from the form skips the listing.
  const onPbrImagePress = () =>
    navigation.getParent()?.dispatch(
      StackActions.replace('PostbyreqStackNavigations', {
        screen: 'PostbyreqScreen',
        params: { from: 'product Listing' },
      }),
    );

  return (
    <ListingFrame
      title={title}
      searchFrom="from_productListing"
      onBackPress={onBackPress}
      onRetry={list.load}
      FilterSheet={NewListingFilterRBSheet}
      content={entries.length ? 'rows' : list.status}
      hasFilters={results.length > 0}
      clears={clears}
      onSameCity={loadLongPage}
      tabs={catId ? undefined : { selected: tab, onSelect: setTab }}
      onPbrImagePress={onPbrImagePress}
    >
      {tab === 'Suppliers' ? (
        <SupplierList rows={results} />
      ) : (
        <PagedList
          list={list}
          data={entries}
          keyExtractor={keyOf}
          {...wideCardList}
          renderItem={({ item }) =>
            item === showcaseStrip ? (
              <ShowcaseStrip isLoading={isShowcaseLoading} onWhatsappPress={onWhatappReply} />
            ) : (
              <Result product={item} onWhatsappPress={onWhatappReply} />
            )
          }
        />
      )}
    </ListingFrame>
  );
}
