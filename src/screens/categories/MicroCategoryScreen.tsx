import { useState } from 'react';
import { View } from 'react-native';

import type { ScreenProps } from '@/navigation';
import type { CategoryNodeRecord } from '@/services/search';
import { CategoryDataNameServices } from './parts/CategoryDataNameServices';
import { CategoryFrame } from './parts/CategoryFrame';
import { CategoryGrid } from './parts/CategoryGrid';
import { MicroCategorystaticNumber as numbers, MicroCategorystyle as styles } from './styles';
import { useCategoryLevel } from './useCategoryLevel';
import { useCategoryTap } from './useCategoryTap';

const imageUrlOf = (node: CategoryNodeRecord) => node.cat_img;

/** The micro-categories of a sub-category, beside a rail that switches to its siblings. */
export function MicroCategoryScreen({ route }: ScreenProps<'MicroCategoryScreen'>) {
  const { title = '', catId = '' } = route.params ?? {};
  const [selected, setSelected] = useState({ name: title, id: catId });
  const { nodes, load, drillInto, backToStart } = useCategoryLevel('micro', selected.id);

  const onTilePress = useCategoryTap('micro', node => drillInto(node.cat_id));
  const onRailPress = useCategoryTap('rail', ({ cat_name, cat_id }) => {
    setSelected({ name: cat_name, id: cat_id });
    if (cat_id === selected.id) backToStart();
  });

  return (
    <CategoryFrame title={selected.name} searchFrom="from_micro_category">
      <View style={styles.columns}>
        <CategoryDataNameServices selectedName={selected.name} onPress={onRailPress} />
        <View style={styles.gridArea}>
          <CategoryGrid
            nodes={nodes}
            load={load}
            imageUrlOf={imageUrlOf}
            onPress={onTilePress}
            placeholderTiles={numbers.placeholderTiles}
          />
        </View>
      </View>
    </CategoryFrame>
  );
}
