import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCitySearch } from '@/hooks/useCitySearch';
import { DropDownSvg } from '@/resources/icons';
import type { CityRecord } from '@/services/product';
import { useAppDispatch } from '@/state';
import { clearSearchCities } from '@/state/product/slice';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont, screenHeight, widthPixels } from '@/theme/scaling';
import { analyticsTracker } from '@/utils/analytics';
import { cityName } from '@/utils/text';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';
import { CityList } from '../inputs/CityList';
import { SearchHeaderCity } from '../inputs/SearchHeaderCity';
import { Sheet, type SheetHandle } from '../overlays/Sheet';
import { CategoryTitles, type ListingTab, listingTabs } from './CategoryTitles';

export interface CategoryHeaderProps {
  /** As the filters hold it. */
  city?: string;
  onCitySelect: (city: CityRecord) => void;
  /** Without them the listing shows products only. */
  tabs?: { selected: ListingTab; onSelect: (tab: ListingTab) => void };
}

/** The choice of a city above a listing, and that between its products and their suppliers. */
export function CategoryHeader({ city = 'Select City', onCitySelect, tabs }: CategoryHeaderProps) {
  const sheet = useRef<SheetHandle>(null);
  const dispatch = useAppDispatch();
  const onCityPress = () => {
    dispatch(clearSearchCities());
    sheet.current?.open();
    analyticsTracker('location_clicked', { page_name: 'Product Listing Page' });
  };
  const select = (tab: ListingTab) => {
    tabs?.onSelect(tab);
    if (tab === 'Suppliers') analyticsTracker('supplier_clicked', { page_name: 'Supplier Page' });
  };

  return (
    <View style={styles.row}>
      <Touch hitSlop={6} style={styles.city} onPress={onCityPress}>
        <CustomText numberOfLines={1} style={styles.cityText}>
          {cityName(city)}
        </CustomText>
        <DropDownSvg width={arrowSize} height={arrowSize} />
      </Touch>
      {tabs && <CategoryTitles titles={listingTabs} selected={tabs.selected} onSelect={select} />}
      <Sheet ref={sheet} height={screenHeight / 2}>
        <CityChoice onCitySelect={onCitySelect} close={() => sheet.current?.close()} />
      </Sheet>
    </View>
  );
}

/** Stands apart, so that typing a city redraws nothing else. */
function CityChoice({ onCitySelect, close }: Pick<CategoryHeaderProps, 'onCitySelect'> & { close: () => void }) {
  const { cities, clear } = useCitySearch();
  const leave = () => {
    close();
    clear();
  };
  return (
    <>
      <SearchHeaderCity />
      <CityList data={cities} setCity={onCitySelect} onCitySelect={leave} />
    </>
  );
}

const arrowSize = widthPixels(12);

const styles = StyleSheet.create({
  row: {
    height: heightPixels(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: widthPixels(12),
    paddingHorizontal: commonLayouts.sideMargin,
  },
  city: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: widthPixels(6) },
  cityText: { flexShrink: 1, fontFamily: fonts.Medium, fontSize: scaledFont(13), color: colors.darkBlue },
});
