import { StyleSheet } from 'react-native';

import { commonLayouts, heightPixels } from '@/theme/scaling';

export const AddnewproductstaticNumbers = { dropDownMaxHeight: 300, photoSize: { width: 300, height: 400 } };

export const Addnewprductstyles = StyleSheet.create({
  body: { flex: 1 },
  step: { gap: heightPixels(14), padding: commonLayouts.sideMargin, paddingTop: heightPixels(4) },
  field: { gap: heightPixels(6) },
  retry: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
