/*
 * Draws advertisements as SVG in two formats, a wide strip and a card, from one string that holds
 * a headline and perhaps a company. The headline alone decides the colours and the illustration,
 * with a package as the fallback picture. The darker first colour also serves as the text colour
 * of the button.
 */
import { emblem, wordmark } from './brand';
import { circle, gradient, palette, rect, shadow, svg } from './draw';
import { goodsIn, hashOf, ware } from './goods';
import { drawText, wrap } from './letters';

const backgrounds = [
  ['#1f5276', '#3f86b3'],
  ['#b4451b', '#ee9a3a'],
  ['#1f6b45', '#5cb37d'],
  ['#4b3a86', '#8d77cf'],
  ['#8d2343', '#d9637b'],
];

/**
 * The hash must be a non-negative integer, or the index finds no pair and destructuring it throws.
 */
const backgroundOf = (headline: string) => backgrounds[hashOf(headline) % backgrounds.length];

/** An advertisement as a thin strip, for the top of a list. */
export function strip(words: string) {
  const [headline] = words.split(/ *· */);
  const [from, to] = backgroundOf(headline);
  const background = gradient(from, to, 0);
  // Only the first wrapped line is drawn and the rest of a long headline is dropped. Starting at
  // 164 with a width of 590, it ends by 754, clear of the button at 770.
  return svg(
    970,
    90,
    `<defs>${background.defs}</defs>`,
    rect(0, 0, 970, 90, 0, background.fill),
    circle(66, 45, 74, '#ffffff', 'opacity=".9"'),
    ware(goodsIn(headline) ?? 'package', 22, 4, 82),
    drawText(wrap(headline, 28, 590, 'bold')[0], { x: 164, y: 55, size: 28, fill: palette.white, face: 'bold' }),
    rect(770, 16, 176, 58, 29, palette.white),
    drawText('Explore now', { x: 858, y: 54, size: 25, fill: from, anchor: 'middle' }),
  );
}

/** An advertisement for "headline · company", illustrated with the product that the headline names. */
export function advertisement(words: string) {
  // Without a dot the company is undefined, and the card shows the marketplace's own logo in its
  // place.
  const [headline, company] = words.split(/ *· */);
  const [from, to] = backgroundOf(headline);
  const background = gradient(from, to, 20);
  const rows = wrap(headline, 17.5, 176, 'bold').slice(0, 3);
  // Moves the first baseline up 11 for each row, about half the row spacing of 23, so the block
  // stays centred: one row sits at 82, three at 60, 83 and 106.
  const top = 93 - rows.length * 11;
  return svg(
    342,
    178,
    `<defs>${background.defs}</defs>`,
    rect(0, 0, 342, 178, 0, background.fill),
    circle(266, 92, 86, '#ffffff', 'opacity=".12"') + circle(266, 92, 62, '#ffffff', 'opacity=".85"'),
    shadow(266, 134, 96),
    ware(goodsIn(headline) ?? 'package', 216, 38, 100),
    ...rows.map((row, index) =>
      drawText(row, { x: 20, y: top + index * 23, size: 17.5, fill: palette.white, face: 'bold' }),
    ),
    rect(20, 132, 92, 28, 14, palette.white) +
      drawText('Explore now', { x: 66, y: 150, size: 11, fill: from, anchor: 'middle' }),
    company
      ? drawText(company, { x: 20, y: 28, size: 10.5, fill: '#ffffff', face: 'medium' })
      : rect(14, 12, 90, 24, 12, palette.white) + emblem(20, 15, 18) + wordmark(42, 29, 12.5),
  );
}
