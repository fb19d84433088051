import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { openBrowserWithLink } from '@/utils/handOff';
import { parseMarkup, type Span, splitLinks } from '@/utils/markup';
import { ReplaceBrFromStraing } from '@/utils/text';
import { CustomText } from './CustomText';

interface RichTextProps {
  text: string;
  /** Plain text: only URLs and "<br>" are interpreted. */
  plain?: boolean;
  /** In design units. */
  size?: number;
  color?: string;
  linkColor?: string;
  /** Applied to each paragraph. */
  style?: StyleProp<TextStyle>;
}

/** Renders text or HTML from outside as native text. No markup reaches a browser, and only http(s) links open. */
export function RichText(props: RichTextProps) {
  const { text, plain, size = 14, color = colors.textBlack, linkColor = tones.messageLink, style } = props;
  const paragraphs = plain ? [{ spans: splitLinks(ReplaceBrFromStraing(text)), marker: '' }] : parseMarkup(text);
  const look = { size, weight: 'Regular', color } as const;

  const renderSpan = ({ text: content, bold, italic, url }: Span, index: number) => (
    <Text
      key={index}
      style={[bold && styles.bold, italic && styles.italic, !!url && [styles.link, { color: linkColor }]]}
      {...(url && { role: 'link', onPress: () => void openBrowserWithLink(url) })}
    >
      {content}
    </Text>
  );

  return (
    <View style={styles.paragraphs}>
      {paragraphs.map(({ spans, marker }, index) => (
        <View key={index} style={styles.paragraph}>
          {!!marker && (
            <CustomText {...look} style={style}>
              {marker}
            </CustomText>
          )}
          <CustomText {...look} style={[styles.content, style]}>
            {spans.map(renderSpan)}
          </CustomText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  paragraphs: { flexShrink: 1, gap: heightPixels(4) },
  paragraph: { flexDirection: 'row', gap: widthPixels(6) },
  // Without `minWidth`, a browser won't break a long URL.
  content: { flexShrink: 1, minWidth: 0 },
  bold: { fontFamily: fonts.SemiBold },
  italic: { fontStyle: 'italic' },
  link: { textDecorationLine: 'underline' },
});
