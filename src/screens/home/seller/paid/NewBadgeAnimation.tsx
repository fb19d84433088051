import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { endlessMotion } from '@/platform/endlessMotion';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { sellerHomeStyles as shared } from '../styles';

const lastFrame = 119;
const frameDuration = 1000 / 29.97;

/** Turns keyframes into the steps of `endlessMotion`. */
const stepsOf = (...keyframes: [frame: number, value: number][]) =>
  keyframes.map(([frame, value], index): [number, number] => [
    value,
    (frame - (index > 0 ? keyframes[index - 1][0] : 0)) * frameDuration,
  ]);

const Pulse = endlessMotion({
  property: 'scale',
  from: 1.12,
  steps: stepsOf([10, 1.12], [13, 0.96], [18, 1.24], [23, 0.92], [30, 1.12], [lastFrame, 1.12]),
});

/** A letter that vanishes at frame 43 and is typed again. */
const retypedAt = (frame: number) =>
  endlessMotion({
    property: 'opacity',
    from: 1,
    steps: stepsOf([42.9, 1], [43, 0], [frame - 0.1, 0], [frame, 1], [lastFrame, 1]),
  });

const SecondLetter = retypedAt(47);
const ThirdLetter = retypedAt(52);

const letter = { size: 8, weight: 'Bold', color: tones.newBadgeText } as const;

export const NewBadgeAnimation = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={[shared.centred, styles.box, style]}>
    <Pulse style={styles.pill}>{null}</Pulse>
    <CustomText {...letter}>N</CustomText>
    <SecondLetter>
      <CustomText {...letter}>E</CustomText>
    </SecondLetter>
    <ThirdLetter>
      <CustomText {...letter}>W</CustomText>
    </ThirdLetter>
  </View>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', width: widthPixels(45), height: widthPixels(45) },
  pill: {
    position: 'absolute',
    width: widthPixels(29),
    height: widthPixels(13),
    borderRadius: widthPixels(7),
    backgroundColor: colors.starRed,
  },
});
