import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { IconText } from '@/components/base/IconText';
import { Picture } from '@/components/base/Picture';
import { BackButton } from '@/components/buttons/BackButton';
import { IconButton } from '@/components/buttons/IconButton';
import { InitialAvatar } from '@/components/inbox/InitialAvatar';
import { images } from '@/constants/images';
import type { ChatPartyRecord } from '@/services/inquiry';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { ChatLeadstaticNumber } from '../styles/ChatLead';

interface ChatHeaderProps {
  /** Missing until the chat has loaded. */
  headerData?: Partial<ChatPartyRecord>;
  avatar: 'user' | 'blank' | 'initial';
  showsCompany?: boolean;
  onBackPress: () => void;
  onCallPress?: () => void;
  /** WhatsApp. */
  onOptionPress?: () => void;
  onThreeDotPress?: () => void;
}

/** A button without a handler is left out. */
export function ChatHeader(props: ChatHeaderProps) {
  const { headerData: party, avatar, showsCompany, onBackPress, onCallPress, onOptionPress, onThreeDotPress } = props;
  return (
    <View style={styles.bar}>
      <BackButton source={images.NewBackArrow} onPress={onBackPress} />
      <View style={styles.party}>
        {party && <Avatar type={avatar} name={party.username} />}
        {party && <Names party={party} showsCompany={showsCompany} />}
      </View>
      {onCallPress && (
        <IconButton label="Call" onPress={onCallPress}>
          <Phone size={22} color={colors.blue} />
        </IconButton>
      )}
      {onOptionPress && (
        <IconButton
          label="WhatsApp"
          source={images.NewWhatsaapIcon}
          FallbackIcon={MessageCircle}
          onPress={onOptionPress}
        />
      )}
      {onThreeDotPress && (
        <IconButton label="More options" onPress={onThreeDotPress}>
          <EllipsisVertical size={24} color={colors.darkBlue} />
        </IconButton>
      )}
    </View>
  );
}

const Avatar = ({ type, name }: { type: ChatHeaderProps['avatar']; name?: string }) =>
  type === 'initial' ? (
    <InitialAvatar shape="square" size={ChatLeadstaticNumber.avatarSize} color={colors.blue} name={name} />
  ) : (
    <View style={styles.avatar}>
      <Picture
        source={type === 'user' ? images.UserNew : images.UserBlankCircle}
        size={widthPixels(type === 'user' ? 22 : 38)}
      />
    </View>
  );

const Names = ({ party, showsCompany }: { party: Partial<ChatPartyRecord>; showsCompany?: boolean }) => (
  <View style={styles.names}>
    <Heading numberOfLines={1} size={15}>
      {party.username}
    </Heading>
    {showsCompany && !!party.company_name && (
      <CustomText numberOfLines={1} size={12} weight="Regular" color={colors.darkBlue}>
        {party.company_name}
      </CustomText>
    )}
    {!!party.location && <IconText icon={images.NewLocationMap} text={party.location} />}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    minHeight: heightPixels(60),
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(18),
    paddingHorizontal: commonLayouts.sideMargin,
    paddingVertical: heightPixels(6),
    borderBottomWidth: 1,
    borderColor: colors.borderGrey,
    backgroundColor: tones.chatHeader,
  },
  party: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: widthPixels(10), marginLeft: -widthPixels(8) },
  avatar: {
    width: widthPixels(38),
    height: widthPixels(38),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: widthPixels(19),
    backgroundColor: tones.chatCard,
  },
  names: { flex: 1 },
});
