import { StyleSheet, View } from 'react-native';

import { Shimmer } from '@/components/placeholders/Shimmer';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

/** Width and height in design units. */
export type Block = readonly [width: number, height: number];

export const BlockPlaceholders = ({ blocks }: { blocks: readonly Block[] }) => (
  <View role="progressbar" aria-label="Loading" style={styles.blocks}>
    {blocks.map(([width, height], index) => (
      <Shimmer key={index} style={[styles.block, { width: widthPixels(width), height: heightPixels(height) }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  blocks: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: heightPixels(10),
    marginTop: heightPixels(16),
    // The blocks are exactly as wide as the space between the margins, so rounding must not wrap them.
    marginHorizontal: commonLayouts.sideMargin - 0.5,
  },
  block: { borderRadius: 8 },
});
