import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { raised } from '@/theme/shadows';
import { CustomText } from '../base/CustomText';
import { Heading } from '../base/Heading';
import { Line } from '../base/Line';
import { Picture, type PictureSource } from '../base/Picture';
import { CustomGradientButton } from '../buttons/CustomGradientButton';

interface PopupButton {
  title: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export interface PopupCardProps {
  picture?: PictureSource;
  /** In design units; 72 by default. */
  pictureSize?: number;
  /** Bundled artwork, in place of `picture`. */
  drawing?: ReactElement;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  text?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  /** A line above the buttons. */
  hasDivider?: boolean;
  style?: StyleProp<ViewStyle>;
  /** One button fills the row. Of two, the first declines. */
  buttons: PopupButton[];
  /** Rendered under the buttons. */
  children?: ReactNode;
}

/** The card of most popups, for the middle of a `ModalPopup`. */
export function PopupCard(props: PopupCardProps) {
  const { picture, pictureSize = 72, drawing, title, titleStyle, text, textStyle, hasDivider } = props;
  const { buttons, style, children } = props;
  const isPair = buttons.length > 1;
  const startsWithText = !picture && !drawing && !title;
  return (
    <View style={[styles.card, style]}>
      {picture && <Picture source={picture} size={widthPixels(pictureSize)} style={styles.picture} />}
      {drawing && <View style={styles.picture}>{drawing}</View>}
      {!!title && (
        <Heading size={14} style={[styles.title, titleStyle]}>
          {title}
        </Heading>
      )}
      {!!text && (
        <CustomText size={12} color={colors.cyanBlue} style={[styles.text, startsWithText && styles.first, textStyle]}>
          {text}
        </CustomText>
      )}
      {hasDivider && <Line style={styles.divider} />}
      <View style={[styles.buttons, isPair ? styles.pair : styles.single]}>
        {buttons.map((button, index) => (
          <CustomGradientButton
            key={button.title}
            title={button.title}
            onPress={button.onPress}
            isWhite={isPair && index === 0}
            style={[isPair ? styles.half : styles.whole, button.style]}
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
    ...raised(),
  },
  picture: { marginVertical: heightPixels(15) },
  title: { textAlign: 'center' },
  text: { marginTop: heightPixels(18), textAlign: 'center' },
  first: { marginTop: 0 },
  divider: { marginTop: heightPixels(18) },
  buttons: { marginTop: heightPixels(18) },
  single: { width: '100%', alignItems: 'center' },
  pair: { flexDirection: 'row', gap: widthPixels(12) },
  half: { width: widthPixels(142) },
  whole: { width: '100%' },
  buttonText: { letterSpacing: 0 },
  declining: { color: colors.lightNessBlue },
});
