import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';

export const CategorySubtitlestaticNumber = { numberLineTwo: 2, placeholderTiles: 44 };

const tile = { width: widthPixels(74), minHeight: heightPixels(90), marginTop: heightPixels(12), borderRadius: 8 };

/** Also used for the micro-category grid. */
export const CategorySubtitlestyles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    paddingBottom: heightPixels(12),
  },
  placeholders: { flex: 1, overflow: 'hidden' },
  tile: {
    ...tile,
    paddingHorizontal: widthPixels(5),
    paddingBottom: heightPixels(4),
    borderWidth: 1,
    borderColor: colors.borderGrey,
  },
  placeholderTile: tile,
  spacer: { width: tile.width },
  node: { alignItems: 'center', gap: heightPixels(4), paddingTop: heightPixels(8), paddingHorizontal: widthPixels(2) },
  // Tight, so that a long word fits on the rail.
  name: { textAlign: 'center', letterSpacing: -0.3 },
});
