import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Picture } from '@/components/base/Picture';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

/** Heading for the stories, on the homes and on their own screen. */
export const SucessStoryHeader = () => (
  <View style={styles.header}>
    <Heading size={17} style={styles.title}>
      What our Customers Says About US
    </Heading>
    <CustomText size={12} weight="Regular" color={colors.headingtext} style={styles.subtitle}>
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
    <CustomText
      numberOfLines={numberOfLines}
      size={12}
      weight="Regular"
      color={colors.textColor}
      style={[styles.quote, style]}
    >
      {text}
    </CustomText>
    <Picture source={images.CurveLeftImage} size={markSize} style={styles.closing} />
  </View>
);

const markSize = widthPixels(16);

const styles = StyleSheet.create({
  header: { gap: heightPixels(4), paddingHorizontal: commonLayouts.sideMargin },
  title: { textAlign: 'center' },
  subtitle: { lineHeight: scaledFont(18), textAlign: 'center' },
  quote: { marginHorizontal: widthPixels(20), lineHeight: scaledFont(19) },
  closing: { alignSelf: 'flex-end' },
});
