import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useKeyboardHeight } from '@/hooks/useKeyboard';
import { colors } from '@/theme/colors';

interface ScreenFrameProps {
  header?: ReactNode;
  background?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A screen's outermost view. It ends above the keyboard; the root already keeps it inside the safe area. */
export function ScreenFrame({ header, background = colors.white, style, children }: ScreenFrameProps) {
  const keyboardHeight = useKeyboardHeight();
  return (
    <View style={[styles.frame, { backgroundColor: background, paddingBottom: keyboardHeight }, style]}>
      {header}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
});
