/*
 * Holds small icons, dots, lines and a few product photos as functions, keyed by image file name.
 * The shared helpers give either a whole picture, as dot and quote do, or a fragment that the
 * caller has to wrap, as chatCall does.
 */
import { circle, icon, palette, rect, svg } from './draw';
import { photo, ware } from './goods';

/** A speech bubble with a receiver in it. */
const chatCall = (colour: string) =>
  icon('message-circle', colour, { size: 24 }) + icon('phone', colour, { x: 7.4, y: 7.2, size: 9.4 }, { filled: true });

const dot = (colour: string) => svg(12, 12, circle(6, 6, 6, colour));
/**
 * One glyph serves both ends of a quotation: half a turn around the centre, 12 12, makes the
 * opposite mark.
 */
const quote = (rotation: number) =>
  svg(
    24,
    24,
    `<g transform="rotate(${rotation} 12 12)">${icon('quote', palette.yellow, { size: 24 }, { filled: true })}</g>`,
  );

/** Images that fit no other group. */
export const small: Record<string, () => string> = {
  whatsaapn: () => svg(24, 24, chatCall(palette.white)),
  logowhitewhatsaap: () => svg(24, 24, chatCall(palette.white)),
  newwhatsaapicon: () => svg(24, 24, chatCall('#1faa53')),
  // The bubble is drawn in a box of 24; scaled by 1.167 it becomes 28, which leaves a margin of 10
  // all round in 48.
  replywhatsapimg: () =>
    svg(
      48,
      48,
      rect(0, 0, 48, 48, 10, '#1faa53'),
      `<g transform="translate(10 10) scale(1.167)">${chatCall('#fff')}</g>`,
    ),

  oval: () => dot('#cbd5e1'),
  greyoval: () => dot('#cbd5e1'),
  greenoval: () => dot(palette.green),
  // The stroke reaches 1.2 beyond the radius, so 4.8 just fits the 12 by 12 box.
  progressoval: () => svg(12, 12, circle(6, 6, 4.8, '#ffffff', 'stroke="#b5c2cb" stroke-width="2.4"')),
  catalogline: () => svg(328, 2, rect(0, 0, 328, 2, 1, '#cbd5e1')),
  blackrectanglearrow: () =>
    svg(
      24,
      24,
      `<path d="M6 9h12l-6 7z" fill="${palette.slate}" stroke="${palette.slate}" stroke-linejoin="round" stroke-width="2"/>`,
    ),
  curverightimage: () => quote(180),
  curveleftimage: () => quote(0),
  // The wheel with its stroke spans 16.1 to 27.9 and so stays in the white band between 15 and 29.
  indianewimage: () =>
    svg(
      44,
      44,
      circle(22, 22, 22, '#ffffff') +
        '<path d="M4.7 15a19 19 0 0 1 34.6 0z" fill="#ff9933"/><path d="M4.7 29a19 19 0 0 0 34.6 0z" fill="#138808"/>' +
        circle(22, 22, 5, 'none', 'stroke="#1a3b8f" stroke-width="1.8"') +
        circle(22, 22, 1.4, '#1a3b8f'),
    ),

  getloanimage: () => svg(32, 32, ware('money-bag', 0, 0, 32)),
  rewardscoin: () => svg(32, 32, ware('coin', 0, 0, 32)),
  downloadcartimage: () => svg(76, 68, ware('shopping-cart', 6, 2, 64)),
  sellnewimage: () => svg(76, 68, ware('convenience-store', 6, 2, 64)),

  bitmap: () => photo('Office Chair'),
  dummyphoto: () => photo('Corrugated Box'),
  interiorimage: () => photo('Sofa'),
  msglistimage: () => photo('Steel Pipe'),
  ricelistcard: () => photo('Basmati Rice'),
};
