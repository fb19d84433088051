import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { FilterButtons as ButtonFilter } from '@/components/buttons/FilterButtons';
import { Header } from '@/components/headers/Header';
import { Toggle, Togglestyles } from '@/components/inputs/Toggle';
import { useSellerTypeSwitches } from '@/components/listing/useSellerTypeSwitches';
import type { ScreenProps } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/state';
import type { ListingFilter } from '@/state/product/fields';
import * as product from '@/state/product/slice';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { cityName } from '@/utils/text';

/** Filters without a switch here. Applying keeps them, and their chips come first. */
const kept = [
  'city',
  'minimumRating',
  'minimumOrderQuantity',
  'dispatchTime',
  'isOvShopping',
  'isAssisted',
  'isActiveSupplier',
] as const;

const clears = [
  product.noDataProductList(''),
  product.clearProductListData(),
  product.clearNoDataProductListMicroCat(),
  product.clearProductListMicroCat(),
];

/** The category listings' filter, as a full screen. */
export function FilterScreen({ navigation }: ScreenProps<'FilterScreen'>) {
  const dispatch = useAppDispatch();
  const filters = useAppSelector(state => state.productReducer.filters);
  const [opened] = useState(filters);
  const { toggles, record } = useSellerTypeSwitches('category');

  const leaveWith = (change: Parameters<typeof dispatch>[0]) => {
    [change, ...clears].forEach(action => dispatch(action));
    navigation.goBack();
  };
  const onApplyFilter = () => {
    const others = kept.filter(key => opened[key]).map(key => [key, opened[key]]);
    leaveWith(product.setAppliedFilters({ ...(Object.fromEntries(others) as ListingFilter), ...record }));
  };

  return (
    <ScreenFrame
      header={<Header title="Filters" onBackPress={() => navigation.goBack()} />}
      background={colors.backgraundColorGrey}
    >
      <CustomScrollView>
        {toggles.map(toggle => (
          <Toggle key={toggle.title} {...toggle} />
        ))}
        {!!opened.city && <CityShow city={opened.city} />}
      </CustomScrollView>
      <ButtonFilter
        reset={{ title: 'Reset', onPress: () => leaveWith(product.removeAllFilter()) }}
        apply={{ title: 'Apply Filters', onPress: onApplyFilter }}
        style={filterScreenstyles.buttons}
      />
    </ScreenFrame>
  );
}

const CityShow = ({ city }: { city: string }) => (
  <View style={[Togglestyles.toggleMainContainer, Togglestyles.toggleContainer]}>
    <CustomText style={[Togglestyles.toggleItemText, filterScreenstyles.cityTitle]}>City</CustomText>
    <CustomText style={[Togglestyles.toggleTitleFirstText, filterScreenstyles.city]}>{cityName(city)}</CustomText>
  </View>
);

const filterScreenstyles = StyleSheet.create({
  cityTitle: { width: 'auto' },
  city: { flexShrink: 1, paddingHorizontal: 0 },
  buttons: {
    gap: widthPixels(10),
    paddingTop: heightPixels(19),
    paddingBottom: heightPixels(30),
    backgroundColor: colors.transparent,
  },
});
