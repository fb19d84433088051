import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

export const PostbyreqstaticNumbers = {
  searchDataHeight: heightPixels(350),
  dropDownMaxHeight: 300,
  sizeTwenty: 20,
  wallImagewidth: widthPixels(360),
  wallImageHeight: widthPixels(180),
};

export const Postbyreqstyles = StyleSheet.create({
  content: { paddingHorizontal: commonLayouts.sideMargin, paddingBottom: heightPixels(30) },
  wall: { position: 'absolute', top: -widthPixels(90), left: 0 },
  topImage: { alignSelf: 'center', width: widthPixels(80), height: widthPixels(80), marginTop: widthPixels(40) },
  title: { marginTop: heightPixels(24), marginBottom: heightPixels(8) },
  searchIcon: {
    position: 'absolute',
    top: (heightPixels(50) - PostbyreqstaticNumbers.sizeTwenty) / 2,
    left: widthPixels(12),
    pointerEvents: 'none',
  },
  productInput: { paddingLeft: widthPixels(20) + PostbyreqstaticNumbers.sizeTwenty },
  field: { minHeight: heightPixels(50) },
  error: { marginTop: heightPixels(4), color: colors.pbrRed },
  chips: { flexDirection: 'row', gap: widthPixels(10), marginTop: heightPixels(12) },
  chip: {
    height: heightPixels(30),
    justifyContent: 'center',
    paddingHorizontal: widthPixels(16),
    borderWidth: 1,
    borderRadius: heightPixels(15),
    borderColor: colors.inputBorderGrey,
  },
  submit: { width: '100%', height: heightPixels(50), marginTop: heightPixels(30), borderRadius: heightPixels(8) },
  submitText: { letterSpacing: 0 },
});
