import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { LinearGradient } from '@/platform/gradient';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { raised } from '@/theme/shadows';
import { CustomText } from '../base/CustomText';
import { Touch, type TouchProps } from '../base/Touch';

export interface CustomGradientButtonProps extends Omit<TouchProps, 'children'> {
  title?: string;
  textStyle?: StyleProp<TextStyle>;
  /** The outlined variant. */
  isWhite?: boolean;
  isForwardIcon?: boolean;
  LeftImage?: ReactElement;
  RightImage?: ReactElement;
}

export function CustomGradientButton(props: CustomGradientButtonProps) {
  const { title, style, textStyle, isWhite, isForwardIcon, LeftImage, RightImage, ...rest } = props;
  const content = (
    <>
      {LeftImage}
      <CustomText style={[styles.textLogin, isWhite && styles.textWhiteVariant, textStyle]}>{title}</CustomText>
      {isForwardIcon && <ChevronRight size={20} color={colors.white} />}
      {RightImage}
    </>
  );

  return (
    <Touch activeOpacity={numbers.buttonOpacity} {...rest} style={[styles.container, style]}>
      {isWhite ? (
        <View style={styles.clickLoginWhite}>{content}</View>
      ) : (
        <LinearGradient
          colors={[colors.containsBlue, colors.lightNessBlue]}
          start={numbers.gradientStartCoordinate}
          end={numbers.gradientEndCoordinate}
          style={styles.clickLogin}
        >
          {content}
        </LinearGradient>
      )}
    </Touch>
  );
}

const numbers = {
  buttonOpacity: 0.4,
  gradientStartCoordinate: { x: 0, y: 1 },
  gradientEndCoordinate: { x: 1, y: 0 },
  clickLogin: { height: '100%', borderRadius: heightPixels(5) },
  textLogin: { fontSize: heightPixels(16), letterSpacing: heightPixels(2) },
} as const;

const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: widthPixels(6) } as const;

const styles = StyleSheet.create({
  container: {
    width: '90%',
    height: heightPixels(50),
    overflow: 'hidden',
    borderRadius: numbers.clickLogin.borderRadius,
    ...raised(heightPixels(15)),
  },
  clickLogin: { ...row, ...numbers.clickLogin, backgroundColor: colors.blue },
  clickLoginWhite: {
    ...row,
    ...numbers.clickLogin,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.containsBlue,
  },
  textLogin: { ...numbers.textLogin, fontFamily: fonts.Regular, color: colors.white, textAlign: 'center' },
  textWhiteVariant: { color: colors.containsBlue },
});

/** @public */
export { numbers as CustomGradientButtonstaticNumbers, styles as CustomGradientButtonstyles };
