import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { CustomText } from './CustomText';
import { Picture, type PictureSource } from './Picture';

interface IconTextProps {
  icon: PictureSource;
  text: string;
  color?: string;
  /** Puts the icon after the text, like the star of a rating. */
  isTrailing?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One line of small print with its icon, such as a city or a time. */
export const IconText = ({ icon, text, color = colors.cyanBlue, isTrailing, style }: IconTextProps) => (
  <View style={[styles.row, isTrailing && styles.reversed, style]}>
    <Picture source={icon} size={widthPixels(12)} />
    <CustomText numberOfLines={1} size={11} weight="Regular" color={color} style={styles.text}>
      {text}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(4) },
  reversed: { flexDirection: 'row-reverse' },
  text: { flexShrink: 1 },
});
