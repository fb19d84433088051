import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';

export const ChatInquirystaticNumber = {
  /** Of a call card, and the most that a bubble takes. */
  contentWidth: widthPixels(251),
  /** Of the text in the requirement card. */
  contentWidthLinear: widthPixels(296),
  initialNumToRender: 100,
};

const { contentWidth, contentWidthLinear } = ChatInquirystaticNumber;

/** Shared by all four chats. */
export const chatInquirystyles = StyleSheet.create({
  conversation: { flex: 1 },
  hidden: { display: 'none' },
  darkBubble: { maxWidth: contentWidth, borderTopLeftRadius: 2, backgroundColor: tones.otherBubble },
  lightBubble: { maxWidth: contentWidth, borderTopRightRadius: 2, backgroundColor: tones.ownBubble },
  whiteBubble: {
    maxWidth: contentWidth,
    borderWidth: 1,
    borderColor: colors.inputBorderGrey,
    backgroundColor: colors.white,
  },
  blueBubble: { width: widthPixels(275) },
  requirementCard: {
    alignSelf: 'center',
    width: contentWidthLinear + 2 * widthPixels(16),
    marginVertical: heightPixels(12),
    padding: widthPixels(16),
    borderRadius: 10,
  },
});
