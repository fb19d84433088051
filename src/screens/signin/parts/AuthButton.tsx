import { Picture } from '@/components/base/Picture';
import { CustomGradientButton, type CustomGradientButtonProps } from '@/components/buttons/CustomGradientButton';
import { images } from '@/constants/images';
import { NewLoginstaticNumbers as numbers, NewLoginstyles as styles } from '../styles';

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
    RightImage={hasArrow ? <Picture source={images.LeftArrow} size={numbers.arrow} style={styles.arrow} /> : undefined}
  />
);
