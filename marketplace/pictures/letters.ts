/*
 * Converts text to SVG paths by reading glyph outlines straight from the font files. A font is
 * opened on first use and kept per face, and each font caches the glyphs it has converted. Within
 * openFont a character goes through glyphOf to a glyph number, contours to points and curve to
 * path data. Glyphs stay in the font's own units, and drawText, widthOf and glyphPath scale them.
 */
import { readFileSync } from 'node:fs';

// An SVG image can't use the page's fonts, so text is converted to outlines.
const fontFile = (face: string) => require.resolve(`@expo-google-fonts/poppins/${face}/Poppins_${face}.ttf`);

interface Glyph {
  path: string;
  advance: number;
}

/** A minimal TrueType reader. The byte offsets and flag bits are those of the format's tables. */
function openFont(file: string) {
  const bytes = readFileSync(file);
  const u16 = (at: number) => bytes.readUInt16BE(at);
  const i16 = (at: number) => bytes.readInt16BE(at);
  const tables: Record<string, number> = {};
  for (let at = 12; at < 12 + u16(4) * 16; at += 16) {
    tables[bytes.toString('latin1', at, at + 4)] = bytes.readUInt32BE(at + 8);
  }
  const { head, hhea, hmtx, loca, glyf, cmap } = tables;
  const wideOffsets = u16(head + 50) === 1;
  // The short form stores offsets halved, so a stored 50 means byte 100.
  const offset = (glyph: number) => (wideOffsets ? bytes.readUInt32BE(loca + glyph * 4) : u16(loca + glyph * 2) * 2);

  // Characters are mapped to glyphs by the format 4 subtable.
  let map = cmap;
  for (let at = cmap + 4; at < cmap + 4 + u16(cmap + 2) * 8; at += 8) {
    const start = cmap + bytes.readUInt32BE(at + 4);
    if (u16(start) === 4) map = start;
  }

  function glyphOf(code: number) {
    const size = u16(map + 6);
    // The end codes, start codes, deltas and range offsets are parallel arrays of this many bytes,
    // with 2 spare bytes after the first. That gives the strides below.
    for (let at = map + 14; at < map + 14 + size; at += 2) {
      if (u16(at) < code) continue;
      const start = u16(at + size + 2);
      const range = at + size * 3 + 2;
      // Segments are sorted by end code, so a start beyond the code means it lies in a gap. Glyph
      // 0 stands for a missing character.
      if (start > code) return 0;
      if (!u16(range)) return (code + i16(at + size * 2 + 2)) & 0xffff;
      return u16(range + u16(range) + (code - start) * 2);
    }
    return 0;
  }

  type Point = { x: number; y: number; on: boolean };

  function contours(glyph: number): Point[][] {
    const start = glyf + offset(glyph);
    // Equal offsets mean a glyph without an outline, such as a space. Reading on would decode the
    // next glyph's data.
    if (offset(glyph + 1) === offset(glyph)) return [];
    const count = i16(start);
    return count < 0 ? parts(start + 10) : outline(start + 10, count);
  }

  /** Composite glyphs, such as accented letters. */
  function parts(at: number): Point[][] {
    const flags = u16(at);
    const wide = flags & 1;
    const [dx, dy] = wide ? [i16(at + 4), i16(at + 6)] : [bytes.readInt8(at + 4), bytes.readInt8(at + 5)];
    const part = contours(u16(at + 2)).map(points => points.map(({ x, y, on }) => ({ x: x + dx, y: y + dy, on })));
    // Steps over the offsets and any scale values to reach the next component.
    const next = at + (wide ? 8 : 6) + (flags & 8 ? 2 : flags & 64 ? 4 : flags & 128 ? 8 : 0);
    return flags & 32 ? [...part, ...parts(next)] : part;
  }

  function outline(start: number, count: number): Point[][] {
    const ends = Array.from({ length: count }, (_, index) => u16(start + index * 2));
    let at = start + count * 2 + 2 + u16(start + count * 2);
    const total = ends[count - 1] + 1;
    const flags: number[] = [];
    while (flags.length < total) {
      const flag = bytes[at++];
      // A repeat count of 3 pushes the flag four times.
      for (let again = flag & 8 ? bytes[at++] : 0; again >= 0; again--) flags.push(flag);
    }
    // Both calls advance `at`, and all x values are stored before the y values, so xs must be read
    // first.
    const readDeltas = (short: number, same: number) => {
      let value = 0;
      return flags.map(flag => {
        // For a one-byte delta the `same` bit is the sign. Otherwise it means the coordinate is
        // unchanged and no bytes are stored.
        if (flag & short) value += flag & same ? bytes[at++] : -bytes[at++];
        else if (!(flag & same)) value += i16((at += 2) - 2);
        return value;
      });
    };
    const xs = readDeltas(2, 16);
    const ys = readDeltas(4, 32);
    const points = flags.map((flag, index) => ({ x: xs[index], y: ys[index], on: Boolean(flag & 1) }));
    return ends.map((end, index) => points.slice(index ? ends[index - 1] + 1 : 0, end + 1));
  }

  const middle = (a: Point, b: Point) => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2, on: true });
  // Font y points up and SVG y points down, hence the minus.
  const place = ({ x, y }: Point) => `${Math.round(x)} ${Math.round(-y)}`;

  function curve(points: Point[]) {
    const first = points.findIndex(({ on }) => on);
    // The path must start on the curve, so the ring is rotated to its first such point, or given a
    // midpoint if it has none.
    const ring =
      first < 0 ? [middle(points[0], points.at(-1)!), ...points] : points.slice(first).concat(points.slice(0, first));
    let path = `M${place(ring[0])}`;
    for (let index = 1; index <= ring.length; index++) {
      const point = ring[index % ring.length];
      if (point.on) path += `L${place(point)}`;
      else {
        const next = ring[(index + 1) % ring.length];
        // Two control points in a row imply a curve point halfway between them.
        path += `Q${place(point)} ${place(next.on ? next : middle(point, next))}`;
        if (next.on) index++;
      }
    }
    return `${path}Z`;
  }

  const units = u16(head + 18);
  const widths = u16(hhea + 34);
  const cache = new Map<string, Glyph>();

  return {
    units,
    glyph(letter: string): Glyph {
      let found = cache.get(letter);
      if (!found) {
        const glyph = glyphOf(letter.codePointAt(0)!);
        // Glyphs past the last full entry share its advance: with 3 entries, glyph 7 uses entry 2.
        const advance = u16(hmtx + Math.min(glyph, widths - 1) * 4);
        cache.set(letter, (found = { path: contours(glyph).map(curve).join(''), advance }));
      }
      return found;
    },
  };
}

const faces = { medium: '500Medium', semibold: '600SemiBold', bold: '700Bold' };
export type Face = keyof typeof faces;

const fonts = new Map<Face, ReturnType<typeof openFont>>();
function font(face: Face) {
  if (!fonts.has(face)) fonts.set(face, openFont(fontFile(faces[face])));
  return fonts.get(face)!;
}

export function widthOf(words: string, size: number, face: Face = 'semibold') {
  const { units, glyph } = font(face);
  return ([...words].reduce((sum, letter) => sum + glyph(letter).advance, 0) * size) / units;
}

interface TextOptions {
  x: number;
  /** The baseline. */
  y: number;
  size: number;
  fill: string;
  face?: Face;
  anchor?: 'start' | 'middle' | 'end';
}

export function drawText(words: string, { x, y, size, fill, face = 'semibold', anchor = 'start' }: TextOptions) {
  const { units, glyph } = font(face);
  const scale = size / units;
  let at = 0;
  const letters = [...words].map(letter => {
    const { path, advance } = glyph(letter);
    at += advance;
    return path && `<path transform="translate(${at - advance})" d="${path}"/>`;
  });
  // The anchor needs the full width, known only once every letter is placed.
  const start = x - { start: 0, middle: 0.5, end: 1 }[anchor] * at * scale;
  return `<g fill="${fill}" transform="translate(${start.toFixed(2)} ${y}) scale(${scale.toFixed(5)})">${letters.join('')}</g>`;
}

/** A glyph's outline and advance, in em units. */
export function glyphPath(letter: string, face: Face = 'bold') {
  const { units, glyph } = font(face);
  const { path, advance } = glyph(letter);
  return { path: path.replace(/-?\d+/g, value => String(+value / units)), advance: advance / units };
}

/** Wraps text to a width. */
export function wrap(words: string, size: number, width: number, face?: Face) {
  const rows: string[] = [];
  for (const word of words.split(' ')) {
    const longer = rows.length ? `${rows.at(-1)} ${word}` : word;
    // A word wider than the limit gets a row of its own and is not split.
    if (rows.length && widthOf(longer, size, face) <= width) rows[rows.length - 1] = longer;
    else rows.push(word);
  }
  return rows;
}
