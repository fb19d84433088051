import { categoryImgBaseUri } from '@/constants/images';
import type { ScreenProps } from '@/navigation';
import type { CategoryNodeRecord } from '@/services/search';
import { CategoryFrame } from './parts/CategoryFrame';
import { CategoryGrid } from './parts/CategoryGrid';
import { CategorySubtitlestaticNumber as numbers } from './styles';
import { useCategoryLevel } from './useCategoryLevel';
import { useCategoryTap } from './useCategoryTap';

const imageUrlOf = ({ cat_id }: CategoryNodeRecord) => `${categoryImgBaseUri}${encodeURIComponent(cat_id)}.jpg`;

/** The sub-categories of a category. Some open their own in the same grid. */
export function CategorySubtitleScreen({ route }: ScreenProps<'CategorySubtitleScreen'>) {
  const { cat_id, title = '' } = route.params;
  const { nodes, load, drillInto } = useCategoryLevel('sub', cat_id);
  const onPress = useCategoryTap('sub', node => drillInto(node.cat_id));

  return (
    <CategoryFrame title={title} searchFrom="from_sub_category">
      <CategoryGrid
        nodes={nodes}
        load={load}
        imageUrlOf={imageUrlOf}
        onPress={onPress}
        placeholderTiles={numbers.placeholderTiles}
      />
    </CategoryFrame>
  );
}
