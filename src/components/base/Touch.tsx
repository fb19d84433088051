import type { ReactNode, Ref } from 'react';
import {
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { webFocus } from './browserStyles';

export interface TouchProps extends Omit<PressableProps, 'style' | 'children' | 'hitSlop'> {
  ref?: Ref<View>;
  /** Accessible name; required when there is no text inside. */
  label?: string;
  hitSlop?: number;
  /** Opacity while pressed and while disabled. */
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The app's base pressable, with the button role and opacity feedback. */
export const Touch = ({ label, hitSlop = 0, activeOpacity = 0.6, style, children, ...rest }: TouchProps) => (
  <Pressable
    role="button"
    aria-label={label}
    hitSlop={hitSlop}
    {...rest}
    style={({ pressed }) => [webFocus, style, (pressed || rest.disabled) && { opacity: activeOpacity }]}
  >
    {/* react-native-web ignores hitSlop. */}
    {Platform.OS === 'web' && hitSlop > 0 && <View style={[styles.hitSlop, { inset: -hitSlop }]} />}
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  hitSlop: { position: 'absolute' },
});
