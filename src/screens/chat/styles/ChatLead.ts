import { StyleSheet } from 'react-native';

import { widthPixels } from '@/theme/scaling';
import { chatInquirystyles } from './ChatInquiry';

export const ChatLeadstaticNumber = { bubbleWidth: widthPixels(275), avatarSize: 38 };

const { bubbleWidth } = ChatLeadstaticNumber;

/** In the older lead chat the bubbles of both sides have one width. */
export const ChatLeadstyles = StyleSheet.create({
  whiteBubble: { ...chatInquirystyles.whiteBubble, width: bubbleWidth, maxWidth: bubbleWidth },
  blueBubble: { width: bubbleWidth },
});
