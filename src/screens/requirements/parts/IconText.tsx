import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture, type PictureSource } from '@/components/base/Picture';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';

interface IconTextProps {
  icon: PictureSource;
  text: string;
  color?: string;
  /** Puts the icon after the text, as the star of a rating. */
  isTrailing?: boolean;
}

export const IconText = ({ icon, text, color = colors.cyanBlue, isTrailing }: IconTextProps) => (
  <View style={[styles.row, isTrailing && styles.reversed]}>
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
