import { StyleSheet } from 'react-native';

import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

export const TermAndCondtionstaticNumber = { fadeDuration: 250, slideDistance: heightPixels(10) };

export const TermAndCondtionstyles = StyleSheet.create({
  tabs: { width: '90%', height: heightPixels(52), justifyContent: 'space-between', marginVertical: heightPixels(12) },
  tab: { maxWidth: widthPixels(86), borderBottomWidth: 1 },
  content: { paddingHorizontal: commonLayouts.sideMargin, paddingBottom: heightPixels(24) },
  blocks: { gap: heightPixels(10), paddingVertical: heightPixels(6) },
  indented: { marginLeft: commonLayouts.sideMargin },
  centred: { textAlign: 'center' },
});
