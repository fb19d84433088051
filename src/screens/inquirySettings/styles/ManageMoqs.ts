import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

export const ManageMoqsstaticNumbers = { dropDownMaxHeight: 300, textInputMaxLenght: 7 };

const fieldText = { fontSize: scaledFont(12) };
const fieldHeight = heightPixels(38);

export const ManageMoqsstyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: widthPixels(12),
    width: widthPixels(328),
    height: heightPixels(115),
    marginTop: heightPixels(12),
    paddingHorizontal: widthPixels(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderGrey,
  },
  picture: { width: widthPixels(86), height: widthPixels(86), borderRadius: 6 },
  details: { flex: 1, gap: heightPixels(4) },
  fields: { flexDirection: 'row', gap: widthPixels(8) },
  quantity: {
    ...fieldText,
    width: widthPixels(75),
    minHeight: fieldHeight,
    paddingVertical: 0,
    paddingHorizontal: widthPixels(8),
  },
  unit: { flex: 1, minHeight: fieldHeight },
  fieldText,
  placeholders: { flex: 1, overflow: 'hidden' },
  shortBar: { width: widthPixels(140) },
});
