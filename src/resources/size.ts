import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export interface DrawingProps {
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A size that the caller gives as props or by style takes the place of the picture's own. */
export const sized = ({ width, height, style }: DrawingProps, ownWidth = 24, ownHeight = ownWidth) =>
  StyleSheet.flatten([{ width: width ?? ownWidth, height: height ?? ownHeight }, style]);
