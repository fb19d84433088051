import { StyleSheet } from 'react-native';

import { images } from '@/constants/images';
import { fonts } from '@/theme/fonts';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { Picture } from '../base/Picture';
import { CustomGradientButton, type CustomGradientButtonProps } from '../buttons/CustomGradientButton';

interface AuthButtonProps extends Pick<CustomGradientButtonProps, 'isWhite' | 'onPress' | 'style'> {
  title: string;
  hasArrow?: boolean;
}

export const AuthButton = ({ hasArrow, isWhite, style, ...rest }: AuthButtonProps) => (
  <CustomGradientButton
    {...rest}
    isWhite={isWhite}
    style={[styles.button, isWhite && styles.secondButton, style]}
    textStyle={styles.buttonText}
    RightImage={
      hasArrow ? <Picture source={images.LeftArrow} size={widthPixels(20)} style={styles.arrow} /> : undefined
    }
  />
);

const styles = StyleSheet.create({
  button: { width: widthPixels(328), height: heightPixels(50), marginTop: heightPixels(24) },
  secondButton: { marginTop: heightPixels(16) },
  buttonText: { letterSpacing: 0.5, fontFamily: fonts.Medium },
  arrow: { marginLeft: widthPixels(10) },
});
