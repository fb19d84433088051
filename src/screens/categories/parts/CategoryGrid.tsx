import { View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { LoadView } from '@/components/placeholders/LoadView';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { Shimmer } from '@/components/placeholders/Shimmer';
import type { Load } from '@/hooks/useLoad';
import type { CategoryNodeRecord } from '@/services/search';
import { CategorySubtitlestyles as styles } from '../styles';
import { CategoryTile } from './CategoryTile';

interface CategoryGridProps {
  nodes: CategoryNodeRecord[];
  load: Load;
  imageUrlOf: (node: CategoryNodeRecord) => string | undefined;
  onPress: (node: CategoryNodeRecord) => void;
  placeholderTiles: number;
}

export const CategoryGrid = ({ nodes, load, imageUrlOf, onPress, placeholderTiles }: CategoryGridProps) => (
  <LoadView
    load={load}
    placeholder={
      <View role="progressbar" aria-label="Loading" style={[styles.grid, styles.placeholders]}>
        {Array.from({ length: placeholderTiles }, (_, index) => (
          <Shimmer key={index} style={styles.placeholderTile} />
        ))}
      </View>
    }
    empty={<NoDataFoundComponent screenName="ProductListingScreen" />}
  >
    <CustomScrollView contentContainerStyle={styles.grid}>
      {nodes.map((node, index) => (
        <CategoryTile
          key={`${node.cat_id} ${index}`}
          name={node.cat_name}
          imageUrl={imageUrlOf(node)}
          style={styles.tile}
          onPress={() => onPress(node)}
        />
      ))}
      {/* These keep a short last row in the columns of the rows above. */}
      {[1, 2, 3, 4].map(spacer => (
        <View key={spacer} style={styles.spacer} />
      ))}
    </CustomScrollView>
  </LoadView>
);
