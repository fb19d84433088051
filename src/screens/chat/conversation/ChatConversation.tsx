import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import type { LabelledValue } from '@/services/inquiry';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import type { ChatKind } from '../kinds';
import type { CardContent } from './cardContent';
import { ChatMsgService } from './ChatMsgService';
import { HighlightUrls } from './HighlightUrls';

interface ContactProps {
  /** Without it there are no buttons at all. */
  onCallPress?: () => void;
  /** Missing if the other party has no WhatsApp number. */
  onWhatappReply?: () => void;
}

interface ChatConversationProps extends ContactProps {
  kind: ChatKind;
  card: CardContent;
  /** Rendered under the card. */
  children?: ReactNode;
}

/** The card of the inquiry or lead, followed by the messages. */
export function ChatConversation({ kind, card, children, ...contact }: ChatConversationProps) {
  const top = (
    <View style={styles.top}>
      <Note text={card.date} textAlign="center" />
      <View style={styles.card}>
        <Rows rows={card.rows} />
        <Heading size={14}>{card.descriptionTitle}</Heading>
        {!!card.description && <HighlightUrls text={card.description} type="d" />}
        <View style={styles.party}>
          <Heading size={14}>{card.partyTitle}</Heading>
          <Rows rows={card.partyRows} />
        </View>
        {contact.onCallPress && <ContactButtons {...contact} />}
        <Note text={card.time} textAlign="right" />
      </View>
      {children}
    </View>
  );
  return <ChatMsgService kind={kind} top={top} />;
}

const Note = ({ text, textAlign }: { text?: string; textAlign: 'center' | 'right' }) =>
  !!text && (
    <CustomText size={11} weight="Regular" color={colors.cyanBlue} style={{ textAlign }}>
      {text}
    </CustomText>
  );

const Rows = ({ rows }: { rows: LabelledValue[] }) => (
  <View style={styles.rows}>
    {rows.map(({ label, value }, index) => (
      <CustomText key={index} size={13} weight="Regular" color={tones.chatText}>
        {`${label} : `}
        <CustomText weight="SemiBold" color={tones.chatText}>
          {value}
        </CustomText>
      </CustomText>
    ))}
  </View>
);

const ContactButtons = ({ onCallPress, onWhatappReply }: ContactProps) => (
  <View style={styles.buttons}>
    <Touch style={[styles.button, styles.call]} onPress={onCallPress}>
      <Picture source={images.callWhite} size={widthPixels(18)} />
      <CustomText size={14} weight="Medium" color={colors.white}>
        Call Now
      </CustomText>
    </Touch>
    {onWhatappReply && (
      <Touch label="Reply on WhatsApp" style={[styles.button, styles.whatsapp]} onPress={onWhatappReply}>
        <Picture source={images.LogoWhiteWhatsaap} size={widthPixels(22)} />
        <View>
          <CustomText size={10} weight="Regular" color={colors.white} style={styles.smallLine}>
            Reply on
          </CustomText>
          <CustomText size={13} weight="Medium" color={colors.white} style={styles.line}>
            WhatsApp
          </CustomText>
        </View>
      </Touch>
    )}
  </View>
);

const styles = StyleSheet.create({
  top: { gap: heightPixels(10), paddingHorizontal: commonLayouts.sideMargin, paddingVertical: heightPixels(10) },
  card: { gap: heightPixels(8), padding: widthPixels(12), borderRadius: 10, backgroundColor: tones.chatCard },
  rows: { gap: heightPixels(2) },
  party: { gap: heightPixels(4), padding: widthPixels(10), borderRadius: 8, backgroundColor: colors.white },
  buttons: { flexDirection: 'row', gap: widthPixels(10), marginTop: heightPixels(2) },
  button: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: widthPixels(8),
    borderRadius: 6,
  },
  call: { backgroundColor: colors.blue },
  whatsapp: { backgroundColor: tones.whatsappEnd },
  smallLine: { lineHeight: scaledFont(14) },
  line: { lineHeight: scaledFont(18) },
});
