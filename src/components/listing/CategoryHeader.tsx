import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { DropDownSvg } from '@/resources/icons';
import type { CityRecord } from '@/services/product';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { analyticsTracker } from '@/utils/analytics';
import { cityName } from '@/utils/text';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';
import { CitySheet } from '../inputs/CitySheet';
import type { SheetHandle } from '../overlays/Sheet';
import { CategoryTitles, type ListingTab, listingTabs } from './CategoryTitles';

export interface CategoryHeaderProps {
  /** The value of the `city` filter. */
  city?: string;
  onCitySelect: (city: CityRecord) => void;
  /** Omit to show products only. */
  tabs?: { selected: ListingTab; onSelect: (tab: ListingTab) => void };
}

/** The city picker and the products/suppliers tabs above a listing. */
export function CategoryHeader({ city = 'Select City', onCitySelect, tabs }: CategoryHeaderProps) {
  const sheet = useRef<SheetHandle>(null);
  const onCityPress = () => {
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
        <CustomText numberOfLines={1} size={13} weight="Medium" color={colors.darkBlue} style={styles.cityText}>
          {cityName(city)}
        </CustomText>
        <DropDownSvg width={arrowSize} height={arrowSize} />
      </Touch>
      {tabs && <CategoryTitles titles={listingTabs} selected={tabs.selected} onSelect={select} />}
      <CitySheet ref={sheet} onCitySelect={onCitySelect} />
    </View>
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
  cityText: { flexShrink: 1 },
});
