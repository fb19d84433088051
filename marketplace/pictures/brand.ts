/*
 * Draws the marketplace's own logo and the home page's footer picture. The emblem and the wordmark
 * are fragments that the larger pictures, and the banners too, place at a position and size of
 * their choice. The exported record maps picture names to functions that draw on demand.
 */
import { circle, gradient, palette, rect, svg } from './draw';
import { ware } from './goods';
import { drawText, widthOf } from './letters';

const red = '#e21b22';
const amber = '#ffb508';

/**
 * Drawn in a 48 × 48 box and turned about its centre, 24 24, so a rotation of 180 gives the
 * matching second arrow. The emblem scales by size / 48 for the same reason.
 */
const arrow = (colour: string, rotation: number) =>
  `<g transform="rotate(${rotation} 24 24)"><path d="M9.1 22.7a15 15 0 0 1 26.4 -8.3" fill="none" stroke="${colour}" stroke-width="7" stroke-linecap="round"/><path d="M40.4 10.3l1.5 11.8l-11.3 -3.6z" fill="${colour}" stroke="${colour}" stroke-width="2.5" stroke-linejoin="round"/></g>`;

/** Two arrows that meet: supply and demand. */
export const emblem = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 48})">${arrow(red, 0)}${arrow(amber, 180)}</g>`;

/** The name in the two brand colours. */
export function wordmark(x: number, y: number, size: number) {
  // Measuring and drawing must use the same face, or the second part would overlap the first or
  // leave a gap.
  const face = 'bold';
  return (
    drawText('Orv', { x, y, size, fill: red, face }) +
    drawText('anta', { x: x + widthOf('Orv', size, face), y, size, fill: amber, face })
  );
}

/** A square logo, with the emblem above the name. */
const tallLogo = () => {
  // Measures the name as one word to centre it, so the text, size and face must agree with what
  // wordmark draws.
  const width = widthOf('Orvanta', 38, 'bold');
  return svg(180, 180, emblem(54, 26, 72), wordmark((180 - width) / 2, 146, 38));
};

/** The home page's footer. The app overlays the "Sell … in Bulk" ticker on its lower right. */
function closing() {
  const sky = gradient('#f7fafe', '#d6e7f3', 90);
  const background = gradient('#b9d4e6', '#e9f2f8', 90);
  // Name, x, y and size. Each y plus size comes to between 200 and 210, which stands the pictures
  // on the edge of the ground.
  const houses: [string, number, number, number][] = [
    ['office-building', 18, 108, 92],
    ['convenience-store', 112, 128, 78],
    ['factory', 196, 106, 96],
    ['delivery-truck', 276, 148, 62],
  ];
  // Later parts cover earlier ones, so the sky comes first, then the sun, the ground and the
  // buildings.
  return svg(
    360,
    369,
    `<defs>${sky.defs}${background.defs}</defs>`,
    rect(0, 0, 360, 369, 0, sky.fill),
    circle(292, 58, 26, amber, 'opacity=".85"') + circle(292, 58, 38, amber, 'opacity=".18"'),
    `<path d="M0 200c80 -26 220 -22 360 6v163h-360z" fill="${background.fill}"/>`,
    houses.map(([name, x, y, size]) => ware(name, x, y, size)).join(''),
    emblem(24, 34, 32),
    wordmark(66, 60, 27),
    drawText('The market of India’s businesses', { x: 24, y: 88, size: 11.5, fill: palette.blue, face: 'medium' }),
    drawText('Orvanta is where you', { x: 36, y: 276, size: 18, fill: palette.slate }),
  );
}

export const brand: Record<string, () => string> = {
  ovlogonewupdated: tallLogo,
  onbordingovlogo: tallLogo,
  newovvenzoimage: closing,
};
