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
  reach?: number;
  /** Opacity while pressed and while disabled. */
  dimmed?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What is pressed in the app: a button by its role, that answers to the finger. */
export const Touch = ({ label, reach = 0, dimmed = 0.6, style, children, ...rest }: TouchProps) => (
  <Pressable
    role="button"
    aria-label={label}
    hitSlop={reach}
    {...rest}
    style={({ pressed }) => [webFocus, style, (pressed || rest.disabled) && { opacity: dimmed }]}
  >
    {/* A browser knows no touch area beyond the element. */}
    {Platform.OS === 'web' && reach > 0 && <View style={[styles.reach, { inset: -reach }]} />}
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  reach: { position: 'absolute' },
});
