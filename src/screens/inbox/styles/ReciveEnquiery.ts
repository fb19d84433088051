import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

export const ReciveEnquierystaticNumber = { numberLineTwo: 2 };

export const ReciveEnquierystyles = StyleSheet.create({
  headerButton: { position: 'absolute', top: 0, left: 0, right: 0, height: heightPixels(56) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: widthPixels(12),
    width: widthPixels(328),
    height: heightPixels(96),
    marginTop: heightPixels(17),
    borderBottomWidth: 1,
    borderColor: colors.borderGrey,
    backgroundColor: colors.white,
  },
  picture: { width: widthPixels(70), height: widthPixels(70), borderRadius: 4, backgroundColor: colors.lightgrey },
  texts: { flex: 1, justifyContent: 'space-between', height: heightPixels(70) },
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: widthPixels(8) },
  description: { flex: 1, lineHeight: scaledFont(20) },
  unread: { overflow: 'hidden', paddingHorizontal: widthPixels(6), borderRadius: 8, backgroundColor: colors.lightGrey },
});
