import { StyleSheet } from 'react-native';

import { MessagecommonLayouts } from '@/components/inbox/Message.styles';
import { colors } from '@/theme/colors';
import { heightPixels } from '@/theme/scaling';

/** @public */
export const maskingInquiriesCommonLayout = MessagecommonLayouts;

export const maskingInquiriesStaticNumber = { reachedThresold: 0.5, paddingSpaceForTab: heightPixels(50) };

export const maskingInquiriesStyles = StyleSheet.create({
  tabs: {
    marginHorizontal: maskingInquiriesCommonLayout.sideMargin,
    marginTop: heightPixels(12),
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: colors.lightgrey,
  },
  list: { paddingBottom: maskingInquiriesStaticNumber.paddingSpaceForTab },
  sideMargins: { paddingHorizontal: maskingInquiriesCommonLayout.sideMargin },
});
