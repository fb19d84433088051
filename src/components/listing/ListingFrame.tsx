import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Action } from 'redux';

import { images } from '@/constants/images';
import type { ListStatus } from '@/hooks/usePagedList';
import { openHome, openRequirement, openSearch } from '@/navigation';
import type { CityRecord } from '@/services/product';
import { useAppDispatch, useAppSelector } from '@/state';
import { type ListingFilter, setAppliedFilters } from '@/state/product/slice';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { Picture } from '../base/Picture';
import { ScreenFrame } from '../base/ScreenFrame';
import { Touch } from '../base/Touch';
import { CardShimmer } from '../cards/CardShimmer';
import { InquirySubmittedPopup } from '../contact/InquirySubmittedPopup';
import { Header } from '../headers/Header';
import type { SheetHandle } from '../overlays/Sheet';
import { LoadFailed, NoDataFoundComponent } from '../placeholders/NoDataFoundComponent';
import { Shimmer } from '../placeholders/Shimmer';
import { CategoryHeader, type CategoryHeaderProps } from './CategoryHeader';
import { type FilterKey, getFilterNamesArray, withoutFilter } from './filterChips';
import type { ListingFilterSheetProps } from './ListingFilterSheets';
import { ProductData } from './ProductData';

interface ListingFrameProps extends Pick<CategoryHeaderProps, 'tabs'> {
  title: string;
  /** The `from` param of the search opened by the header's icon. */
  searchFrom: string;
  onBackPress: () => void;
  FilterSheet: ComponentType<ListingFilterSheetProps>;
  content: ListStatus;
  /** Shows the city picker and filter chips; false for lists that can't be filtered. */
  hasFilters?: boolean;
  /** Actions that clear the listing before a new filter is stored. The parent reloads when the filters change. */
  clears: Action[];
  /** How a chosen city is stored in the filters; by default its name. */
  cityFilterOf?: (city: CityRecord) => string;
  /** Called when the already selected city is picked again. */
  onSameCity?: (city: CityRecord) => void;
  onRetry: () => void;
  /** Called when the requirement banner under the list is pressed. */
  onPbrImagePress?: () => void;
  /** Shows that banner even without rows. */
  alwaysShowsBanner?: boolean;
  /** The rows. */
  children: ReactNode;
}

/** The layout shared by product listings. The parent loads and renders the rows. */
export function ListingFrame(props: ListingFrameProps) {
  const { title, searchFrom, onBackPress, FilterSheet, hasFilters = true, clears, tabs, children } = props;
  const { cityFilterOf, onSameCity, onRetry, onPbrImagePress = openRequirement, alwaysShowsBanner } = props;
  // Leaving the stack empties the rows; they are requested again on return.
  const isFocused = useIsFocused();
  const content = props.content === 'empty' && !isFocused ? 'loading' : props.content;
  const dispatch = useAppDispatch();
  const filters = useAppSelector(state => state.productReducer.filters);
  const filterSheet = useRef<SheetHandle>(null);
  const hasChips = getFilterNamesArray(filters).length > 0;

  const filterBy = (record: ListingFilter) => [...clears, setAppliedFilters(record)].forEach(dispatch);
  const removeFromFilter = (key: FilterKey) => filterBy(withoutFilter(filters, key));
  const onCitySelect = (chosen: CityRecord) => {
    const city = chosen.city && (cityFilterOf?.(chosen) ?? chosen.city);
    if (city === filters.city) onSameCity?.(chosen);
    else if (city) filterBy({ ...filters, city });
  };

  return (
    <ScreenFrame
      header={
        <Header
          title={title}
          onBackPress={onBackPress}
          onSearchPress={() => openSearch(searchFrom)}
          onFilterPress={() => filterSheet.current?.open()}
        />
      }
      background={colors.screenBackground}
    >
      <FilterSheet title="Filter" refRBSheet={filterSheet} />
      {content === 'rows' && hasFilters && (
        <View style={styles.filters}>
          <CategoryHeader city={filters.city} onCitySelect={onCitySelect} tabs={tabs} />
          {hasChips ? (
            <ProductData filters={filters} removeFromFilter={removeFromFilter} />
          ) : (
            <View style={styles.gap} />
          )}
        </View>
      )}
      <View style={styles.body}>
        {content === 'rows' && children}
        {content === 'loading' && <Placeholders hasChips={hasChips} />}
        {content === 'failed' && <LoadFailed onRetry={onRetry} />}
        {content === 'empty' && (
          <NoDataFoundComponent
            screenName="ProductListingScreen"
            noDataButton={{ title: 'BACK TO HOME', onPress: openHome }}
          />
        )}
      </View>
      {(content === 'rows' || alwaysShowsBanner) && (
        <Touch label="Post your buy requirement" activeOpacity={0.9} onPress={onPbrImagePress}>
          <Picture source={images.ListingPbrImage} contentFit="cover" style={styles.banner} />
        </Touch>
      )}
      <InquirySubmittedPopup />
    </ScreenFrame>
  );
}

/** Mirrors the loaded layout, so that the first card doesn't jump. */
const Placeholders = ({ hasChips }: { hasChips: boolean }) => (
  <View role="progressbar" aria-label="Loading" style={styles.placeholders}>
    <View style={[styles.filters, styles.loadingFilters, hasChips && styles.loadingChips]}>
      <Shimmer style={styles.loadingCity} />
    </View>
    {[1, 2, 3, 4, 5, 6].map(card => (
      <CardShimmer key={card} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  filters: { backgroundColor: colors.white },
  gap: { height: heightPixels(10) },
  body: { flex: 1 },
  banner: { width: widthPixels(360), height: heightPixels(70) },
  placeholders: { flex: 1, overflow: 'hidden' },
  loadingFilters: { height: heightPixels(58), marginBottom: heightPixels(8), paddingTop: heightPixels(16) },
  loadingChips: { height: heightPixels(102) },
  loadingCity: { width: widthPixels(96), height: heightPixels(16), marginLeft: commonLayouts.sideMargin },
});
