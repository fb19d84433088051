import { StyleSheet } from 'react-native';

import { commonLayouts, heightPixels } from '@/theme/scaling';

export const OvAssistancestaticNumber = { customItexInputMaxLenght: 400, numberLineFive: 5, dropDownMaxHeight: 300 };

export const OvAssistancestyles = StyleSheet.create({
  content: { gap: heightPixels(16), padding: commonLayouts.sideMargin },
  field: { gap: heightPixels(4) },
  issueType: { minHeight: heightPixels(56) },
  description: { minHeight: heightPixels(130), paddingVertical: heightPixels(12) },
  counter: { textAlign: 'right' },
});
