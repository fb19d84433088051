import { StyleSheet, View } from 'react-native';

import { open, targets } from '@/navigation';
import { useAppSelector } from '@/state';
import { requestCategoryData } from '@/state/home/slice';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { CategoryTile } from '../../parts/CategoriesScroll';
import { useIsPending } from '../HomeRequests';
import { HomeSection } from '../HomeSection';

export function AllCategoriesSection() {
  const categories = useAppSelector(state => state.homeReducer.categoryData);
  const loading = useIsPending(requestCategoryData) && categories.length === 0;

  return (
    <HomeSection
      title="All Categories"
      look="band"
      loading={loading}
      style={categories.length === 0 && styles.threeRows}
      onViewAll={() => open(targets.categories)}
    >
      <View style={styles.grid}>
        {categories.slice(0, 9).map((category, index) => (
          <CategoryTile key={index} category={category} style={styles.tile} />
        ))}
      </View>
    </HomeSection>
  );
}

const styles = StyleSheet.create({
  threeRows: { minHeight: heightPixels(510) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: widthPixels(8) },
  tile: { alignItems: 'center', width: '33.3%', marginTop: heightPixels(14), paddingHorizontal: widthPixels(8) },
});
