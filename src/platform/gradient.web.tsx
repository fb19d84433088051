import type { LinearGradientProps } from 'expo-linear-gradient';
import { StyleSheet, View, type ViewStyle } from 'react-native';

type Point = { x: number; y: number };

/** Aspect ratio assumed when the style has no fixed size; such gradients are mostly buttons. */
const usualRatio = 4;
const ratioOf = ({ width, height }: ViewStyle) =>
  typeof width === 'number' && typeof height === 'number' ? width / height : usualRatio;

/** A CSS gradient. expo-linear-gradient measures each gradient and then re-renders it. */
export function LinearGradient({ colors, start, end, style, ...rest }: LinearGradientProps) {
  const [from, to] = [start ?? { x: 0.5, y: 0 }, end ?? { x: 0.5, y: 1 }] as Point[];
  const ratio = ratioOf(StyleSheet.flatten(style) ?? {});
  const angle = 90 + (Math.atan2(to.y - from.y, (to.x - from.x) * ratio) * 180) / Math.PI;
  const backgroundImage = `linear-gradient(${angle}deg, ${colors.join(', ')})`;
  return <View {...rest} style={[style, { backgroundImage } as object]} />;
}
