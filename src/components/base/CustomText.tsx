import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { scaledFont } from '@/theme/scaling';

export interface CustomTextProps extends TextProps {
  /** In design units; scaled to the screen here. */
  size?: number;
  /** The weights that are bundled. */
  weight?: 'Light' | 'Regular' | 'Medium' | 'SemiBold' | 'Bold' | 'ExtraBold';
  color?: string;
}

/** React throws on a plain object as a child, and a response can hold one where a string is expected. */
function withoutRecords(child: ReactNode): ReactNode {
  if (Array.isArray(child)) return child.some(isRecordOrList) ? child.map(withoutRecords) : child;
  return isRecordOrList(child) ? null : child;
}

const isRecordOrList = (child: unknown) => typeof child === 'object' && child !== null && !isValidElement(child);

export const CustomText = ({ size, weight, color, style, children, ...rest }: CustomTextProps) => (
  <Text
    allowFontScaling={false}
    ellipsizeMode="tail"
    {...rest}
    style={[
      styles.text,
      size !== undefined && { fontSize: scaledFont(size) },
      weight && { fontFamily: fonts[weight] },
      color !== undefined && { color },
      style,
    ]}
  >
    {withoutRecords(children)}
  </Text>
);

const styles = StyleSheet.create({
  text: { fontFamily: fonts.Light, color: colors.textBlack },
});
