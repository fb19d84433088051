import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

export const CategorystaticNumber = { numberLineTwo: 2, imageSize: widthPixels(42), arrowSize: widthPixels(16) };
const { imageSize } = CategorystaticNumber;

export const Categorystyles = StyleSheet.create({
  list: { gap: heightPixels(17), paddingHorizontal: commonLayouts.sideMargin, paddingVertical: heightPixels(17) },
  placeholders: { flex: 1, overflow: 'hidden' },
  row: {
    height: heightPixels(66),
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(14),
    paddingHorizontal: widthPixels(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderGrey,
  },
  image: { width: imageSize, height: imageSize, borderRadius: 8 },
  name: { flex: 1 },
});
