import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';

const box = { gap: heightPixels(6), padding: widthPixels(16), borderRadius: 8 };
const button = { width: '100%', height: commonLayouts.buttonHeight.large, marginVertical: 0 } as const;

export const PlanDetailstyles = StyleSheet.create({
  content: { gap: heightPixels(16), padding: commonLayouts.sideMargin },
  centred: { textAlign: 'center' },
  plan: { ...box, borderWidth: 1, borderColor: tones.pillText, backgroundColor: tones.pillBackground },
  benefits: { ...box, backgroundColor: colors.screenBackground },
  consent: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(12) },
  underlined: { textDecorationLine: 'underline' },
  button,
  disabledButton: {
    ...button,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: heightPixels(5),
    backgroundColor: colors.borderGrey,
  },
  disabledCaption: { letterSpacing: 0.5 },
});
