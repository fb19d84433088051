import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, screenHeight, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';

export const AccountSettingstaticNumber = {
  backArrow: widthPixels(30),
  photo: widthPixels(60),
  sectionImage: widthPixels(20),
  caret: 15,
};
const { photo } = AccountSettingstaticNumber;

const row = { flexDirection: 'row', alignItems: 'center', paddingHorizontal: commonLayouts.sideMargin } as const;

export const AccountSettingstyles = StyleSheet.create({
  content: { paddingBottom: screenHeight / 8 },
  heading: { ...row, gap: widthPixels(8), height: commonLayouts.headerHeight },
  profile: { ...row, gap: widthPixels(14), paddingTop: heightPixels(8), paddingBottom: heightPixels(24) },
  photo: { width: photo, height: photo, borderRadius: photo / 2 },
  summary: { flex: 1 },
  activeTag: { backgroundColor: tones.activeTag },
  section: { borderTopWidth: 1, borderColor: colors.lightgrey },
  sectionRow: { ...row, gap: widthPixels(14), minHeight: heightPixels(56) },
  sectionTitle: { flex: 1 },
  entry: { justifyContent: 'center', height: heightPixels(40), paddingLeft: 50 },
});
