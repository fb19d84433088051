import { type ReactElement, useEffect, useRef } from 'react';
import { type FlatList, StyleSheet } from 'react-native';

import { CustomFlatList } from '@/components/base/containers';
import { useAppSelector } from '@/state';
import { heightPixels } from '@/theme/scaling';
import type { ChatKind } from '../kinds';
import { ChatInquirystaticNumber } from '../styles/ChatInquiry';
import { ChatMsg } from './ChatMsg';
import { type MessageRow, messageRows } from './messageRows';
import { useAttachment } from './useAttachment';

interface ChatMsgServiceProps {
  kind: ChatKind;
  /** Rendered above the oldest message. */
  top: ReactElement;
}

/** Inverted, so that the newest message is in view from the first frame and stays there when the keyboard opens. */
export function ChatMsgService({ kind, top }: ChatMsgServiceProps) {
  const chatData = useAppSelector(state => state.inquiryReducer[kind.messages]);
  const userid = useAppSelector(state => state.authReducer.profileData?.userid);
  const onChatPress = useAttachment();
  const list = useRef<FlatList<MessageRow>>(null);

  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [chatData]);

  return (
    <CustomFlatList
      ref={list}
      inverted
      data={messageRows(chatData, userid, kind.rowTypeOf).reverse()}
      keyExtractor={row => row.id}
      renderItem={({ item }) => <ChatMsg {...item} look={kind.look} onChatPress={onChatPress} />}
      ListFooterComponent={top}
      initialNumToRender={ChatInquirystaticNumber.initialNumToRender}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  // Top and bottom are swapped: a short conversation starts at the top, and the padding is under the last message.
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: heightPixels(24) },
});
