import Paperclip from 'lucide-react-native/icons/paperclip';
import Pause from 'lucide-react-native/icons/pause';
import Play from 'lucide-react-native/icons/play';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { RichText } from '@/components/base/RichText';
import { images } from '@/constants/images';
import { LinearGradient } from '@/platform/gradient';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { chatInquirystyles } from '../styles/ChatInquiry';
import { ChatLeadstyles } from '../styles/ChatLead';
import { HighlightUrls } from './HighlightUrls';
import type { AttachmentProgress } from './useAttachment';

/** The newer chats show plain text with links, the older ones markup. */
export type ChatLook = 'newer' | 'olderInquiry' | 'olderLead';

interface BubbleProps {
  look: ChatLook;
  message: string;
  time: string;
  isFile?: boolean;
  /** Set while this is the attachment that was tapped last. */
  progress?: AttachmentProgress;
}

export const SenderMsg = (props: BubbleProps) => <Bubble {...props} isOwn={false} />;
export const ReciverMsg = (props: BubbleProps) => <Bubble {...props} isOwn />;

function Bubble({ look, message, time, isFile, progress, isOwn }: BubbleProps & { isOwn: boolean }) {
  const isOlder = look !== 'newer';
  const isDark = isOlder === isOwn;
  const color = isDark ? colors.white : tones.chatText;
  const Box = isOlder && isOwn ? BlueGradient : View;

  const text = isOlder ? (
    <Markup text={message} isOnBlue={isOwn} />
  ) : (
    <HighlightUrls text={message} type={isOwn ? 'r' : 's'} />
  );

  return (
    <Box style={[styles.bubble, boxes[look][isOwn ? 'own' : 'other']]}>
      {isFile ? <File name={message} color={color} progress={progress} /> : text}
      <View style={styles.footer}>
        <CustomText size={10} weight="Regular" color={color}>
          {time}
        </CustomText>
        {!isOlder && <Picture source={images.DoubleCheckImage} size={widthPixels(14)} />}
      </View>
    </Box>
  );
}

function File({ name, color, progress }: { name: string; color: string; progress?: AttachmentProgress }) {
  const { downloaded, played } = progress ?? {};
  const PlayIcon = played && played < 1 ? Pause : Play;
  const Icon = played === undefined ? Paperclip : PlayIcon;
  return (
    <>
      <View style={styles.file}>
        <Icon size={18} color={color} />
        <CustomText size={14} weight="Regular" color={color} style={styles.fileName}>
          {name}
        </CustomText>
      </View>
      {downloaded !== undefined && (
        <CustomText size={11} weight="Regular" color={color}>
          {`Downloading ${(downloaded * 100).toFixed(0)}%`}
        </CustomText>
      )}
      {played !== undefined && (
        <View role="progressbar" aria-label="Playback" aria-valuenow={Math.round(played * 100)} style={styles.track}>
          <View style={[styles.played, { width: `${played * 100}%` }]} />
        </View>
      )}
    </>
  );
}

export const Markup = ({ text, isOnBlue }: { text: string; isOnBlue: boolean }) => (
  <RichText
    text={text}
    size={16}
    color={isOnBlue ? colors.white : colors.darkBlue}
    linkColor={isOnBlue ? colors.white : undefined}
  />
);

export const BlueGradient = (props: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <LinearGradient
    colors={[colors.containsBlue, colors.lightNessBlue]}
    start={{ x: 0, y: 1 }}
    end={{ x: 1, y: 0 }}
    {...props}
  />
);

const boxes = {
  newer: { other: chatInquirystyles.darkBubble, own: chatInquirystyles.lightBubble },
  olderInquiry: { other: chatInquirystyles.whiteBubble, own: chatInquirystyles.blueBubble },
  olderLead: { other: ChatLeadstyles.whiteBubble, own: ChatLeadstyles.blueBubble },
};

const styles = StyleSheet.create({
  bubble: {
    gap: heightPixels(2),
    paddingHorizontal: widthPixels(12),
    paddingVertical: heightPixels(8),
    borderRadius: 10,
  },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: widthPixels(4) },
  file: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(8) },
  fileName: { flexShrink: 1, minWidth: 0 },
  track: { height: 4, marginVertical: 4, overflow: 'hidden', borderRadius: 2, backgroundColor: colors.OvGrey },
  played: { height: 4, backgroundColor: colors.tagOrange },
});
