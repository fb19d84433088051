import Svg, { Circle, Path } from 'react-native-svg';

import { paints } from '@/theme/palettes';
import { type DrawingProps, sized } from './size';

interface IconProps extends DrawingProps {
  /** The tint. */
  fill?: string;
}

const round = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

const line =
  (d: string, tint = paints.ink, weight = 1.7, viewBox = '0 0 24 24') =>
  ({ fill = tint, ...props }: IconProps) => (
    <Svg viewBox={viewBox} style={sized(props)}>
      <Path d={d} {...round} stroke={fill} strokeWidth={weight} />
    </Svg>
  );

const solid =
  (d: string, tint: string) =>
  ({ fill = tint, ...props }: IconProps) => (
    <Svg viewBox="0 0 24 24" style={sized(props)}>
      <Path d={d} fill={fill} />
    </Svg>
  );

/** A line icon in white on a disc. */
const badge = (d: string, background: string) => (props: DrawingProps) => (
  <Svg viewBox="-9 -9 42 42" style={sized(props)}>
    <Circle cx={12} cy={12} r={20} fill={background} stroke={paints.white} strokeWidth={2} />
    <Path d={d} {...round} stroke={paints.white} strokeWidth={2} />
  </Svg>
);

const pin =
  'M12 21.5C7.4 16.9 5 13.2 5 10a7 7 0 0 1 14 0c0 3.2-2.4 6.9-7 11.5zM12 12.6a2.6 2.6 0 1 0 0-5.2 2.6 2.6 0 0 0 0 5.2z';
const rupee = 'M6.5 4h11M6.5 8.5h11M6.5 4h3.5a4.5 4.5 0 0 1 0 9H6.5L14 20.5';
const parcel = 'M12 3l8 4.5v9L12 21l-8-4.5v-9zM4 7.5l8 4.5 8-4.5M12 12v9M8 5.25l8 4.5';
const star = 'M12 2.5l2.9 6 6.6.9-4.8 4.6 1.2 6.5-5.9-3.1-5.9 3.1 1.2-6.5L2.5 9.4l6.6-.9z';

export const Home = line('M3.5 10.8L12 3.7l8.5 7.1V20a1 1 0 0 1-1 1h-15a1 1 0 0 1-1-1zM9.5 21v-6.5h5V21');
export const Inquiry = line(
  'M4.5 4h15A1.5 1.5 0 0 1 21 5.5v10a1.5 1.5 0 0 1-1.5 1.5H11l-5 4v-4H4.5A1.5 1.5 0 0 1 3 15.5v-10A1.5 1.5 0 0 1 4.5 4zM7.5 8.5h9M7.5 12.5h6',
);
export const Community = line('M4 4h6.5v6.5H4zM13.5 4H20v6.5h-6.5zM4 13.5h6.5V20H4zM16.75 13.5V20M13.5 16.75H20');
export const Account = line('M12 12a4.2 4.2 0 1 0 0-8.4 4.2 4.2 0 0 0 0 8.4zM4 20.5c.6-4 3.8-5.8 8-5.8s7.4 1.8 8 5.8');

export const CrossSvg = line('M5 5l14 14M19 5L5 19', paints.ink, 2);
export const DropDownSvg = line('M5 9l7 7 7-7', paints.ink, 2.2);
export const ThreeDotSvg = line('M12 5h.01M12 12h.01M12 19h.01', paints.ink, 3.6, '9.5 3 5 18');
export const CallSvg = line(
  'M5 4h3.6l1.6 4.4-2.1 1.6a12 12 0 0 0 5.9 5.9l1.6-2.1L20 15.4V19a1.5 1.5 0 0 1-1.6 1.5A15.5 15.5 0 0 1 3.5 5.6 1.5 1.5 0 0 1 5 4z',
);
export const Delete = line('M4 6.5h16M9 6.5V4h6v2.5M6 6.5l1 14h10l1-14M10 10.5v6M14 10.5v6');
export const Calendar = line('M4 5.5h16V20H4zM4 10h16M8 3.5v4M16 3.5v4M8 14h.01M12 14h.01M16 14h.01');
export const Locationss = line(pin);
export const LocationSvg = line(pin);
export const LocationWhiteSvg = line(pin, paints.white);
export const RupesSvg = line(rupee);
export const RupesWhiteSvg = line(rupee, paints.white);
export const UnitSvg = line(parcel);
export const UnitWhiteSvg = line(parcel, paints.white);
export const RatingSvg = solid(star, paints.yellow);
export const StarSvg = solid(star, paints.yellow);

export const GroupPen = badge('M4 20l1-4.5L16 4.5l3.5 3.5-11 11zM13.5 7l3.5 3.5', paints.blue);
export const GroupCart = badge('M2.5 4H5.5l2.5 11h10l2.5-8H6.5M9 19.5h.01M17 19.5h.01', paints.orange);
