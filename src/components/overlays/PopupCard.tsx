import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Picture, type PictureSource } from '../base/Picture';
import { CustomGradientButton } from '../buttons/CustomGradientButton';

interface PopupButton {
  title: string;
  onPress?: () => void;
  textStyle?: StyleProp<TextStyle>;
}

export interface PopupCardProps {
  picture?: PictureSource;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  text?: string;
  /** One button fills the row. Of two, the first declines. */
  buttons: PopupButton[];
  /** Drawn under the buttons. */
  children?: ReactNode;
}

/** The card of most popups, for the middle of a `ModalPopup`. */
export function PopupCard({ picture, title, titleStyle, text, buttons, children }: PopupCardProps) {
  const isPair = buttons.length > 1;
  return (
    <View style={styles.card}>
      {picture && <Picture source={picture} style={styles.picture} />}
      {!!title && (
        <CustomText role="heading" style={[styles.title, titleStyle]}>
          {title}
        </CustomText>
      )}
      <CustomText style={styles.text}>{text}</CustomText>
      <View style={isPair ? styles.pair : styles.single}>
        {buttons.map((button, index) => (
          <CustomGradientButton
            key={button.title}
            title={button.title}
            onPress={button.onPress}
            isWhite={isPair && index === 0}
            style={isPair ? styles.half : styles.whole}
            textStyle={[styles.buttonText, isPair && index === 0 && styles.declining, button.textStyle]}
          />
        ))}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: widthPixels(328),
    alignItems: 'center',
    padding: widthPixels(20),
    borderRadius: widthPixels(10),
    backgroundColor: colors.white,
    elevation: 5,
  },
  picture: { width: widthPixels(72), height: widthPixels(72), marginVertical: heightPixels(15) },
  title: { fontFamily: fonts.SemiBold, fontSize: scaledFont(14), textAlign: 'center', color: colors.darkBlue },
  text: { marginVertical: heightPixels(18), fontSize: scaledFont(12), textAlign: 'center', color: colors.cyanBlue },
  single: { width: '100%' },
  pair: { flexDirection: 'row', gap: widthPixels(12) },
  half: { width: widthPixels(142) },
  whole: { width: '100%' },
  buttonText: { letterSpacing: 0 },
  declining: { color: colors.lightNessBlue },
});
