import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';

import { useAppDispatch } from '@/state';
import * as product from '@/state/product/slice';
import { heightPixels } from '@/theme/scaling';
import { CustomScrollView } from '../base/containers';
import { FilterButtons } from '../buttons/FilterButtons';
import { Toggle } from '../inputs/Toggle';
import { Sheet, type SheetHandle } from '../overlays/Sheet';
import { type FilterVocabulary, useSellerTypeSwitches } from './useSellerTypeSwitches';

export interface ListingFilterSheetProps {
  title: string;
  refRBSheet: RefObject<SheetHandle | null>;
}

/** A list without rows or a no-data message shows its loading state. */
const searchClears = [
  product.clearNewSearchingProduct(),
  product.noDataProductList(''),
  product.clearProductListData(),
];
const clears = {
  search: searchClears,
  category: [...searchClears, product.clearNoDataProductListMicroCat(), product.clearProductListMicroCat()],
};

/** Filters a listing by seller type. Applying it also clears the selected city. */
function SellerTypeSheet({
  title,
  refRBSheet,
  vocabulary,
}: ListingFilterSheetProps & { vocabulary: FilterVocabulary }) {
  const dispatch = useAppDispatch();
  const { toggles, isUnchanged, isAllOff, onResetFilter, cleanup, record } = useSellerTypeSwitches(vocabulary);

  const onApplyFilter = () => {
    [product.setAppliedFilters(record), ...clears[vocabulary]].forEach(dispatch);
    refRBSheet.current?.close();
  };

  return (
    <Sheet ref={refRBSheet} title={title} height={heightPixels(500)} onCross={cleanup}>
      <CustomScrollView>
        {toggles.map(toggle => (
          <Toggle key={toggle.title} {...toggle} />
        ))}
        <FilterButtons
          reset={{ title: 'Reset', disabled: isAllOff, onPress: onResetFilter }}
          apply={{ title: 'Apply', disabled: isUnchanged, onPress: onApplyFilter }}
          style={styles.buttons}
        />
      </CustomScrollView>
    </Sheet>
  );
}

/** For the search results. */
export const NewListingFilterRBSheet = (props: ListingFilterSheetProps) => (
  <SellerTypeSheet {...props} vocabulary="search" />
);

/** For the category and micro-category listings. */
export const ListingFilterRBSheet = (props: ListingFilterSheetProps) => (
  <SellerTypeSheet {...props} vocabulary="category" />
);

const styles = StyleSheet.create({ buttons: { marginTop: heightPixels(26) } });
