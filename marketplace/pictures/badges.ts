/*
 * Draws the app's small labels as SVG, each from one row of a table that gives its words, size,
 * colours and optional icon. The badge function works out the largest text that fits beside the
 * icon and centres the two as a group. The exported record maps each name to a function, so
 * nothing is drawn until a caller asks for it.
 */
import { gradient, icon, palette, rect, svg } from './draw';
import { drawText, widthOf } from './letters';

const golds = ['#f5b93c', '#d98a14'] as const;
const blues = ['#4084ad', '#265c81'] as const;
const greens = ['#2fb344', '#16812b'] as const;
const reds = ['#f0564b', '#c9231b'] as const;
const purples = ['#8b6bd0', '#5a3ea6'] as const;
const darks = ['#4a5865', '#2d3840'] as const;

/**
 * The order matches the parameters of badge, which receives a row by spreading it.
 */
type Row = [words: string, width: number, height: number, colours: readonly [string, string], icon?: string];

// Sizes match those at which the app displays the badges.
const rows: Record<string, Row> = {
  sellertusted: ['Trusted', 50, 18, greens, 'badge-check'],
  greentrusted: ['Trusted', 42, 16, greens],
  premiumsellerimage: ['Premium', 52, 18, golds, 'crown'],
  supersellerimage: ['Super Seller', 58, 18, blues],
  superpremiumimage: ['Super Premium', 64, 18, purples],
  superpravellaimage: ['Super Pravella', 73, 18, darks, 'gem'],
  industryleaders: ['Industry Leader', 74, 24, reds],
  industrialleader: ['Industry Leader', 65, 18, reds],
  categoryleader: ['Category Leader', 68, 18, blues],
  sponsoredlisting: ['Sponsored', 74, 18, darks, 'megaphone'],
  newindustryleader: ['Industry\nLeader', 57, 25, reds],
  newcategoryimage: ['Category\nLeader', 57, 25, blues],
  newsponesarimage: ['Sponsored', 57, 25, darks],
  devicemobileimage: ['Website', 54, 18, blues, 'smartphone'],
  bestselling: ['Best Selling', 84, 22, reds, 'flame'],
  recomndaedlogo: ['Recommended', 92, 22, greens, 'thumbs-up'],
  gstverifyimg: ['GST Verified', 78, 22, greens, 'shield-check'],
  newexplorebuyernew: ['Explore as Buyer', 150, 25, golds, 'shopping-cart'],
  switchasseller: ['Switch to Seller', 150, 25, blues, 'store'],
  sellernewdashboard: ['Seller Dashboard', 150, 25, blues, 'layout-dashboard'],
  pbrnewdesign: ['Get Best Price', 132, 36, reds, 'send'],
};

/** White text on a coloured label, scaled to fit. */
export function badge(words: string, width: number, height: number, colours: readonly [string, string], mark?: string) {
  const { fill, defs } = gradient(...colours, 60);
  const lines = words.split('\n');
  const markSize = mark ? height * 0.52 : 0;
  const gap = mark ? height * 0.14 : 0;
  // Leaves 22% of the height free at either side. For a 50 × 18 label with an icon that is 50 -
  // 7.92 - 9.36 - 2.52 = 30.2 for the text.
  const room = width - height * 0.44 - markSize - gap;
  // Measured at size 1, so that dividing the room by it gives the largest size that fits.
  const widest = Math.max(...lines.map(line => widthOf(line, 1)));
  // The height sets the upper limit and long words shrink below it. Two lines on a 25 high label
  // get at most 12 / 1.41, about 8.5.
  const size = Math.min((height * 0.48) / lines.length ** 0.5, room / widest);
  const start = (width - widest * size - markSize - gap) / 2;
  const middle = start + markSize + gap + (widest * size) / 2;
  // The baseline of the first line. One line sits 0.36 of its size below the middle; two sit at
  // -0.18 and 0.90, which average 0.36 again, so the block stays centred.
  const first = height / 2 + size * (0.36 - (lines.length - 1) * 0.54);
  return svg(
    width,
    height,
    `<defs>${defs}</defs>`,
    rect(0, 0, width, height, height > 24 ? 8 : 4, fill),
    mark ? icon(mark, palette.white, { x: start, y: (height - markSize) / 2, size: markSize }, { weight: 2.4 }) : '',
    ...lines.map((line, index) =>
      drawText(line, { x: middle, y: first + index * size * 1.08, size, fill: palette.white, anchor: 'middle' }),
    ),
  );
}

export const badges: Record<string, () => string> = Object.fromEntries(
  Object.entries(rows).map(([file, row]) => [file, () => badge(...row)]),
);
