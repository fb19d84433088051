import { View as PlainView, processColor, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';

/** Converts the iOS-only shadow* styles to a boxShadow, which works on every platform. */
function softShadow(style: ViewStyle): ViewStyle {
  const { shadowColor = 'black', shadowOpacity, shadowRadius = 0, shadowOffset, ...rest } = style;
  if (!shadowOpacity) return rest;
  const argb = Number(processColor(shadowColor as string)) >>> 0;
  const [alpha, red, green, blue] = [24, 16, 8, 0].map(shift => (argb >>> shift) & 255);
  return {
    ...rest,
    boxShadow: [
      {
        offsetX: shadowOffset?.width ?? 0,
        offsetY: shadowOffset?.height ?? 0,
        blurRadius: shadowRadius as number,
        color: `rgba(${red}, ${green}, ${blue}, ${(alpha / 255) * Number(shadowOpacity)})`,
      },
    ],
  };
}

export const View = ({ style, ...rest }: ViewProps) => (
  <PlainView {...rest} style={softShadow(StyleSheet.flatten(style) ?? {})} />
);
