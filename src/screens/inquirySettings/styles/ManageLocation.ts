import { StyleSheet } from 'react-native';

import { commonLayouts, heightPixels } from '@/theme/scaling';

export const ManageLocationstyles = StyleSheet.create({
  intro: { margin: commonLayouts.sideMargin, marginBottom: heightPixels(8) },
  content: { gap: heightPixels(16), paddingTop: heightPixels(8), paddingHorizontal: commonLayouts.sideMargin },
});
