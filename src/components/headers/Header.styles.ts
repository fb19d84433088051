import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont, screenWidth, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';

export const HeaderstaticNumber = {
  backArrowSize: heightPixels(30),
  backArrowIconSize: heightPixels(40),
  paddingOnAvatar: heightPixels(1),
  titlePaddingLeft: widthPixels(8),
  titleFontSize: scaledFont(16),
  headerOptionSize: heightPixels(20),
  iconGap: widthPixels(10),
  callHeight: heightPixels(14),
  callWidth: widthPixels(14),
  dotHeight: heightPixels(18),
  dotWidth: widthPixels(5),
};

const pill = {
  flexDirection: 'row',
  alignItems: 'center',
  padding: 2,
  paddingHorizontal: 5,
  borderRadius: 10,
  backgroundColor: colors.borderGrey,
} as const;
const pillText = { fontFamily: fonts.Regular, color: colors.textBlack, fontSize: scaledFont(12) };

export const Headerstyles = StyleSheet.create({
  whole: { width: screenWidth },
  container: {
    height: commonLayouts.headerHeight,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.white,
    paddingHorizontal: commonLayouts.sideMargin,
    zIndex: 5,
  },
  avatarContainer: {
    width: HeaderstaticNumber.backArrowIconSize,
    aspectRatio: 1,
    padding: HeaderstaticNumber.paddingOnAvatar,
    borderRadius: heightPixels(40),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  userImageStyle: { height: '100%', aspectRatio: 1, borderRadius: 300 },
  titleContainer: {
    flex: 1,
    justifyContent: 'center',
    paddingLeft: HeaderstaticNumber.titlePaddingLeft,
    overflow: 'hidden',
  },
  titleStyle: {
    fontSize: HeaderstaticNumber.titleFontSize,
    fontFamily: fonts.Medium,
    color: colors.textGrey,
    paddingRight: widthPixels(5),
  },
  homeTitle: { color: colors.darkBlue },
  subtitle: {
    fontSize: scaledFont(10),
    fontFamily: fonts.Regular,
    color: colors.textBlackLight,
    height: heightPixels(15),
    width: widthPixels(317),
  },
  headerOptionContainer: {
    height: HeaderstaticNumber.headerOptionSize + HeaderstaticNumber.iconGap + widthPixels(4),
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: HeaderstaticNumber.iconGap / 2,
  },
  icon: { width: '100%', height: '100%' },
  callStyle: { paddingHorizontal: widthPixels(19) },
  dotStyle: { alignItems: 'center', width: HeaderstaticNumber.headerOptionSize },
  helpCenterIconContainer: pill,
  helpCenterText: pillText,
  planPill: { ...pill, backgroundColor: colors.searchBackGround, marginRight: widthPixels(18), gap: 5 },
  planText: { ...pillText, fontSize: scaledFont(10), color: colors.headingtext },
  planName: { ...pillText, fontSize: scaledFont(10), color: colors.tagHexGreen },
  productPill: {
    ...pill,
    gap: 5,
    minHeight: heightPixels(24),
    minWidth: widthPixels(28),
    backgroundColor: tones.pillBackground,
    borderWidth: 0.6,
    borderColor: tones.pillText,
  },
  productPillText: { ...pillText, color: tones.pillText },
  productPillImage: { height: heightPixels(18), width: widthPixels(18) },
  searchInputView: {
    height: heightPixels(56),
    width: widthPixels(360),
    backgroundColor: colors.transparent,
    flexDirection: 'row',
    alignItems: 'center',
  },
  searchPlaceholderContainer: {
    height: heightPixels(48),
    width: widthPixels(332),
    marginLeft: widthPixels(16),
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.OvGrey,
    borderRadius: 10,
    flexDirection: 'row',
    alignItems: 'center',
  },
  magGlass: { height: widthPixels(24), width: widthPixels(24), marginLeft: widthPixels(12) },
  placeholderText: {
    flex: 1,
    marginLeft: widthPixels(8),
    fontFamily: fonts.Regular,
    fontSize: scaledFont(12),
    color: tones.searchHint,
  },
  separator: {
    height: heightPixels(26),
    width: widthPixels(1),
    marginRight: widthPixels(10),
    backgroundColor: colors.OvGrey,
  },
  mic: { height: widthPixels(20), width: widthPixels(20), marginRight: widthPixels(14) },
});
