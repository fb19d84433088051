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
  /** Said by screen readers; needed where no text stands inside. */
  label?: string;
  /** How far a touch beside the control still counts. */
  hitSlop?: number;
  /** Opacity while pressed and while disabled. */
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What is pressed in the app: a button by its role, that answers to the finger. */
export const Touch = ({ label, hitSlop = 0, activeOpacity = 0.6, style, children, ...rest }: TouchProps) => (
  <Pressable
    role="button"
    aria-label={label}
    hitSlop={hitSlop}
    {...rest}
    style={({ pressed }) => [webFocus, style, (pressed || rest.disabled) && { opacity: activeOpacity }]}
  >
    {/* A browser knows no touch area beyond the element. */}
    {Platform.OS === 'web' && hitSlop > 0 && <View style={[styles.hitSlop, { inset: -hitSlop }]} />}
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  hitSlop: { position: 'absolute' },
});
