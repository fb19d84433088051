import { at, box, disc, drawing, faint, label, type Paint, shape, stroke } from './draw';
import { book, globe, growth, person, phone, screen, shield, shop, target } from './illustrations';

const cloud = (x: number, y: number, scale = 1) =>
  at(x, y, scale, shape('M8 24a10 10 0 0 1 4-19 14 14 0 0 1 26-2 11 11 0 0 1 14 21z', 'white'));

const tree = (x: number, y: number, scale = 1) =>
  at(
    x,
    y,
    scale,
    box(10, 26, 4, 20, 2, 'clay'),
    shape('M12 0c10 8 14 18 10 26-4 7-16 7-20 0C-2 18 2 8 12 0z', 'green'),
  );

/** The page header. Its left half is kept clear for the heading. */
export const AboutUsMaskGrup = drawing(
  360,
  133,
  box(0, 0, 360, 133, 0, 'haze'),
  shape('M150 133c10-60 60-110 210-112v112z', 'mist'),
  cloud(286, 14, 0.9) + cloud(176, 34, 0.6),
  tree(196, 82) + tree(336, 84, 0.9),
  at(214, 38, 0.8, shop),
  at(292, 58, 0.6, globe),
);

const scene = (background: Paint, ...body: string[]) =>
  drawing(
    328,
    156,
    box(0, 0, 328, 156, 12, background),
    faint(0.7, disc(44, 34, 12, 'white'), disc(290, 112, 20, 'white'), disc(270, 28, 6, 'white')),
    ...body,
  );

export const AboutUsHouseImage = scene(
  'mist',
  disc(250, 44, 20, 'yellow'),
  cloud(232, 40, 0.8) + cloud(40, 26),
  shape('M0 128c80-24 240-24 328 0v16a12 12 0 0 1-12 12H12a12 12 0 0 1-12-12z', 'green'),
  tree(64, 84, 1.1) + tree(92, 92, 0.8) + tree(232, 86),
  at(112, 32, 0.9, shop),
);

export const AboutUsCoreValueImage = scene(
  'cream',
  at(62, 52, 0.87, person('green', 'clay', 'hair')),
  at(162, 52, 0.87, person('orange', 'sand', 'ink')),
  at(104, 34, 1.02, person('blue', 'sand', 'hair')),
);

export const AboutUsFocused = scene('haze', at(104, 18, 1, target));
export const AboutUsIntegrity = scene('mist', at(104, 16, 1.04, shield));

/** One milestone of the company timeline: a full-height card on the connecting line. */
const step = (year: string, background: Paint, illustration: string, title: string, ...text: string[]) =>
  drawing(
    328,
    602,
    stroke('M164 0v602', 'mist', 4),
    box(0, 64, 328, 458, 20, background),
    box(104, 88, 120, 40, 20, 'blue'),
    label(164, 115, 18, year, 'white', 'SemiBold'),
    disc(164, 266, 104, 'white'),
    at(89, 191, 1.25, illustration),
    label(164, 420, 20, title, 'ink', 'SemiBold'),
    ...text.map((row, index) => label(164, 450 + index * 22, 14, row, 'grey', 'Regular')),
  );

export const AboutUsJournyDateFirst = step(
  'Year 1',
  'cream',
  book,
  'A printed directory',
  'Buyers find makers',
  'in one thick book',
);
export const AboutUsJournyDateSecond = step(
  'Year 6',
  'haze',
  screen,
  'The first website',
  'The directory moves online',
  'and is never out of date',
);
export const AboutUsJournyDateThird = step(
  'Year 12',
  'mist',
  shield,
  'Verified sellers',
  'Papers are checked',
  'before a seller gets the seal',
);
export const AboutUsJournyDateForth = step(
  'Year 19',
  'cream',
  globe,
  'Trade without borders',
  'Buyers from abroad',
  'send their first inquiries',
);
export const AboutUsJournyDateFifth = step(
  'Year 25',
  'haze',
  phone,
  'The app',
  'Inquiries, leads and calls',
  'in everybody’s pocket',
);
export const AboutUsJournyDateSix = step(
  'Year 32',
  'mist',
  growth,
  'Millions connected',
  'Buyers and sellers grow',
  'together every day',
);

const arrow = (d: string, paint: Paint) =>
  drawing(34, 34, disc(17, 17, 17, 'white'), disc(17, 17, 15, paint), stroke(d, 'white', 2.5));
const up = 'M10 20l7-7 7 7';
const down = 'M10 14l7 7 7-7';

export const AboutUsUpArrowLight = arrow(up, 'sky');
export const AboutUsDownArrowLight = arrow(down, 'sky');
export const AboutUsUpArrowBlur = arrow(up, 'silver');
export const AboutUsDownArrowBlur = arrow(down, 'silver');

const portrait = (background: Paint, body: string) =>
  drawing(
    112,
    112,
    '<defs><clipPath id="portrait"><circle cx="56" cy="56" r="52"/></clipPath></defs>',
    disc(56, 56, 56, 'white'),
    `<g clip-path="url(#portrait)">${disc(56, 56, 52, background)}${at(8, 18, 0.8, body)}</g>`,
  );

export const AboutUsPortraitFirst = portrait('yellow', person('blue', 'sand', 'silver'));
export const AboutUsPortraitSecond = portrait('mist', person('orange', 'clay', 'hair'));
export const AboutUsPortraitThird = portrait('cream', person('green', 'sand', 'ink'));
