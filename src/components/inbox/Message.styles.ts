import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

export const MessagestaticNumber = {
  thresold: 0.5,
  paddingSpaceForTab: heightPixels(130),
  numberLine: 1,
  numberLineOne: 1,
};

export const MessagecommonLayouts = {
  headerHeight: heightPixels(45),
  sideMargin: commonLayouts.sideMargin,
  widthAfterSideMargin: widthPixels(328),
  shadowIos: commonLayouts.shadowIos,
  rippleRadius: commonLayouts.rippleRadius,
};

const text = (size: number, weight: keyof typeof fonts, color = colors.darkBlue) => ({
  fontSize: scaledFont(size),
  fontFamily: fonts[weight],
  color,
});

const row = { flexDirection: 'row', alignItems: 'center' } as const;
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const avatar = { width: widthPixels(32), height: widthPixels(32), borderRadius: 8 };

/** Shared by the lists of inquiries, leads and requirements. */
export const Messagestyles = StyleSheet.create({
  screenMainContainer: { width: '100%', height: '100%', backgroundColor: colors.white },
  container: { flex: 1, backgroundColor: colors.white },
  flexone: { flex: 1 },
  flexRow: row,

  scrollContentContainer: { paddingBottom: MessagestaticNumber.paddingSpaceForTab },
  activityIndicatorContainer: { ...centred, alignSelf: 'center', width: 40, height: 40, backgroundColor: colors.white },

  // Placeholder rows
  mainSCreenInquiryShimerContainer: { paddingHorizontal: commonLayouts.sideMargin },
  inquiryShimerMainContainer: { flexDirection: 'row', gap: widthPixels(12), marginTop: heightPixels(20) },
  inquiryMainShimerContainer: avatar,
  inquiryShimerContainer: { flex: 1, maxHeight: heightPixels(70), paddingBottom: heightPixels(20) },
  inquiryShimerSecondContainer: { width: '100%', height: heightPixels(20) },
  inquiryShimerThirdContainer: { marginTop: heightPixels(14) },
  inquiryShimerThird: { width: '70%', height: heightPixels(16) },

  // Avatar
  reciveEnquiryChatContainer: { ...centred, borderRadius: 999 },
  reciveEnquiryChatText: text(20, 'Medium', colors.white),
  avtarImageStyle: { ...centred, ...avatar },

  // Requirement row
  reciveInquiryChatMainContainer: {
    alignSelf: 'center',
    justifyContent: 'center',
    width: MessagecommonLayouts.widthAfterSideMargin,
    minHeight: heightPixels(96),
    paddingVertical: heightPixels(8),
    borderBottomWidth: 1,
    borderColor: colors.borderGrey,
  },
  reciveInquiryChatContainer: { flexDirection: 'row', gap: widthPixels(12) },
  nameCoNameMainContainer: { ...row, gap: widthPixels(4) },
  nameText: { ...text(14, 'SemiBold'), flexShrink: 1 },
  nameTextRead: { ...text(14, 'Regular'), flexShrink: 1 },
  coNameText: { ...text(12, 'Regular'), flex: 1 },
  generatedText: text(10, 'Regular', colors.tagOrange),
  subjectText: { ...text(11, 'Regular', colors.cyanBlue), flex: 1 },
  messageText: { ...text(13, 'Medium'), flex: 1 },
  countTagContainer: { marginLeft: 'auto' },
  countTagStyle: { color: colors.white, backgroundColor: colors.lightGreen },
  typeTagStyle: { color: colors.tagHexBlueColor },
  unitImageStyleNew: { width: widthPixels(12), height: widthPixels(12) },
  unitTextMainContainer: { marginTop: heightPixels(2) },
  unitTextContainer: { ...row, gap: widthPixels(4) },
  messageMainContainer: { flex: 1 },
  messageContainer: { ...row, marginTop: heightPixels(2) },
  blankView: { height: heightPixels(8) },
});
