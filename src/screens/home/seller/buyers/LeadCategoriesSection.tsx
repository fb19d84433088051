import { StyleSheet, View } from 'react-native';

import { CustomFlatList } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { open } from '@/navigation';
import { leadSearch } from '@/navigation/targets';
import type { LeadCategoryTile } from '@/services/home';
import { useAppSelector } from '@/state';
import { requestBuyleadProduct } from '@/state/home/slice';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { useIsPending } from '../HomeRequests';
import { HomeSection } from '../HomeSection';
import { sellerHomeStyles as shared } from '../styles';

const onViewLeadPress = ({ category_name }: LeadCategoryTile) =>
  open(leadSearch({ searchText: category_name, countryText: '', dayText: '', from: 'search' }));

export function LeadCategoriesSection({ showsEmpty }: { showsEmpty?: boolean }) {
  const categories = useAppSelector(state => state.homeReducer.buyleadProduct);
  const noData = useAppSelector(state => state.homeReducer.buyleadProductNoData);
  const loading = useIsPending(requestBuyleadProduct) && categories.length === 0 && !noData;
  if (categories.length === 0 && !showsEmpty) return null;

  return (
    <HomeSection title="Buy Trade Leads for your Products" look="band" loading={loading}>
      <CustomFlatList
        horizontal
        data={categories}
        initialNumToRender={4}
        windowSize={3}
        renderItem={({ item }) => <Tile category={item} />}
        contentContainerStyle={styles.tiles}
      />
    </HomeSection>
  );
}

const Tile = ({ category }: { category: LeadCategoryTile }) => (
  <View style={styles.tile}>
    <Picture source={{ uri: category.category_image }} contentFit="scale-down" style={styles.image} />
    <CustomText size={12} weight="Regular" color={colors.darkBlue} numberOfLines={1} style={styles.name}>
      {category.category_name}
    </CustomText>
    <Touch
      label={`View Leads for ${category.category_name}`}
      hitSlop={6}
      style={[shared.outlinedButton, styles.button]}
      onPress={() => onViewLeadPress(category)}
    >
      <CustomText size={11} weight="Medium" color={colors.textBlue}>
        View Leads
      </CustomText>
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  tiles: { gap: widthPixels(12), paddingHorizontal: commonLayouts.sideMargin / 2 },
  tile: { alignItems: 'center', gap: heightPixels(6), marginTop: heightPixels(12) },
  image: { width: widthPixels(72), height: heightPixels(100), borderRadius: 12 },
  name: { width: widthPixels(100), textAlign: 'center' },
  button: { width: widthPixels(84), height: heightPixels(30) },
});
