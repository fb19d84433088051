/*
 * Supplies the SVG building blocks that the other picture modules join into whole images. Each
 * helper returns markup as a string, and svg wraps the pieces in a root element whose view box
 * equals its pixel size. A gradient comes in two parts: its defs must go into the same image as
 * the shape that uses its fill.
 */
import { emojiIcon, lineIcon } from './icons';

export const palette = {
  slate: '#2d3840',
  grey: '#8195a5',
  mist: '#eef0f3',
  white: '#ffffff',
  orange: '#e1771a',
  yellow: '#ffc20e',
  blue: '#265c81',
  sky: '#4084ad',
  green: '#24a934',
  red: '#e21b22',
};
export type Colour = keyof typeof palette;

export const svg = (width: number, height: number, ...body: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body.join('')}</svg>`;

interface Box {
  x?: number;
  y?: number;
  size: number;
}

/**
 * Anything in more lands inside the transform after the scale, so a rotation there uses the units
 * of the body's own view box. The unary plus drops trailing zeros: 18 / 24 becomes 0.75, not
 * 0.7500.
 */
const placed = (body: string, viewBox: number, { x = 0, y = 0, size }: Box, more = '') =>
  `<g transform="translate(${x} ${y}) scale(${+(size / viewBox).toFixed(4)})${more}">${body}</g>`;

/** A line icon; `weight` is the stroke width in a 24 × 24 view box. */
export function icon(name: string, colour: string, box: Box, { weight = 2, filled = false } = {}) {
  // Works by plain text replacement, so weight affects only strokes written exactly as
  // stroke-width="2".
  const body = lineIcon(name)
    .replaceAll('currentColor', colour)
    .replaceAll('stroke-width="2"', `stroke-width="${weight}"`);
  return placed(filled ? body.replaceAll('fill="none"', `fill="${colour}"`) : body, 24, box);
}

/** A full-colour emoji illustration. */
export const emoji = (name: string, box: Box, rotation = 0) =>
  placed(emojiIcon(name), 32, box, rotation ? ` rotate(${rotation} 16 16)` : '');

/** A linear gradient; `angle` 0 runs to the right, 90 downward. */
export function gradient(from: string, to: string, angle = 90) {
  // The id is made of the angle and colours, so different gradients can share an image, and equal
  // ids stand for equal definitions.
  const id = `blend${angle}${from}${to}`.replaceAll('#', '-');
  // The end point as a fraction of the filled shape: 60 degrees gives 0.500 and 0.866.
  const [x, y] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)].map(part => part.toFixed(3));
  const stops = `<stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/>`;
  return {
    fill: `url(#${id})`,
    defs: `<linearGradient id="${id}" x1="0" y1="0" x2="${x}" y2="${y}">${stops}</linearGradient>`,
  };
}

export const rect = (x: number, y: number, width: number, height: number, radius: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`;

export const circle = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;

/** A soft shadow on the floor. */
export const shadow = (x: number, y: number, width: number, strength = 0.16) =>
  [1, 0.74, 0.48]
    .map(part => {
      const [rx, ry] = [(width / 2) * part, (width / 14) * part];
      // Three nested ellipses each take a third of the strength, so the shadow is darkest where
      // all overlap and fades outward.
      return `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="#22303c" opacity="${strength / 3}"/>`;
    })
    .join('');
