import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { scaledFont } from '@/theme/scaling';
import { PopupCard } from './PopupCard';

export interface MessageCardProps {
  title?: string;
  desc?: string;
  onOkPress: () => void;
}

/** A popup card with a plain message and an "Ok" button. */
export const MessageCard = ({ title, desc, onOkPress }: MessageCardProps) => (
  <PopupCard
    title={title}
    titleStyle={styles.title}
    text={desc}
    textStyle={styles.text}
    hasDivider
    buttons={[{ title: 'Ok', onPress: onOkPress, style: styles.button }]}
  />
);

const styles = StyleSheet.create({
  title: { fontFamily: fonts.Medium, fontSize: scaledFont(16) },
  text: { fontSize: scaledFont(14), color: colors.textColor },
  button: { width: '50%' },
});
