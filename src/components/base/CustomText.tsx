import { StyleSheet, Text, type TextProps } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';

export const CustomText = ({ style, ...rest }: TextProps) => (
  <Text allowFontScaling={false} ellipsizeMode="tail" {...rest} style={[styles.text, style]} />
);

const styles = StyleSheet.create({
  text: { fontFamily: fonts.Light, color: colors.textBlack },
});
