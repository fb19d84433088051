import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

export const AccountEnquirystaticNumber = { threshold: 0.5, numberLine: 1, dotsSize: heightPixels(15) };

export const AccountEnquirestyles = StyleSheet.create({
  row: {
    gap: heightPixels(8),
    paddingHorizontal: commonLayouts.sideMargin,
    paddingTop: heightPixels(5),
    paddingBottom: heightPixels(15),
    borderBottomWidth: 1,
    borderColor: colors.borderGrey,
  },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(16), marginTop: heightPixels(8) },
  title: { flex: 1 },
  statusLine: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(8) },
  feedback: {
    paddingHorizontal: widthPixels(8),
    paddingVertical: heightPixels(3),
    borderRadius: 10,
    backgroundColor: colors.textBlue,
  },
});
