/*
 * Draws goods as SVG fragments from simple shapes, with no svg element around them. Helpers for a
 * kind of ware take colours and give back a function without arguments, so one shape can serve
 * several entries of the exported map. Within a fragment the order is from back to front, and
 * later parts often hide the ends of earlier ones. Gradients are made during the call, not when
 * the module loads.
 */
import { circle, gradient, rect } from './draw';

// Illustrations missing from the icon set, in the same 32 × 32 view box.

const steel = ['#e8ecf1', '#8d99a8'] as const;

/** Fills a shape with a gradient, inlining its definition. */
function shaded(from: string, to: string, angle: number, shape: (fill: string) => string) {
  // The shape is a callback because the fill reference exists only once gradient has made it. It
  // may draw several shapes, which then share one definition.
  const { fill, defs } = gradient(from, to, angle);
  return `<defs>${defs}</defs>${shape(fill)}`;
}

const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

/** A tube seen from its open end. */
function roundPipe(x: number, y: number, [light, dark]: readonly [string, string]) {
  // The body starts at the top of the open end and runs 13 right and 5.6 up. The rim swaps the two
  // colours to stand out from the body, and its radius of 3.7 around a hole of 2.4 leaves a wall
  // of 1.3.
  const body = `M${x} ${y - 3.4}l13 -5.6a3.4 3.4 0 0 1 2.7 6.2l-13 5.8z`;
  return (
    shaded(light, dark, 70, fill => path(body, fill)) +
    shaded(dark, light, 60, fill => circle(x + 1, y, 3.7, fill)) +
    circle(x + 1, y, 2.4, '#3c4652')
  );
}

function squarePipe(x: number, y: number, [light, dark]: readonly [string, string]) {
  // x and y are the top left corner of the front face, 6.4 wide. The top and the side both recede
  // by 12 right and 6 up; these offsets have to agree or the faces come apart.
  return (
    path(`M${x} ${y}l12 -6h6.4l-12 6z`, light) +
    shaded(dark, light, 0, fill => path(`M${x + 6.4} ${y}l12 -6v6.4l-12 6z`, fill)) +
    rect(x, y, 6.4, 6.4, 0.6, dark) +
    rect(x + 1, y + 1, 4.4, 4.4, 0.4, '#3c4652')
  );
}

const stack = (one: typeof roundPipe, places: [number, number][], tone: readonly [string, string]) =>
  places.map(([x, y]) => one(x, y, tone)).join('');

// Back to front.
const pipes = (tone: readonly [string, string]) => () =>
  stack(
    roundPipe,
    [
      [4, 24.5],
      [11.5, 24.5],
      [7.5, 18],
    ],
    tone,
  );

/**
 * The lower faces start at 2 and 8.6, so a width of 6.4 leaves a gap of 0.2. The upper one starts
 * halfway between, at 5.3, and 6.5 higher, so it seems to rest on both.
 */
const boxes = (tone: readonly [string, string]) => () =>
  stack(
    squarePipe,
    [
      [2, 20],
      [8.6, 20],
      [5.3, 13.5],
    ],
    tone,
  );

/** Ribbed bars in a bundle. */
const bars = () =>
  [0, 1, 2, 3, 4]
    .map(row => {
      // Bars of 2.8 every 3.4 leave gaps of 0.6. The last one ends at 26.4, inside the two straps,
      // which run from 9 to 27.5 and are drawn after all the rows.
      const y = 10 + row * 3.4;
      const ribs = Array.from({ length: 9 }, (_, rib) =>
        path(`M${4 + rib * 2.8} ${y}l1 2.8`, 'none', 'stroke="#5d4a43" stroke-width=".5"'),
      );
      return shaded('#c9a396', '#6f564d', 90, fill => rect(2, y, 28, 2.8, 1.4, fill)) + ribs.join('');
    })
    .join('') +
  rect(8, 9, 1.6, 18.5, 0.6, '#41505c') +
  rect(22, 9, 1.6, 18.5, 0.6, '#41505c');

const sheets = (light: string, dark: string) => () =>
  [0, 1, 2, 3]
    .map(row => {
      // Starts with the lowest sheet, at 21, and goes up to 11.4, since each sheet must cover the
      // one beneath. The step of 3.2 exceeds the edge's 1.8, so a strip of 1.4 of the lower
      // sheet's top stays visible.
      const y = 21 - row * 3.2;
      return (
        path(`M2 ${y}l14 6l14 -6v1.8l-14 6l-14 -6z`, dark) +
        shaded(light, dark, 20, fill => path(`M2 ${y}l14 -6l14 6l-14 6z`, fill))
      );
    })
    .join('');

/** A roll lying on its side: fabric, film, wire or sheet metal. */
const roll =
  (light: string, dark: string, core = '#f5efe4') =>
  () =>
    shaded(light, dark, 90, fill => path('M10 7h14a6 9 0 0 1 0 18h-14z', fill)) +
    path('M14 7.2v17.6M19 7.2v17.6', 'none', 'stroke="#fff" stroke-opacity=".25" stroke-width=".6"') +
    `<ellipse cx="10" cy="16" rx="6" ry="9" fill="${dark}"/><ellipse cx="10" cy="16" rx="4.6" ry="7" fill="${light}"/>` +
    `<ellipse cx="10" cy="16" rx="3.2" ry="4.8" fill="${dark}" opacity=".5"/><ellipse cx="10" cy="16" rx="2.1" ry="3.1" fill="${core}"/>`;

/** A coil of wire or hose. */
const ring = (light: string, dark: string) => () =>
  [12.5, 10.9, 9.3, 7.7]
    .map((radius, index) => circle(16, 16, radius, 'none', `stroke="${index % 2 ? light : dark}" stroke-width="1.7"`))
    .join('') +
  rect(14.6, 2.6, 2.8, 6.8, 0.8, '#f4f6f8') +
  rect(14.6, 22.6, 2.8, 6.8, 0.8, '#f4f6f8');

/** A full sack with a label. */
const sack = (light: string, dark: string, label: string) => () =>
  shaded(light, dark, 20, fill =>
    path('M8 5c3 1.4 13 1.4 16 0l1.4 3c2.6 6 2.6 13 .8 19c-5 2.4 -15.4 2.4 -20.4 0c-1.8 -6 -1.8 -13 .8 -19z', fill),
  ) +
  path('M8 5c3 1.4 13 1.4 16 0l.8 1.7c-4 1.5 -13.6 1.5 -17.6 0z', '#ffffff', 'opacity=".45"') +
  rect(10, 12.5, 12, 9.5, 1.6, '#fffdf7') +
  circle(16, 16, 2.3, label) +
  rect(12, 19.3, 8, 1.1, 0.5, label, 'opacity=".55"');

/** A standing pouch with a window. */
const pouch = (light: string, dark: string, content: string) => () =>
  shaded(light, dark, 20, fill => path('M8 3.5h16l1.6 23.5c-4 2 -15.2 2 -19.2 0z', fill)) +
  rect(8, 3.5, 16, 2.6, 0.5, '#ffffff', 'opacity=".5"') +
  shaded(content, dark, 90, fill => path('M11 17h10v5a5 4 0 0 1 -10 0z', fill)) +
  rect(10.5, 9, 11, 5, 1, '#fffdf7') +
  rect(12, 11, 8, 1.1, 0.5, dark);

/** Folded cloth. */
const folded = (tones: string[]) => () =>
  tones
    .map((tone, index) => {
      // The first colour lies at the bottom, at 21, and each next one is 5 higher. The shaded
      // layer is 0.6 taller than the cloth over it, which leaves a thin shadow below.
      const y = 21 - index * 5;
      return (
        shaded(tone, '#5b6673', 90, fill => rect(3, y, 26, 5.4, 2.6, fill, 'opacity=".35"')) +
        rect(3, y, 26, 4.8, 2.4, tone) +
        path(`M6 ${y + 2.4}h19`, 'none', 'stroke="#fff" stroke-opacity=".55" stroke-width=".7" stroke-linecap="round"')
      );
    })
    .join('');

const curtain = () =>
  rect(2, 4, 28, 1.6, 0.8, '#7c5b43') +
  [0, 1]
    .map(side => {
      // Folds 3 wide stand 2.9 apart, and the overlap of 0.1 hides the seams. The left panel ends
      // at 15.2, before the right one begins at 17.
      const x = side ? 17 : 3.5;
      return [0, 1, 2, 3]
        .map(fold => shaded('#7f9cc0', '#3f5f8a', 0, fill => rect(x + fold * 2.9, 5.5, 3, 22.5, 1, fill)))
        .join('');
    })
    .join('');

const bearing = () =>
  shaded('#f4f6f9', '#7b8796', 60, fill => circle(16, 16, 13, fill)) +
  circle(16, 16, 10, '#57616d') +
  Array.from({ length: 9 }, (_, ball) => {
    // Nine balls 40 degrees apart close the circle. At 7.9 from the centre with a radius of 1.9
    // they fill the ring between 6 and 9.8, so the count, the angle and the radii of the rings
    // belong together.
    const angle = (ball * 40 * Math.PI) / 180;
    const [x, y] = [16 + 7.9 * Math.cos(angle), 16 + 7.9 * Math.sin(angle)].map(part => +part.toFixed(2));
    return circle(x, y, 1.9, '#c3ccd6') + circle(x - 0.5, y - 0.6, 0.6, '#ffffff');
  }).join('') +
  shaded('#ffffff', '#8793a1', 60, fill => circle(16, 16, 6, fill)) +
  circle(16, 16, 3.7, '#e9edf2') +
  circle(16, 16, 3.7, '#2d3840', 'opacity=".18"');

/**
 * One drawing for both the motor and the pump, told apart by colour. The body ends at 24.5 and so
 * hides the top of the base at 24; the end cap comes last and covers the body's left edge.
 */
const motor = (light: string, dark: string) => () =>
  path('M8 24h15l2 3.5h-19z', dark) +
  shaded(light, dark, 90, fill => rect(6, 8, 18, 16.5, 3.5, fill)) +
  [9.5, 12, 14.5, 17, 19.5].map(y => rect(8.5, y + 0.5, 13, 1.1, 0.5, '#ffffff', 'opacity=".28"')).join('') +
  rect(11, 4.5, 8, 5, 1, dark) +
  shaded('#f3f5f8', '#8793a1', 90, fill => rect(24, 14, 6, 4, 0.8, fill)) +
  shaded(light, dark, 90, fill => rect(3, 9.5, 4, 13.5, 1.8, fill));

const valve = () =>
  shaded('#ff7d6e', '#c3281d', 90, fill => rect(7, 3.5, 18, 3.6, 1.8, fill)) +
  rect(14.7, 7, 2.6, 6, 0.5, '#8793a1') +
  shaded('#f5d98a', '#b5832d', 90, fill => path('M9 14h14v9h-14z', fill) + circle(16, 18.5, 6.3, fill)) +
  shaded('#f9e3a4', '#a87624', 90, fill => rect(3.5, 12.5, 5.5, 12, 1, fill) + rect(23, 12.5, 5.5, 12, 1, fill));

/**
 * The grid comes last, on top of the blue face. That face widens from 18 at the top to 25.4 at the
 * bottom, so the outer upright lines slant to match.
 */
const solarPanel = () =>
  path('M13 23h6l2 5h-10z', '#8793a1') +
  path('M6 6h20l4.5 18h-29z', '#dfe5ec') +
  shaded('#3f73b8', '#173a6d', 60, fill => path('M7 7.2h18l3.7 15.6h-25.4z', fill)) +
  path(
    'M16 7v16M11.3 7l-2.2 16M20.7 7l2.2 16M5.8 12.2h20.4M4.6 17.4h22.8',
    'none',
    'stroke="#9fc1ea" stroke-width=".6"',
  );

const lamp = () =>
  shaded('#ffffff', '#dfe6ee', 90, fill => rect(3, 5, 26, 20, 3, fill, 'stroke="#aab6c2" stroke-width=".8"')) +
  shaded('#fffbe2', '#ffe58a', 90, fill => rect(6, 8, 20, 14, 2, fill)) +
  path('M16 25v3', 'none', 'stroke="#8793a1" stroke-width="1.4" stroke-linecap="round"');

const tank = () =>
  shaded('#4a5560', '#1f2830', 0, fill =>
    path('M6 10c0 -2 4 -3.5 10 -3.5s10 1.5 10 3.5v16c0 1.6 -4 2.8 -10 2.8s-10 -1.2 -10 -2.8z', fill),
  ) +
  rect(12, 3, 8, 4, 1.6, '#2b353e') +
  [12, 16, 20, 24].map(y => path(`M6 ${y}c3 1.8 17 1.8 20 0`, 'none', 'stroke="#75828e" stroke-width=".7"')).join('');

const jerrycan = (light: string, dark: string, label: string) => () =>
  rect(19, 3, 5, 3.5, 1, '#f4f6f8') +
  shaded(light, dark, 20, fill =>
    path('M8 7h16l2.5 4v16a2 2 0 0 1 -2 2h-17a2 2 0 0 1 -2 -2v-17a3 3 0 0 1 2.5 -3z', fill),
  ) +
  path('M9.5 9.5h7.5v2.6h-7.5z', '#ffffff', 'opacity=".6"') +
  rect(9, 15, 14, 9.5, 1.4, '#fffdf7') +
  circle(16, 18.5, 2.1, label) +
  rect(12, 21.8, 8, 1, 0.5, label, 'opacity=".5"');

/**
 * The rows mix numbers and strings, so TypeScript sees each value as either, and the casts settle
 * which it is. Tiles of 13.5 by 12.5 leave joints of 1.5 in both directions. The glints are added
 * after the join, over the tiles.
 */
const tiles = () =>
  [
    [2, 4, '#e9ded0'],
    [17, 4, '#cdb79d'],
    [2, 18, '#cdb79d'],
    [17, 18, '#e9ded0'],
  ]
    .map(([x, y, tone]) =>
      shaded(tone as string, '#b29b80', 70, fill => rect(x as number, y as number, 13.5, 12.5, 0.8, fill)),
    )
    .join('') + path('M4 14l5 -6M19 28l6 -7', 'none', 'stroke="#fff" stroke-opacity=".7" stroke-width=".7"');

/**
 * The housing and the parcel both end at y 24, where the belt begins, so moving the belt means
 * moving them too.
 */
const machine = () =>
  rect(2, 24, 28, 4, 2, '#57616d') +
  [5, 11, 17, 23, 27].map(x => circle(x, 26, 1.1, '#c3ccd6')).join('') +
  shaded('#7fb0dc', '#3a6d9f', 90, fill => rect(4, 11, 17, 13, 1.5, fill)) +
  shaded('#f3f5f8', '#a9b6c3', 90, fill => path('M7 3h11l-2.5 8h-6z', fill)) +
  rect(7, 14, 6, 5, 0.8, '#e8f4ff') +
  circle(16, 15, 1, '#f0564b') +
  circle(18.5, 15, 1, '#5cc46f') +
  rect(14.8, 17.5, 5, 1.2, 0.5, '#2c5f92') +
  shaded('#e9b880', '#b97f43', 90, fill => rect(22.5, 18, 6, 6, 0.8, fill)) +
  rect(24.8, 18, 1.4, 6, 0, '#f6dcb8');

/**
 * The ear loops come first so that the mask covers their ends.
 */
const faceMask = () =>
  path('M8 13c-5 0 -6 7 0 8M24 13c5 0 6 7 0 8', 'none', 'stroke="#c3d4e0" stroke-width="1.2"') +
  shaded('#bfe3f5', '#7fb9d8', 90, fill =>
    path('M7 11c3 0 6 -1.5 9 -1.5s6 1.5 9 1.5v8c0 3 -5 5.5 -9 5.5s-9 -2.5 -9 -5.5z', fill),
  ) +
  path('M8 14.5h16M8 17.5h16M9 20.5h14', 'none', 'stroke="#ffffff" stroke-opacity=".8" stroke-width=".8"');

/**
 * An open stroke with round ends and no fill. Callers draw it before the body, which hides where
 * it is attached.
 */
const handle = (d: string, colour: string) =>
  path(d, 'none', `stroke="${colour}" stroke-width="2.2" stroke-linecap="round"`);

/**
 * This and the other crockery shapes return their markup at once, unlike the helpers above; the
 * crockery map wraps them in functions. The faint dark ellipse over the light one makes the mug
 * look hollow.
 */
const mug = (light: string, dark: string) =>
  handle('M21 13h2.5a4.5 4.5 0 0 1 0 9h-2.5', dark) +
  shaded(light, dark, 0, fill => path('M5 8.5h17v17a4 4 0 0 1 -4 4h-9a4 4 0 0 1 -4 -4z', fill)) +
  `<ellipse cx="13.5" cy="8.5" rx="8.5" ry="2.6" fill="${light}"/><ellipse cx="13.5" cy="8.8" rx="7" ry="1.8" fill="#2d3840" opacity=".35"/>`;

/** A stack of plates. */
const dish = (light: string, dark: string) =>
  [24.5, 20.5, 16.5]
    .map(
      y =>
        `<ellipse cx="16" cy="${y + 1.4}" rx="14.5" ry="5" fill="${dark}"/>` +
        shaded(light, dark, 0, fill => `<ellipse cx="16" cy="${y}" rx="14.5" ry="5" fill="${fill}"/>`),
    )
    .join('') +
  `<ellipse cx="16" cy="16.3" rx="13.8" ry="4.5" fill="${light}"/>` +
  `<ellipse cx="16" cy="16.8" rx="9" ry="2.7" fill="none" stroke="${dark}" stroke-width=".7"/>`;

/**
 * The foot starts at 26 and the bowl reaches down to 27.5, so the bowl has to be drawn second to
 * hide the foot's top.
 */
const bowl = (light: string, dark: string) =>
  rect(11.5, 26, 9, 3.5, 1, dark) +
  shaded(light, dark, 20, fill => path('M2.5 13h27c0 9.5 -6 14.5 -13.5 14.5s-13.5 -5 -13.5 -14.5z', fill)) +
  `<ellipse cx="16" cy="13" rx="13.5" ry="3.6" fill="${light}"/><ellipse cx="16" cy="13.4" rx="11.8" ry="2.6" fill="#2d3840" opacity=".25"/>`;

const jug = (light: string, dark: string) =>
  handle('M20.5 8.5c8 -1 9.5 8 3 13', dark) +
  shaded(light, dark, 0, fill =>
    path(
      'M5.5 4l4 1.2h11.5l-1 6c4 3 5 6.5 5 10c0 5 -3.5 8.3 -10 8.3s-10 -3.3 -10 -8.3c0 -3.5 1 -7 5 -10l-.7 -4z',
      fill,
    ),
  ) +
  path('M5.5 4l4 1.2h11.5l-.4 2h-11z', '#2d3840', 'opacity=".25"');

const teapot = (light: string, dark: string) =>
  handle('M23.5 15.5c6 -1.5 6.5 8 0 8.5', dark) +
  path('M8.5 24c-5 -1 -4.5 -7 -7 -9l3 -.7c2 1.2 2.5 4 5 5z', dark) +
  shaded(light, dark, 30, fill => `<ellipse cx="15.5" cy="20.5" rx="9.5" ry="8.5" fill="${fill}"/>`) +
  path('M9 13.5a7 4.5 0 0 1 13 0z', light, `stroke="${dark}" stroke-width=".6"`) +
  circle(15.5, 8.2, 1.7, dark);

/**
 * Each key is put directly before a shape's name, so a colour needs its own hyphen: black- and mug
 * give black-mug. Four glazes and five shapes make twenty entries.
 */
const glazes = {
  '': ['#ffffff', '#bcc6d2'],
  'black-': ['#6b747e', '#22282e'],
  'blue-': ['#8fb8e8', '#2a5a9e'],
  'terracotta-': ['#eda27a', '#ab5530'],
};

/** In white, and in the colours that product names mention: "mug", "black-mug". */
const crockery = Object.fromEntries(
  Object.entries(glazes).flatMap(([glaze, [light, dark]]) =>
    Object.entries({ mug, dish, bowl, jug, teapot }).map(([shape, draw]) => [glaze + shape, () => draw(light, dark)]),
  ),
);

/**
 * Light first, then dark, the order in which the pipe functions read a pair. Without as const this
 * would be a plain array of strings, which doesn't fit their parameter type.
 */
const copper = ['#f3b58c', '#a65a2c'] as const;
const black = ['#7b858f', '#333d46'] as const;

/** Shifts an illustration down to the common baseline. */
const lowered = (by: number, draw: () => string) => () => `<g transform="translate(0 ${by})">${draw()}</g>`;

/**
 * Each lowered amount fits one drawing and brings its lowest point to about 30 of 32: bars end at
 * 27.5 and move by 2.5, rolls end at 25 and move by 5. A changed outline needs a new amount. The
 * crockery is spread first, so a later entry with the same name would replace it.
 */
export const wares: Record<string, () => string> = {
  ...crockery,
  'steel-pipes': lowered(2, pipes(steel)),
  'black-pipes': lowered(2, pipes(black)),
  'copper-pipes': lowered(2, pipes(copper)),
  'plastic-pipes': lowered(2, pipes(['#dfe9f5', '#7f9dbd'])),
  'square-pipes': lowered(3.5, boxes(steel)),
  'steel-bars': lowered(2.5, bars),
  'steel-sheets': sheets('#eef1f5', '#98a4b2'),
  plywood: sheets('#e9c796', '#b5824a'),
  glass: sheets('#d8f2f4', '#86bcc4'),
  'steel-coil': lowered(5, roll('#d9dfe7', '#8793a1', '#3c4652')),
  fabric: lowered(5, roll('#e59aa8', '#b04a62')),
  'blue-fabric': lowered(5, roll('#8fb4de', '#3f6ba3')),
  film: lowered(5, roll('#eef7fb', '#9cc4d6')),
  tape: lowered(5, roll('#e5c08a', '#a97b3c')),
  cable: ring('#f0655a', '#b92c22'),
  hose: ring('#6fc08a', '#2b7f49'),
  wire: ring('#f0b48a', '#a65a2c'),
  rope: ring('#ecd6ab', '#b28f55'),
  'rice-sack': sack('#f7efdc', '#cfb98b', '#24a934'),
  'cement-sack': sack('#d6dbe0', '#8b959f', '#265c81'),
  'sugar-sack': sack('#ffffff', '#c9d3dd', '#e1771a'),
  'seed-sack': sack('#bfe0a8', '#6a9a4c', '#24a934'),
  'spice-pouch': pouch('#f2b14a', '#b45a17', '#d9441f'),
  'tea-pouch': pouch('#a7cf8c', '#4d7c39', '#6d4a2c'),
  'food-pouch': pouch('#f6d98f', '#b98328', '#f2a33a'),
  towels: lowered(4, folded(['#7fb2c9', '#f2f4f7', '#e8b9a2'])),
  'bed-linen': lowered(4, folded(['#c9d7ea', '#f7f7fa', '#9db4d3'])),
  curtain: lowered(2, curtain),
  bearing,
  machine: lowered(2, machine),
  'face-mask': lowered(3, faceMask),
  motor: lowered(2.5, motor('#7fb0dc', '#2c5f92')),
  pump: lowered(2.5, motor('#8fcf9d', '#2f7d46')),
  valve: lowered(5, valve),
  'solar-panel': lowered(2, solarPanel),
  'light-panel': lowered(2, lamp),
  'water-tank': tank,
  chemicals: jerrycan('#7ea7d8', '#2f5d95', '#265c81'),
  'oil-can': jerrycan('#ffd569', '#d08a12', '#e1771a'),
  paint: jerrycan('#ffffff', '#b9c4cf', '#e21b22'),
  tiles,
};
