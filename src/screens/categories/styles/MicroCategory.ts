import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';

export const MicroCategorystaticNumber = { entryHeight: heightPixels(80), placeholderTiles: 21 };

export const MicroCategorystyle = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  rail: { width: widthPixels(74), paddingTop: heightPixels(12), borderRightWidth: 1, borderColor: colors.borderGrey },
  gridArea: { flex: 1 },
  entry: {
    alignSelf: 'center',
    width: widthPixels(62),
    height: MicroCategorystaticNumber.entryHeight,
    gap: heightPixels(2),
    paddingTop: heightPixels(4),
    paddingHorizontal: 0,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.transparent,
  },
  markedEntry: { borderColor: colors.tagOrange, backgroundColor: colors.lightPink },
});
