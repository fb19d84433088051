import { useRef } from 'react';
import { type FlatList, View } from 'react-native';

import { CustomFlatList } from '@/components/base/containers';
import type { CategoryNodeRecord } from '@/services/search';
import { useAppSelector } from '@/state';
import { MicroCategorystaticNumber as numbers, MicroCategorystyle as styles } from '../styles';
import { CategoryTile } from './CategoryTile';

interface RailProps {
  selectedName: string;
  onPress: (node: CategoryNodeRecord) => void;
}

const getItemLayout = (_: unknown, index: number) => ({
  index,
  length: numbers.entryHeight,
  offset: numbers.entryHeight * index,
});

/** The rail with the opened sub-category and its siblings. */
export function CategoryDataNameServices({ selectedName, onPress }: RailProps) {
  const siblings = useAppSelector(state => state.categoryReducer.subCategoryData);
  const list = useRef<FlatList<CategoryNodeRecord>>(null);
  const hasScrolled = useRef(false);

  // Not `initialScrollIndex`: in a list too short to scroll, it never renders the rows before that index.
  const scrollToSelected = () => {
    const index = siblings.findIndex(({ cat_name }) => cat_name === selectedName);
    if (!hasScrolled.current && index > 0) list.current?.scrollToIndex({ index, animated: false });
    hasScrolled.current = true;
  };

  return (
    <View role="tablist" style={styles.rail}>
      <CustomFlatList
        ref={list}
        data={siblings}
        showsVerticalScrollIndicator={false}
        keyExtractor={({ cat_id }, index) => `${cat_id} ${index}`}
        getItemLayout={getItemLayout}
        onContentSizeChange={scrollToSelected}
        renderItem={({ item }) => (
          <CategoryDataName node={item} isMarked={item.cat_name === selectedName} onPress={onPress} />
        )}
      />
    </View>
  );
}

type EntryProps = Pick<RailProps, 'onPress'> & { node: CategoryNodeRecord; isMarked: boolean };

const CategoryDataName = ({ node, isMarked, onPress }: EntryProps) => (
  <CategoryTile
    role="tab"
    aria-selected={isMarked}
    name={node.cat_name}
    imageUrl={node.cat_img}
    style={[styles.entry, isMarked && styles.markedEntry]}
    onPress={() => onPress(node)}
  />
);
