import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { TitleHorizontalList } from '@/components/lists/TitleHorizontalList';
import { categoryImgBaseUriNew } from '@/constants/images';
import { open, targets } from '@/navigation';
import type { TopCategoryRecord } from '@/services/home';
import { useAppSelector } from '@/state';
import { HomeScreenstyles as styles } from '../styles';

const openCategory = ({ main_cat_id, main_cat_name }: TopCategoryRecord) =>
  open({
    navigator: 'CategoryStackNavigations',
    screen: 'CategorySubtitleScreen',
    params: { cat_id: main_cat_id, title: main_cat_name },
  });

export const CategoryTile = ({ category, style }: { category: TopCategoryRecord; style: StyleProp<ViewStyle> }) => (
  <Touch style={style} onPress={() => openCategory(category)}>
    <View style={styles.shadowCategoryContainer}>
      {!!category.main_cat_id && (
        <Picture
          source={{ uri: `${categoryImgBaseUriNew}${category.main_cat_id}.png` }}
          style={styles.categoryImageStyle}
        />
      )}
    </View>
    <CustomText numberOfLines={2} style={styles.categoryNameStyle}>
      {category.main_cat_name}
    </CustomText>
  </Touch>
);

export function CategoriesScroll() {
  const categories = useAppSelector(state => state.homeReducer.categoryData);

  return (
    <TitleHorizontalList
      title="Top Categories"
      isDataInChildren={categories?.length > 0}
      onViewMore={() => open(targets.categories)}
    >
      <CustomScrollView horizontal>
        {categories?.slice(0, 10).map((category, index) => (
          <CategoryTile
            key={category.main_cat_id}
            category={category}
            style={[styles.categoryItemContainer, index === 0 && styles.firstCategoryItem]}
          />
        ))}
      </CustomScrollView>
    </TitleHorizontalList>
  );
}
