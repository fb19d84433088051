import { SvgXml } from 'react-native-svg';

import { paints } from '@/theme/palettes';
import { type DrawingProps, sized } from './size';

export type Paint = keyof typeof paints;

/** Builds a component from SVG markup. Props or style can override its size. */
export function drawing(width: number, height: number, ...body: string[]) {
  const xml = `<svg viewBox="0 0 ${width} ${height}">${body.join('')}</svg>`;
  return (props: DrawingProps) => <SvgXml xml={xml} style={sized(props, width, height)} />;
}

export const box = (x: number, y: number, width: number, height: number, radius: number, paint: Paint) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${paints[paint]}"/>`;

export const disc = (x: number, y: number, radius: number, paint: Paint) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${paints[paint]}"/>`;

export const shape = (d: string, paint: Paint) => `<path d="${d}" fill="${paints[paint]}"/>`;

export const stroke = (d: string, paint: Paint, weight = 3) =>
  `<path d="${d}" fill="none" stroke="${paints[paint]}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const at = (x: number, y: number, scale: number, ...body: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${body.join('')}</g>`;

export const faint = (opacity: number, ...body: string[]) => `<g opacity="${opacity}">${body.join('')}</g>`;

export const label = (x: number, y: number, size: number, text: string, paint: Paint = 'ink', face = 'Medium') =>
  `<text x="${x}" y="${y}" font-size="${size}" font-family="Poppins-${face}" text-anchor="middle" fill="${paints[paint]}">${text}</text>`;
