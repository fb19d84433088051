import { at, box, disc, type Paint, shape, stroke } from './draw';

// Each illustration fits a 120 × 120 box.

export const book = [
  shape('M60 36C44 24 24 22 8 26v70c18-4 36-2 52 8 16-10 34-12 52-8V26c-16-4-36-2-52 10z', 'blue'),
  shape('M60 34C46 23 28 21 14 24v64c16-3 32-1 46 8 14-9 30-11 46-8V24c-14-3-32-1-46 10z', 'white'),
  stroke('M60 36v58', 'mist'),
  stroke('M23 38c9-1 18 1 27 5M23 51c9-1 18 1 27 5M23 64c9-1 18 1 27 5', 'sky'),
  shape('M70 46c9-5 18-7 27-6v34c-9-1-18 1-27 6z', 'yellow'),
].join('');

export const screen = [
  shape('M48 90h24l4 18H44z', 'grey'),
  box(34, 105, 52, 6, 3, 'ink'),
  box(6, 16, 108, 76, 8, 'ink'),
  box(12, 22, 96, 64, 3, 'white'),
  box(12, 22, 96, 14, 3, 'sky'),
  ...[18, 48, 78].flatMap((x, index) => [
    box(x, 43, 24, 22, 3, (['cream', 'mist', 'cream'] as const)[index]),
    disc(x + 12, 54, 6, (['orange', 'blue', 'green'] as const)[index]),
    box(x, 70, 24, 4, 2, 'mist'),
    box(x, 77, 14, 4, 2, 'yellow'),
  ]),
].join('');

export const shield = [
  shape('M60 8l44 15v32c0 28-19 46-44 57-25-11-44-29-44-57V23z', 'blue'),
  shape('M60 8l44 15v32c0 28-19 46-44 57z', 'sky'),
  stroke('M40 60l14 14 28-30', 'white', 9),
].join('');

export const phone = [
  box(30, 4, 60, 112, 11, 'ink'),
  box(35, 12, 50, 96, 5, 'white'),
  box(35, 12, 50, 20, 5, 'orange'),
  box(41, 18, 38, 8, 4, 'white'),
  ...[38, 60, 82].flatMap((y, index) => [
    box(40, y, 18, 18, 4, (['cream', 'mist', 'haze'] as const)[index]),
    disc(49, y + 9, 5, (['yellow', 'sky', 'green'] as const)[index]),
    box(62, y + 3, 18, 4, 2, 'grey'),
    box(62, y + 11, 12, 4, 2, 'mist'),
  ]),
].join('');

export const globe = [
  disc(60, 60, 48, 'sky'),
  stroke('M12 60h96M20 34h80M20 86h80M60 12c-34 26-34 70 0 96M60 12c34 26 34 70 0 96M60 12v96', 'haze', 2),
  ...(
    [
      [34, 52, 'orange'],
      [84, 40, 'yellow'],
      [72, 90, 'red'],
    ] as const
  ).map(([x, y, paint]) =>
    at(x, y, 1, shape('M0 0C-8-9-11-14-11-20a11 11 0 0 1 22 0C11-14 8-9 0 0z', paint), disc(0, -20, 4, 'white')),
  ),
].join('');

export const growth = [
  box(8, 104, 104, 5, 2, 'grey'),
  box(16, 76, 18, 28, 4, 'yellow'),
  box(42, 60, 18, 44, 4, 'orange'),
  box(68, 44, 18, 60, 4, 'sky'),
  box(94, 28, 18, 76, 4, 'blue'),
  stroke('M14 56L44 36l18 8L98 10M80 10h18v18', 'green', 6),
].join('');

export const target = [
  ...(['red', 'white', 'red', 'white', 'red'] as const).map((paint, index) => disc(56, 64, 48 - index * 10, paint)),
  stroke('M56 64L100 20', 'ink', 5),
  shape('M92 28l2-17L107 0l2 11 11 2-11 13z', 'yellow'),
].join('');

export const person = (shirt: Paint, skin: Paint, hair: Paint) =>
  [
    shape('M14 120c0-30 18-44 46-44s46 14 46 44z', shirt),
    shape('M48 62h24v16c0 7-5 12-12 12s-12-5-12-12z', skin),
    disc(60, 44, 25, skin),
    shape('M33 44C32 24 42 13 60 13s28 11 27 31c-6-4-9-9-11-15-12 5-26 6-36 2-1 6-3 10-7 13z', hair),
  ].join('');

export const shop = [
  box(14, 46, 92, 62, 3, 'white'),
  box(22, 62, 40, 28, 3, 'mist'),
  box(70, 62, 26, 46, 3, 'blue'),
  disc(90, 86, 2, 'yellow'),
  box(8, 106, 104, 5, 2, 'grey'),
  shape('M16 22h88l10 24H6z', 'orange'),
  ...[28, 64].map((x, index) => shape(`M${x} 22h14l${index * 4 - 2} 24h-18z`, 'white')),
  ...[6, 24, 42, 60, 78, 96].map((x, index) => disc(x + 9, 46, 9, index % 2 ? 'white' : 'orange')),
].join('');
