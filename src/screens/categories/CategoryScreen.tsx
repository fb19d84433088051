import { View } from 'react-native';

import { CustomFlatList } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { LoadView } from '@/components/placeholders/LoadView';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { Shimmer } from '@/components/placeholders/Shimmer';
import { images } from '@/constants/images';
import type { CategoryNodeRecord } from '@/services/search';
import { colors } from '@/theme/colors';
import { CategoryFrame } from './parts/CategoryFrame';
import { CategorystaticNumber as numbers, Categorystyles as styles } from './styles';
import { useCategoryLevel } from './useCategoryLevel';
import { useCategoryTap } from './useCategoryTap';

/** The top of the category tree. */
export function CategoryScreen() {
  const { nodes, load } = useCategoryLevel('top');
  const onPress = useCategoryTap('top');

  return (
    <CategoryFrame title="All Categories" searchFrom="from_category_screen">
      <LoadView
        load={load}
        placeholder={<CategoryShimmer />}
        empty={<NoDataFoundComponent screenName="ProductListingScreen" />}
      >
        <CustomFlatList
          data={nodes}
          keyExtractor={({ cat_id }, index) => `${cat_id} ${index}`}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => <CategoryItem node={item} onPress={onPress} />}
        />
      </LoadView>
    </CategoryFrame>
  );
}

const CategoryItem = ({ node, onPress }: { node: CategoryNodeRecord; onPress: (node: CategoryNodeRecord) => void }) => (
  <Touch style={styles.row} onPress={() => onPress(node)}>
    <Picture source={{ uri: node.cat_img }} fallback={images.DefaultProductImage} style={styles.image} />
    <CustomText
      numberOfLines={numbers.numberLineTwo}
      size={14}
      weight="Medium"
      color={colors.darkBlue}
      style={styles.name}
    >
      {node.cat_name}
    </CustomText>
    <Picture source={images.CategoryForword} size={numbers.arrowSize} />
  </Touch>
);

const CategoryShimmer = () => (
  <View role="progressbar" aria-label="Loading" style={[styles.list, styles.placeholders]}>
    {Array.from({ length: 11 }, (_, index) => (
      <View key={index} style={styles.row}>
        <Shimmer style={styles.image} />
        <Shimmer />
      </View>
    ))}
  </View>
);
