import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { endlessMotion } from '@/platform/endlessMotion';
import { colors } from '@/theme/colors';
import { tones } from '@/theme/tones';

const size = 30;

/** A looping opacity pulse. */
const light = (delay: number) =>
  endlessMotion({
    property: 'opacity',
    from: 0.3,
    steps: [
      [0.3, delay],
      [1, 270],
      [0.3, 540],
      [0.3, 990 - delay],
    ],
  });

/** Bottom to top. */
const arrows = [
  { Light: light(90), color: tones.brandAmber, d: 'M8 24l7-6 7 6' },
  { Light: light(360), color: colors.tagOrange, d: 'M8 17l7-6 7 6' },
  { Light: light(630), color: colors.starRed, d: 'M8 10l7-6 7 6' },
];

/** Three arrows that pulse in sequence, hinting at the sheet that slides up. */
export const RisingArrows = () => (
  <View style={styles.box}>
    {arrows.map(({ Light, color, d }) => (
      <Light key={color} style={styles.arrow}>
        <Svg width={size} height={size}>
          <Path d={d} fill="none" stroke={color} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
        </Svg>
      </Light>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: { width: size, height: size },
  arrow: { position: 'absolute' },
});
