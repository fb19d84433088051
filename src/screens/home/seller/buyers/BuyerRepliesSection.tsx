import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Tag } from '@/components/base/Tag';
import { Touch } from '@/components/base/Touch';
import { CallPill } from '@/components/buttons/CallPill';
import { InitialAvatar } from '@/components/inbox/InitialAvatar';
import { images } from '@/constants/images';
import { open, targets } from '@/navigation';
import { sellerChat } from '@/navigation/targets';
import type { MessageListItem } from '@/services/inquiry';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { callNumber, openWhatsapp } from '@/utils/handOff';
import { timeAgo } from '@/utils/time';
import { GreenButton } from '../GreenButton';
import { HomeSection } from '../HomeSection';
import { sellerHomeStyles as shared } from '../styles';

const openInbox = () => open(targets.receivedInquiries);

export function BuyerRepliesSection({ showsLabels }: { showsLabels?: boolean }) {
  const replies = useAppSelector(state => state.inquiryReducer.messgaeData);
  if (replies.length === 0) return null;

  return (
    <HomeSection title="Buyer replies" look="card" style={styles.card} action={<InboxButton />} onViewAll={openInbox}>
      <View style={[shared.listRow, styles.divider]} />
      {replies.slice(0, 2).map((reply, index) => (
        <Reply key={index} reply={reply} label={showsLabels ? reply.label : undefined} />
      ))}
    </HomeSection>
  );
}

function InboxButton() {
  const unreadCount = useAppSelector(state => Number(state.inquiryReducer.unreadCount));
  const msgCount = unreadCount > 50 ? '50+' : unreadCount;

  return (
    <Touch label="Received inquiries" style={[shared.centred, styles.inbox]} onPress={openInbox}>
      <Picture source={images.MsgWhiteImage} size={widthPixels(24)} />
      {unreadCount > 0 && (
        <View style={[shared.centred, styles.badge]}>
          <CustomText size={10} weight="SemiBold" color={colors.white}>
            {msgCount}
          </CustomText>
        </View>
      )}
    </Touch>
  );
}

const detail = { size: 12, weight: 'Regular', color: colors.cyanBlue, numberOfLines: 1 } as const;

function Reply({ reply, label }: { reply: MessageListItem; label?: string }) {
  const { rfi_id, subject, product_name, name, co_name, generated_epoch } = reply;
  const openChat = () => (rfi_id ? open(sellerChat(rfi_id, subject ?? '')) : openInbox());

  return (
    <View style={shared.listRow}>
      <Touch style={styles.buyer} onPress={openChat}>
        <InitialAvatar name={co_name} size={40} color={tones.buyerInitial} />
        <View style={shared.fill}>
          <CustomText size={14} weight="SemiBold" color={colors.textBlue} numberOfLines={1}>
            {product_name}
          </CustomText>
          <View style={shared.row}>
            <CustomText {...detail} color={colors.darkBlue} style={styles.name}>
              {name}
            </CustomText>
            {!!label && <Tag title={label} tagStyle={styles.label} />}
          </View>
          <View style={shared.row}>
            <CustomText {...detail} style={shared.fill}>
              {co_name}
            </CustomText>
            <CustomText {...detail} size={10}>
              {timeAgo(generated_epoch)}
            </CustomText>
          </View>
        </View>
      </Touch>
      <View style={[shared.row, styles.buttons]}>
        <CallPill style={[shared.callPill, styles.call]} onPress={() => callNumber(reply.mobile_number)} />
        <GreenButton
          title="WhatsApp"
          icon={images.WhatsaapN}
          onPress={() => openWhatsapp(reply.whatsapp_number, reply.whatsapp_message)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: heightPixels(284), paddingTop: heightPixels(10) },
  divider: { paddingVertical: heightPixels(4) },
  inbox: {
    width: widthPixels(50),
    height: widthPixels(50),
    borderRadius: widthPixels(25),
    backgroundColor: tones.inboxButton,
  },
  badge: {
    position: 'absolute',
    top: -widthPixels(3),
    right: -widthPixels(5),
    minWidth: widthPixels(22),
    height: widthPixels(22),
    paddingHorizontal: widthPixels(4),
    borderWidth: 2,
    borderRadius: widthPixels(11),
    borderColor: colors.white,
    backgroundColor: tones.unreadBadge,
  },
  buyer: { flexDirection: 'row', gap: widthPixels(12) },
  name: { flexShrink: 1 },
  label: { color: colors.white, backgroundColor: tones.inboxLabel },
  buttons: { gap: widthPixels(12), marginTop: heightPixels(10), marginLeft: widthPixels(52) },
  call: { paddingHorizontal: widthPixels(18) },
});
