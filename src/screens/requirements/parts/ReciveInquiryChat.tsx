import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Tag } from '@/components/base/Tag';
import { Touch } from '@/components/base/Touch';
import { InitialAvatar } from '@/components/inbox/InitialAvatar';
import { MessagestaticNumber as numbers, Messagestyles as styles } from '@/components/inbox/Message.styles';
import { images } from '@/constants/images';
import { open } from '@/navigation';
import { buyerChat, leadChat } from '@/navigation/targets';
import type { MessageListItem } from '@/services/inquiry';
import { useAppDispatch } from '@/state';
import { clearChatUpdated, clearIsLeadPurchased, requestIsLeadPurchased } from '@/state/inquiry/slice';
import { colors } from '@/theme/colors';
import { capitalize } from '@/utils/text';
import { timeAgo } from '@/utils/time';

/** A conversation about a requirement; a press opens its chat. */
export function ReciveInquiryChat({ item }: { item: MessageListItem }) {
  const { type, rfi_id, lead_id, contacted_sender_id, name, co_name, subject, message, message_count } = item;
  const dispatch = useAppDispatch();
  const isLead = type === 'LEAD';

  const openChat = () => {
    if (isLead) {
      if (!lead_id) return;
      // Nothing waits for the response: the chat checks the access itself.
      if (!contacted_sender_id) {
        [clearIsLeadPurchased(), requestIsLeadPurchased({ lead_id: String(lead_id) })].forEach(dispatch);
      }
      open(leadChat(lead_id, contacted_sender_id, name));
    } else if (rfi_id) {
      dispatch(clearChatUpdated());
      open(buyerChat(rfi_id, subject ?? ''));
    }
  };

  return (
    <Touch role="link" style={styles.reciveInquiryChatMainContainer} onPress={openChat}>
      <View style={styles.reciveInquiryChatContainer}>
        <InitialAvatar name={co_name} shape="square" />
        <View style={styles.messageMainContainer}>
          <View style={styles.nameCoNameMainContainer}>
            <CustomText numberOfLines={numbers.numberLine} style={styles.nameText}>
              {name}
            </CustomText>
            {typeof type === 'string' && (
              <Tag title={isLead ? 'Buy Trade Leads' : 'Inquiry'} tagColor={colors.tagHexBlueColor} />
            )}
            {!!message_count && (
              <Tag
                title={`${message_count} New`}
                tagStyle={styles.countTagStyle}
                tagContainerStyle={styles.countTagContainer}
              />
            )}
          </View>
          <View style={styles.nameCoNameMainContainer}>
            <CustomText numberOfLines={numbers.numberLine} style={styles.coNameText}>
              {capitalize(co_name)}
            </CustomText>
            <CustomText style={styles.generatedText}>{timeAgo(item.generated_epoch)}</CustomText>
          </View>
          {!!subject && (
            <View style={[styles.unitTextMainContainer, styles.unitTextContainer]}>
              <Picture source={images.unitsImage} style={styles.unitImageStyleNew} />
              <CustomText numberOfLines={numbers.numberLineOne} style={styles.subjectText}>
                {subject}
              </CustomText>
            </View>
          )}
          {!!message && (
            <View style={styles.messageContainer}>
              <CustomText numberOfLines={numbers.numberLineOne} style={styles.messageText}>
                {message}
              </CustomText>
            </View>
          )}
        </View>
      </View>
    </Touch>
  );
}
