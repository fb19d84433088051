/*
 * Draws the app's titled tiles, banners, backgrounds and placeholders as SVG strings, keyed by
 * image file name. Small layout functions do the work: where one needs a gradient, it puts the
 * definition first and then lists the shapes from back to front, since later SVG elements cover
 * earlier ones. The exported map holds functions and not strings, so nothing is drawn until an
 * entry is called. Its keys have to match the lower-case file names that the app asks for, odd
 * spellings included.
 */
import { badge } from './badges';
import { circle, gradient, icon, palette, rect, shadow, svg } from './draw';
import { ware } from './goods';
import { drawText, type Face, wrap } from './letters';

interface Paragraph {
  x: number;
  y: number;
  size: number;
  width: number;
  fill?: string;
  face?: Face;
  anchor?: 'start' | 'middle';
}

/**
 * A gradient's start and end colours, in that order.
 */
type Pair = readonly [string, string];
const blue: Pair = ['#e6f1f9', '#c5dcec'];
const orange: Pair = ['#fff2e2', '#fbd6ae'];
const green: Pair = ['#e7f6ea', '#bfe5c8'];
const red: Pair = ['#fdeceb', '#f6c6c3'];
const violet: Pair = ['#f1ebfa', '#d6c6ef'];

/** Wrapped text. */
function paragraph(words: string, { x, y, size, width, fill = palette.slate, face = 'semibold', anchor }: Paragraph) {
  // Lines are 1.3 sizes apart and y belongs to the first: with y 68 and size 10.5 the second line
  // sits at 81.65.
  return wrap(words, size, width, face)
    .map((line, index) => drawText(line, { x, y: y + index * size * 1.3, size, fill, face, anchor }))
    .join('');
}

/** A tile of the services sheet: an illustration and a title. */
function tile(title: string, what: string, [from, to]: Pair, width = 100, height = 96) {
  const { fill, defs } = gradient(from, to, 60);
  // Above 120 wide the picture goes to the right of the title, otherwise above it. A tile of 152
  // by 86 puts a picture of 52 at x 92 and y 21; one that is 100 wide puts a picture of 44 at x
  // 28.
  const wide = width > 120;
  const size = wide ? 52 : 44;
  return svg(
    width,
    height,
    `<defs>${defs}</defs>`,
    rect(0, 0, width, height, 12, fill),
    circle(width - 8, 4, 30, '#ffffff', 'opacity=".35"'),
    ware(what, wide ? width - size - 8 : (width - size) / 2, wide ? (height - size) / 2 + 4 : 9, size),
    wide
      ? paragraph(title, { x: 10, y: 36, size: 11.5, width: 80 })
      : paragraph(title, { x: width / 2, y: 68, size: 10.5, width: width - 12, anchor: 'middle' }),
  );
}

/** An in-app banner: title and text on the left, an illustration on the right. */
function banner(title: string, text: string, what: string, [from, to]: Pair, width = 328, height = 124) {
  const { fill, defs } = gradient(from, to, 20);
  // The picture, the circle behind it and the title scale with height, so a taller banner of the
  // same width leaves less room for words. At 328 by 124 the picture is 89.28 and title lines may
  // be 188.72 wide. The text starts at 0.58 of the height however many lines the title takes.
  const size = height * 0.72;
  return svg(
    width,
    height,
    `<defs>${defs}</defs>`,
    rect(0, 0, width, height, 12, fill),
    circle(width - size * 0.66, height / 2, height * 0.52, '#ffffff', 'opacity=".45"'),
    shadow(width - size * 0.66, height * 0.88, size),
    ware(what, width - size * 1.16, height * 0.13, size),
    paragraph(title, { x: 18, y: height * 0.36, size: height * 0.135, width: width - size - 50, face: 'bold' }),
    paragraph(text, { x: 18, y: height * 0.58, size: 11, width: width - size - 60, fill: '#4f5f6d', face: 'medium' }),
  );
}

const requirementTitle = 'Tell us what you need';

/** Background of the home page's requirement widget. The app overlays the input and button. */
function requirement(extra = '') {
  // The extra markup uses the same 328 by 102 coordinates and is painted last, so it lies over the
  // circles and both lines of text.
  const { fill, defs } = gradient('#2f6f9a', '#1c4a6b', 20);
  return svg(
    328,
    102,
    `<defs>${defs}</defs>`,
    rect(0, 0, 328, 102, 12, fill),
    circle(286, 50, 62, '#ffffff', 'opacity=".1"') + circle(286, 50, 42, '#ffffff', 'opacity=".12"'),
    drawText(requirementTitle, { x: 18, y: 34, size: 17, fill: palette.white, face: 'bold' }),
    drawText('and get quotes from verified suppliers', { x: 18, y: 54, size: 10.5, fill: '#dbe9f3', face: 'medium' }),
    extra,
  );
}

function requirementStrip() {
  // The button is part of the picture. Its label is centred at 304, the middle of the rectangle
  // from 262 to 346, so the two have to move together.
  const { fill, defs } = gradient('#fff0d6', '#ffd58a', 10);
  return svg(
    360,
    70,
    `<defs>${defs}</defs>`,
    rect(0, 0, 360, 70, 0, fill),
    ware('memo', 14, 10, 50),
    drawText('Didn’t find what you need?', { x: 76, y: 31, size: 13, fill: palette.slate }),
    drawText('Post your buy requirement', { x: 76, y: 49, size: 10.5, fill: '#6b5a3c', face: 'medium' }),
    rect(262, 20, 84, 30, 8, palette.orange) +
      drawText('Post Now', { x: 304, y: 39, size: 11, fill: palette.white, anchor: 'middle' }),
  );
}

/** No text, because it is also shown very small. */
const placeholder = (width: number, height: number, name: string) => {
  // The icon takes half the height and is centred: 328 by 210 gives a size of 105 at x 111.5 and y
  // 52.5.
  const size = height / 2;
  const place = { x: (width - size) / 2, y: (height - size) / 2, size };
  return svg(width, height, rect(0, 0, width, height, 0, '#eef1f5'), icon(name, '#a9b6c3', place, { weight: 1.3 }));
};

/**
 * The dashed stroke is centred on the rectangle's edge, so the inset of 2 keeps its outer half
 * inside the 100 by 100 picture.
 */
const emptyTile = (name: string, words: string) =>
  svg(
    100,
    100,
    rect(2, 2, 96, 96, 14, '#f4f8fb', 'stroke="#9dbbd0" stroke-width="2" stroke-dasharray="6 5"'),
    icon(name, palette.sky, { x: 32, y: 20, size: 36 }, { weight: 1.7 }),
    drawText(words, { x: 50, y: 77, size: 11.5, fill: palette.blue, anchor: 'middle' }),
  );

/** A soft background for text that the app overlays. */
const background = (width: number, height: number, [from, to]: Pair, angle = 90, more = '') => {
  const { fill, defs } = gradient(from, to, angle);
  return svg(width, height, `<defs>${defs}</defs>`, rect(0, 0, width, height, 0, fill), more);
};

const summer = () =>
  background(
    360,
    330,
    ['#fff3d1', '#ffe0c2'],
    90,
    circle(180, 20, 60, '#ffd45c', 'opacity=".35"') +
      circle(180, 20, 100, '#ffd45c', 'opacity=".2"') +
      circle(20, 300, 80, '#ffffff', 'opacity=".35"') +
      circle(350, 240, 60, '#ffffff', 'opacity=".3"'),
  );

function festive() {
  // The index modulo 3 spreads the stars over three heights and three speeds, so they don't all
  // twinkle together: index 4 gets cy 24 and a period of 2.1 s.
  const stars = [14, 76, 92, 236, 250, 314].map(
    (x, index) =>
      `<circle cx="${x}" cy="${10 + (index % 3) * 14}" r="1.8" fill="#ffe08a"><animate attributeName="opacity" values="1;.2;1" dur="${1.6 + (index % 3) * 0.5}s" repeatCount="indefinite"/></circle>`,
  );
  const line = { x: 164, face: 'medium', anchor: 'middle' } as const;
  return background(
    328,
    52,
    ['#7a1f4b', '#c2473d'],
    12,
    stars.join('') +
      ware('diya-lamp', 22, 6, 40) +
      ware('diya-lamp', 266, 6, 40) +
      drawText('Festive offers', { ...line, y: 25, size: 15, fill: '#ffe9b0', face: 'bold' }) +
      drawText('Stock up from verified suppliers', { ...line, y: 40, size: 8.5, fill: '#fff' }),
  );
}

export const panels: Record<string, () => string> = {
  gifpbrnew: () => tile('Post Buy Requirement', 'memo', orange, 152, 86),
  gifsellonnew: () => tile('Sell on Orvanta', 'convenience-store', blue, 152, 86),
  gifbuyleadimage: () => tile('Buy Trade Leads', 'money-bag', green, 100, 94),
  gifsuscriptionplan: () => tile('Subscription Plans', 'crown', orange, 100, 94),
  gifgooglebusinesslisting: () => tile('Google Business Listing', 'round-pushpin', red, 100, 94),
  kredoraimage: () => tile('Kredora Loan', 'bank', violet),
  gifovpayimage: () => tile('OV Pay', 'credit-card', blue),
  ledgora: () => tile('Ledgora', 'ledger', green),
  getdomainimage: () => tile('Get Domain', 'globe-with-meridians', blue),
  tradeshowimage: () => tile('Trade Shows', 'circus-tent', red),
  finddistributorimage: () => tile('Find Distributors', 'handshake', orange),

  keywordsbanar: () =>
    banner('Manage Keywords', 'Choose the words that bring you inquiries', 'magnifying-glass-tilted-left', blue),
  moqsbanar: () => banner('Manage MOQs', 'Set the smallest order you accept', 'package', orange),
  locationbanar: () => banner('Manage Locations', 'Pick the places you want to sell to', 'world-map', green),

  listingpbrimage: requirementStrip,
  widgetimage: () => requirement(),
  learningpbr: () =>
    requirement(
      ware('package', 238, 14, 76) +
        `<g transform="translate(18 62)">${badge('Get Best Price', 112, 30, ['#f0564b', '#c9231b'], 'send')}</g>`,
    ),
  learningaddproduct: () => banner('Add your product', 'Free, and seen by buyers at once', 'package', orange, 340, 104),

  defaultproductimage: () => placeholder(328, 210, 'package'),
  suplierimage: () => placeholder(328, 140, 'store'),
  addcompanylogo: () => emptyTile('building', 'Add logo'),
  camerlogo: () => emptyTile('camera', 'Add logo'),

  // The home screens stretch it.
  headergreadient: () =>
    background(360, 416, ['#cfe3f1', '#f7fafe']).replace('<svg', '<svg preserveAspectRatio="none"'),
  sellerbannerbg: () =>
    background(
      328,
      130,
      ['#d8e9f5', '#a9cbe2'],
      20,
      circle(290, 20, 70, '#fff', 'opacity=".25"') + ware('crown', 236, 22, 76),
    ),
  backgroundcolorimage: summer,
  newgif: festive,
  // The wavy lower edge runs from y 92 on the right to 138 on the left; the area beneath it stays
  // transparent.
  popup_yellow_design: () =>
    svg(
      320,
      170,
      '<path d="M0 10a10 10 0 0 1 10 -10h300a10 10 0 0 1 10 10v82c-60 52 -130 66 -190 52s-90 -22 -130 -6z" fill="#ffc20e"/>',
      circle(280, 30, 44, '#ffffff', 'opacity=".2"') + circle(36, 108, 26, '#ffffff', 'opacity=".2"'),
    ),
  // The notch is a half circle of radius 46 around x 164, the middle of the width. It leaves 10 of
  // the 56 units of height below it.
  halfcrausel: () =>
    svg(
      328,
      56,
      '<path d="M0 56v-40a16 16 0 0 1 16 -16h102a46 46 0 0 0 92 0h102a16 16 0 0 1 16 16v40z" fill="#ffffff"/>',
    ),
};
