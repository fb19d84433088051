import Svg, { Circle, Path } from 'react-native-svg';

import { endlessMotion } from '@/platform/endlessMotion';
import { colors } from '@/theme/colors';

const strokes = { fill: 'none', stroke: colors.white, strokeWidth: 2, strokeLinecap: 'round' } as const;

const Ringing = endlessMotion({
  property: 'rotate',
  from: 0,
  steps: [
    [-14, 140],
    [12, 140],
    [-8, 140],
    [5, 140],
    [0, 140],
    [0, 3000],
  ],
});

/** A headset icon that wobbles periodically. */
export const HelpDesk = ({ size }: { size: number }) => (
  <Ringing style={{ width: size, height: size }}>
    <Svg width={size} height={size} viewBox="0 0 30 30">
      <Circle cx={15} cy={15} r={15} fill={colors.tagOrange} />
      <Path d="M8 17v-2a7 7 0 0 1 14 0v2M22 19c0 2-2 3.5-5 3.5" {...strokes} />
      <Path d="M8 16v4M22 16v4" {...strokes} strokeWidth={4} />
    </Svg>
  </Ringing>
);
