/*
 * Turns a company name into a square base64 PNG without a graphics library. Glyph outlines become
 * straight segments, a scanline pass turns those into a coverage share for each pixel, and the
 * shares blend white letters into an ink background. The pixels are then compressed and packed
 * into PNG chunks. The result stays in a module-level map, so a repeated name isn't drawn again.
 */
import { deflateSync } from 'node:zlib';

import { hashOf } from './goods';
import { glyphPath } from './letters';

const side = 96;
const inks = ['#265c81', '#c2562d', '#24793f', '#6a4aa6', '#a62c4f', '#2d3840', '#0f7c86', '#b07a12'];

type Segment = [x1: number, y1: number, x2: number, y2: number];

/** The letters' outlines as line segments, in pixels. */
function outline(letters: string): Segment[] {
  const pieces: Segment[] = [];
  const size = 46;
  const glyphs = [...letters].map(letter => glyphPath(letter));
  // Half the total width is taken off the centre: two letters with advances of 0.6 start at 48 -
  // 1.2 * 46 / 2 = 20.4.
  let left = side / 2 - (glyphs.reduce((sum, { advance }) => sum + advance, 0) * size) / 2;
  for (const { path, advance } of glyphs) {
    const place = (x: number, y: number) => [left + x * size, 65 + y * size] as const;
    let [x, y, startX, startY] = [0, 0, 0, 0];
    const lineTo = (toX: number, toY: number) => {
      pieces.push([x, y, toX, toY]);
      [x, y] = [toX, toY];
    };
    for (const [, command, numbers] of path.matchAll(/([MLQZ])([^MLQZ]*)/g)) {
      const values = numbers.trim().split(' ').map(Number);
      if (command === 'M') [x, y, startX, startY] = [...place(values[0], values[1]), ...place(values[0], values[1])];
      if (command === 'L') lineTo(...place(values[0], values[1]));
      if (command === 'Z') lineTo(startX, startY);
      if (command === 'Q') {
        // The start must be saved first, because lineTo moves x and y while the curve is cut into
        // four chords.
        const [fromX, fromY] = [x, y];
        const [bendX, bendY] = place(values[0], values[1]);
        const [endX, endY] = place(values[2], values[3]);
        for (const part of [0.25, 0.5, 0.75, 1]) {
          const [a, b, c] = [(1 - part) ** 2, 2 * part * (1 - part), part ** 2];
          lineTo(a * fromX + b * bendX + c * endX, a * fromY + b * bendY + c * endY);
        }
      }
    }
    left += advance * size;
  }
  return pieces;
}

function crcOf(bytes: Uint8Array) {
  let crc = -1;
  for (const byte of bytes) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit++) crc = crc & 1 ? (crc >>> 1) ^ 0xedb88320 : crc >>> 1;
  }
  // The shift makes the result unsigned; writeUInt32BE would throw on a negative number.
  return ~crc >>> 0;
}

/**
 * The length counts the data alone, while the checksum also covers the type.
 */
function chunk(type: string, data: Uint8Array) {
  const body = Buffer.concat([Buffer.from(type), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length);
  frame.writeUInt32BE(crcOf(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}

const cache = new Map<string, string>();

/** A logo with the company's initials, as a base64 PNG: the format in which profiles store images. */
export function companyLogo(company: string) {
  let text = cache.get(company);
  if (text) return text;
  const initials = company
    .split(' ')
    .filter(Boolean)
    .slice(0, 2)
    .map(word => word[0].toUpperCase())
    .join('');
  const pieces = outline(initials);
  const ink = [1, 3, 5].map(at => parseInt(inks[hashOf(company) % inks.length].slice(at, at + 2), 16));

  // A scanline fill by the non-zero winding rule, with 3 × 3 samples per pixel.
  const steps = 3;
  const covered = new Float32Array(side * side);
  for (let line = 0; line < side * steps; line++) {
    const y = (line + 0.5) / steps;
    // The half-open test counts an outline that passes through a corner once, and it drops
    // horizontal segments, so y2 - y1 is never zero below.
    const crossings = pieces
      .filter(([, y1, , y2]) => y1 <= y !== y2 <= y)
      .map(([x1, y1, x2, y2]) => ({ x: x1 + ((y - y1) / (y2 - y1)) * (x2 - x1), turn: y2 > y1 ? 1 : -1 }))
      .sort((one, other) => one.x - other.x);
    let turns = 0;
    crossings.forEach(({ x, turn }, index) => {
      turns += turn;
      const end = crossings[index + 1]?.x ?? x;
      // Takes the samples whose centres lie from x up to end: 10 to 11 gives steps 30, 31 and 32,
      // all in pixel 10. The last crossing has end equal to x and fills nothing.
      for (let step = Math.ceil(x * steps - 0.5); turns && step < end * steps - 0.5; step++) {
        covered[Math.floor(line / steps) * side + Math.floor(step / steps)] += 1 / steps ** 2;
      }
    });
  }

  const pixels = Buffer.alloc(side * (side * 3 + 1));
  covered.forEach((share, index) => {
    // Each row starts with a filter byte left at 0, hence the 1 in the row length and in the
    // offset.
    const at = Math.floor(index / side) * (side * 3 + 1) + 1 + (index % side) * 3;
    ink.forEach((value, channel) => (pixels[at + channel] = Math.round(value + (255 - value) * share)));
  });
  // Width and height fit in their last byte only while side is below 256.
  const header = Buffer.from([0, 0, 0, side, 0, 0, 0, side, 8, 2, 0, 0, 0]);
  text = Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(pixels)),
    chunk('IEND', Buffer.alloc(0)),
  ]).toString('base64');
  cache.set(company, text);
  return text;
}
