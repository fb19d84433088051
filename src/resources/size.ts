import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export interface DrawingProps {
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** Size precedence: style, then props, then the drawing's default. */
export const sized = ({ width, height, style }: DrawingProps, ownWidth = 24, ownHeight = ownWidth) =>
  StyleSheet.flatten([{ width: width ?? ownWidth, height: height ?? ownHeight }, style]);
