import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { endlessMotion } from '@/platform/endlessMotion';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';

const size = { width: widthPixels(32), height: heightPixels(18) };

/** The first word is repeated at the end, so that the loop is seamless. */
const chips = [
  { text: 'Sell', color: colors.tagHexBlueColor },
  { text: 'Buy', color: colors.tagHexGreen },
  { text: 'Sell', color: colors.tagHexBlueColor },
];

const Rolling = endlessMotion({
  property: 'translateY',
  from: 0,
  steps: [
    [0, 1000],
    [-size.height, 500],
    [-size.height, 1000],
    [-2 * size.height, 500],
  ],
  isEased: true,
});

/** Alternates between two words. */
export const SellBuyAnimationComponent = () => (
  <View style={styles.window}>
    <Rolling>
      {chips.map(({ text, color }, index) => (
        <CustomText
          key={index}
          aria-hidden={index === 2}
          size={12}
          weight="Medium"
          color={colors.white}
          style={[styles.chip, { backgroundColor: color }]}
        >
          {text}
        </CustomText>
      ))}
    </Rolling>
  </View>
);

const styles = StyleSheet.create({
  window: { ...size, overflow: 'hidden' },
  chip: {
    ...size,
    overflow: 'hidden',
    borderRadius: 6,
    lineHeight: size.height,
    textAlign: 'center',
  },
});
