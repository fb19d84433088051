import { StyleSheet } from 'react-native';

import { Carousel } from '../../../components/Carousel';
import { CustomText } from '../../../components/CustomText';
import { colors } from '../../../theme/colors';
import { fonts } from '../../../theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '../../../theme/scaling';

const chips = [
  { text: 'Sell', color: colors.tagHexBlueColor },
  { text: 'Buy', color: colors.tagHexGreen },
];

const size = { width: widthPixels(32), height: heightPixels(18) };

const renderChip = ({ item }: { item: (typeof chips)[number] }) => (
  <CustomText style={[styles.chip, { backgroundColor: item.color }]}>{item.text}</CustomText>
);

/** Two words that take turns. */
export const SellBuyAnimationComponent = () => (
  <Carousel {...size} vertical autoPlay duration={500} data={chips} renderItem={renderChip} style={styles.window} />
);

const styles = StyleSheet.create({
  // A finger on it scrolls the page.
  window: { pointerEvents: 'none' },
  chip: {
    ...size,
    overflow: 'hidden',
    borderRadius: 6,
    fontFamily: fonts.Medium,
    fontSize: scaledFont(12),
    lineHeight: size.height,
    textAlign: 'center',
    color: colors.white,
  },
});
