import Svg, { Circle, Defs, G, LinearGradient, Path, Rect, Stop, type SvgProps } from 'react-native-svg';

import { colors } from '@/theme/colors';

/** The artwork at the top of a seller's page: a skyline. */
export const SellerImage = ({ width = 360, height = 180, ...rest }: SvgProps) => (
  <Svg width={width} height={height} viewBox="0 0 360 180" preserveAspectRatio="xMidYMid slice" aria-hidden {...rest}>
    <Defs>
      <LinearGradient id="sky" x1="0" y1="1" x2="1" y2="0">
        <Stop offset="0" stopColor={colors.containsBlue} />
        <Stop offset="1" stopColor={colors.blue} />
      </LinearGradient>
    </Defs>
    <Rect width={360} height={180} fill="url(#sky)" />
    <Circle cx={296} cy={112} r={42} fill={colors.white} opacity={0.07} />
    <Circle cx={296} cy={112} r={24} fill={colors.yellowGradient} opacity={0.85} />
    <G fill={colors.white} opacity={0.1}>
      <Path d="M0 180V112h34V92h40v88zM92 180V100h30V84h26v96zM222 180v-76h22V88h34v92zM290 180v-64h70v64z" />
    </G>
    <Path d="M0 158Q90 132 180 152T360 142V180H0z" fill={colors.white} opacity={0.14} />
    <Path d="M0 170Q100 148 200 166T360 158V180H0z" fill={colors.white} opacity={0.2} />
  </Svg>
);
