import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

/** Heading for the stories, on the homes and on their own screen. */
export const SucessStoryHeader = () => (
  <View style={styles.header}>
    <CustomText role="heading" style={styles.title}>
      What our Customers Says About US
    </CustomText>
    <CustomText style={styles.subtitle}>
      Our Users send us bunch of good words with our services and we love them
    </CustomText>
  </View>
);

interface QuoteProps {
  text?: string;
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
}

/** A testimonial in quote marks. */
export const Quote = ({ text, numberOfLines, style }: QuoteProps) => (
  <View>
    <Picture source={images.CurveRightImage} size={markSize} />
    <CustomText numberOfLines={numberOfLines} style={[styles.quote, style]}>
      {text}
    </CustomText>
    <Picture source={images.CurveLeftImage} size={markSize} style={styles.closing} />
  </View>
);

const markSize = widthPixels(16);

const styles = StyleSheet.create({
  header: { gap: heightPixels(4), paddingHorizontal: commonLayouts.sideMargin },
  title: { fontFamily: fonts.SemiBold, fontSize: scaledFont(17), textAlign: 'center', color: colors.darkBlue },
  subtitle: {
    fontFamily: fonts.Regular,
    fontSize: scaledFont(12),
    lineHeight: scaledFont(18),
    textAlign: 'center',
    color: colors.headingtext,
  },
  quote: {
    marginHorizontal: widthPixels(20),
    fontFamily: fonts.Regular,
    fontSize: scaledFont(12),
    lineHeight: scaledFont(19),
    color: colors.textColor,
  },
  closing: { alignSelf: 'flex-end' },
});
