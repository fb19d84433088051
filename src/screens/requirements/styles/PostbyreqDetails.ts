import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';

export const PostbyreqDetailsstaticNumber = { numberLineOne: 1, imageSize: widthPixels(70) };

export const PostbyreqDetailsstyles = StyleSheet.create({
  band: { height: heightPixels(44) },
  row: {
    alignSelf: 'center',
    width: widthPixels(328),
    height: heightPixels(87),
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(8),
    borderBottomWidth: 1,
    borderColor: colors.borderGrey,
  },
  lines: { flex: 1, gap: heightPixels(2) },
  line: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(8) },
  shrinking: { flexShrink: 1 },
  atEnd: { marginLeft: 'auto' },
});
