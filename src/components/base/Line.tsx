import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, screenWidth } from '@/theme/scaling';

interface LineProps {
  /** Insets the line by the screen's side margin. */
  withCommonPadding?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const Line = ({ withCommonPadding, style }: LineProps) => (
  <View style={[styles.line, withCommonPadding && styles.withMargins, style]} />
);

const styles = StyleSheet.create({
  line: { width: '100%', height: heightPixels(1), backgroundColor: colors.lightgrey },
  withMargins: { width: screenWidth - 2 * commonLayouts.sideMargin, alignSelf: 'center' },
});
