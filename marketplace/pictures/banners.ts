import { emblem, wordmark } from './brand';
import { blend, circle, palette, rect, shadow, svg } from './draw';
import { goodsIn, numberOf, ware } from './goods';
import { wrap, write } from './letters';

const grounds = [
  ['#1f5276', '#3f86b3'],
  ['#b4451b', '#ee9a3a'],
  ['#1f6b45', '#5cb37d'],
  ['#4b3a86', '#8d77cf'],
  ['#8d2343', '#d9637b'],
];

const groundOf = (headline: string) => grounds[numberOf(headline) % grounds.length];

/** The same as a strip, for the top of a list. */
export function strip(words: string) {
  const [headline] = words.split(/ *· */);
  const [from, to] = groundOf(headline);
  const ground = blend(from, to, 0);
  return svg(
    970,
    90,
    `<defs>${ground.defs}</defs>`,
    rect(0, 0, 970, 90, 0, ground.fill),
    circle(66, 45, 74, '#ffffff', 'opacity=".9"'),
    ware(goodsIn(headline) ?? 'package', 22, 4, 82),
    write(wrap(headline, 28, 590, 'bold')[0], { x: 164, y: 55, size: 28, fill: palette.white, face: 'bold' }),
    rect(770, 16, 176, 58, 29, palette.white),
    write('Explore now', { x: 858, y: 54, size: 25, fill: from, anchor: 'middle' }),
  );
}

/** An advertisement: a headline with what it speaks of, and after a "·" the company that pays for it. */
export function advertisement(words: string) {
  const [headline, company] = words.split(/ *· */);
  const [from, to] = groundOf(headline);
  const ground = blend(from, to, 20);
  const rows = wrap(headline, 17.5, 176, 'bold').slice(0, 3);
  const top = 93 - rows.length * 11;
  return svg(
    342,
    178,
    `<defs>${ground.defs}</defs>`,
    rect(0, 0, 342, 178, 0, ground.fill),
    circle(266, 92, 86, '#ffffff', 'opacity=".12"') + circle(266, 92, 62, '#ffffff', 'opacity=".85"'),
    shadow(266, 134, 96),
    ware(goodsIn(headline) ?? 'package', 216, 38, 100),
    ...rows.map((row, index) =>
      write(row, { x: 20, y: top + index * 23, size: 17.5, fill: palette.white, face: 'bold' }),
    ),
    rect(20, 132, 92, 28, 14, palette.white) +
      write('Explore now', { x: 66, y: 150, size: 11, fill: from, anchor: 'middle' }),
    company
      ? write(company, { x: 20, y: 28, size: 10.5, fill: '#ffffff', face: 'medium' })
      : rect(14, 12, 90, 24, 12, palette.white) + emblem(20, 15, 18) + wordmark(42, 29, 12.5),
  );
}
