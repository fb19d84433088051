import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

export const DeleteAccountstaticNumbers = { maxLenghtTextInput: 4, maxLenght: 150, numberLineTwo: 2, activeOpacity: 1 };

export const DeleteAccountstyles = StyleSheet.create({
  content: { paddingHorizontal: commonLayouts.sideMargin },
  reason: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(16), minHeight: heightPixels(56) },
  reasonLabel: { flex: 1 },
  details: { marginBottom: heightPixels(16) },
  codeStep: { alignItems: 'center', gap: heightPixels(8), paddingTop: heightPixels(56) },
  centred: { textAlign: 'center' },
  boxes: { flexDirection: 'row', gap: widthPixels(16), marginVertical: heightPixels(24) },
  box: {
    width: widthPixels(48),
    height: heightPixels(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: colors.inputBorderColor,
  },
  nextBox: { borderColor: colors.containsBlue },
  // Android doesn't give the focus to a view of size zero.
  hiddenInput: { position: 'absolute', width: 1, height: 1, opacity: 0 },
});
