import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { ChatInquirystaticNumber } from '../styles/ChatInquiry';
import { type ChatLook, ReciverMsg, SenderMsg } from './Bubble';
import type { MessageRow } from './messageRows';
import type { AttachmentProgress, OpenAttachment } from './useAttachment';

interface ChatMsgProps extends MessageRow {
  look: ChatLook;
  onChatPress: OpenAttachment;
}

const sides = {
  other: {
    Msg: SenderMsg,
    row: { alignItems: 'flex-start' },
    call: { title: 'Incoming Call', image: images.RedCallImage, fill: tones.incomingCall, edge: tones.incomingCall },
  },
  own: {
    Msg: ReciverMsg,
    row: { alignItems: 'flex-end' },
    call: {
      title: 'Outgoing Call',
      image: images.NewOutgoingCallImage,
      fill: tones.outgoingCall,
      edge: tones.outgoingCallEdge,
    },
  },
} as const;

type Side = (typeof sides)[keyof typeof sides];

/** Memoised by hand: every send refetches the whole list, which gives each row new props with equal values. */
export const ChatMsg = memo(function ChatMsg(props: ChatMsgProps) {
  return props.isOwn ? <ReciverChat {...props} /> : <SenderChat {...props} />;
});

const SenderChat = (props: ChatMsgProps) => <Row {...props} side={sides.other} />;
const ReciverChat = (props: ChatMsgProps) => <Row {...props} side={sides.own} />;

function Row({ type, text, time, attachmentId, look, onChatPress, side }: ChatMsgProps & { side: Side }) {
  const [progress, setProgress] = useState<AttachmentProgress>();
  const { Msg } = side;

  return (
    <View testID="message" style={[styles.row, side.row]}>
      {type === 'text' && <Msg look={look} message={text} time={time} />}
      {type === 'attachment' && (
        <Touch
          label={`Open ${text}`}
          activeOpacity={1}
          onPress={() => void onChatPress({ id: attachmentId, name: text }, setProgress)}
        >
          <Msg look={look} message={text} time={time} isFile progress={progress} />
        </Touch>
      )}
      {type === 'call' && <CallCard {...side.call} time={time} />}
    </View>
  );
}

const CallCard = ({ title, image, fill, edge, time }: Side['call'] & { time: string }) => (
  <View style={[styles.call, { backgroundColor: fill, borderColor: edge }]}>
    <Picture source={image} size={widthPixels(28)} />
    <View>
      <CustomText size={14} weight="Medium" color={tones.chatText}>
        {title}
      </CustomText>
      <CustomText size={11} weight="Regular" color={colors.textColor}>
        {time}
      </CustomText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { paddingHorizontal: commonLayouts.sideMargin, paddingVertical: heightPixels(4) },
  call: {
    width: ChatInquirystaticNumber.contentWidth,
    minHeight: heightPixels(70),
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(12),
    paddingHorizontal: widthPixels(16),
    borderWidth: 1,
    borderRadius: 10,
  },
});
