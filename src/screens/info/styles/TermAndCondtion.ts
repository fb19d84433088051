import { StyleSheet } from 'react-native';

import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

const TermAndCondtionstaticNumber = { tabWidth: widthPixels(86), blockGap: heightPixels(10) };
const { tabWidth, blockGap } = TermAndCondtionstaticNumber;

export const TermAndCondtionstyles = StyleSheet.create({
  tabs: { width: '90%', height: heightPixels(52), justifyContent: 'space-between', marginVertical: heightPixels(12) },
  tab: { maxWidth: tabWidth, borderBottomWidth: 1 },
  content: { paddingHorizontal: commonLayouts.sideMargin, paddingBottom: heightPixels(24) },
  blocks: { gap: blockGap, paddingVertical: heightPixels(6) },
  indented: { marginLeft: commonLayouts.sideMargin },
  centred: { textAlign: 'center' },
});
