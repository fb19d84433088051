import { StyleSheet } from 'react-native';

import { CustomGradientButton, type CustomGradientButtonProps } from '@/components/buttons/CustomGradientButton';
import { commonLayouts, scaledFont } from '@/theme/scaling';

/** The gradient button at full width and a compact height. */
export const LeadButton = ({ style, ...rest }: CustomGradientButtonProps) => (
  <CustomGradientButton {...rest} style={[styles.button, style]} textStyle={styles.text} />
);

const styles = StyleSheet.create({
  button: { width: '100%', height: commonLayouts.buttonHeight.medium + 6 },
  text: { fontSize: scaledFont(14), letterSpacing: 0 },
});
