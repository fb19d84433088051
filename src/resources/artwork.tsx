import { box, disc, drawing, faint, label, shape, stroke } from './draw';

/**
 * The logo: a ring and a tick above the name.
 * @public
 */
export const OvLogo = drawing(
  180,
  180,
  `${disc(90, 66, 52, 'orange')}${disc(90, 66, 33, 'white')}`,
  stroke('M72 62l18 24 44-58', 'white', 22),
  stroke('M72 62l18 24 44-58', 'blue', 13),
  label(90, 162, 34, 'Orvanta', 'ink', 'SemiBold'),
);

export const MarkIrrelevantModalImage = drawing(
  72,
  72,
  faint(0.14, disc(36, 36, 36, 'red')),
  box(20, 14, 30, 40, 4, 'white'),
  stroke('M27 24h16M27 31h16M27 38h9', 'grey', 2.5),
  disc(49, 49, 12, 'red'),
  stroke('M44.5 44.5l9 9M53.5 44.5l-9 9', 'white', 2.8),
);

const bricks = [90, 106, 122, 138]
  .flatMap((y, row) => [20, 70, 120, 170, 220, 270, 320].map(x => box(x + (row % 2) * 25 - 14, y, 44, 11, 2, 'white')))
  .join('');

/** Background of the requirement form's header. */
export const WallImage = drawing(360, 180, shape('M0 0h360v132c-100 60-260 60-360 0z', 'cream'), faint(0.55, bricks));
