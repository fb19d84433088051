import { StyleSheet } from 'react-native';

import { heightPixels, widthPixels } from '@/theme/scaling';
import { CustomGradientButton, type CustomGradientButtonProps } from './CustomGradientButton';

/** The full-width button under a form. */
export const SubmitButton = ({ style, ...rest }: CustomGradientButtonProps) => (
  <CustomGradientButton textStyle={styles.text} {...rest} style={[styles.button, style]} />
);

const styles = StyleSheet.create({
  button: { alignSelf: 'center', width: widthPixels(328), marginVertical: heightPixels(16) },
  text: { letterSpacing: 0.5 },
});
