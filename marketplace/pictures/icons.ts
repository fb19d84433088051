import { openSync, readFileSync, readSync } from 'node:fs';

/** Indexes an icon set's file to read single icons. Parsing all of it takes over a second and hundreds of megabytes. */
function openIcons(set: string) {
  const file = require.resolve(`@iconify-json/${set}/icons.json`);
  const places = new Map<string, [start: number, length: number]>();
  const text = readFileSync(file);
  const opening = '": {\n\t\t\t"body": ';
  for (let at = text.indexOf(opening); at >= 0; at = text.indexOf(opening, at + 1)) {
    const start = at + opening.length;
    places.set(text.toString('utf8', text.lastIndexOf('"', at - 1) + 1, at), [
      start,
      text.indexOf('\n', start) - start,
    ]);
  }

  const descriptor = openSync(file, 'r');
  return (name: string): string => {
    const [start, length] = places.get(name) ?? [0, 0];
    if (!length) throw new Error(`No icon ${name} in ${set}`);
    const body = Buffer.alloc(length);
    readSync(descriptor, body, 0, length, start);
    return JSON.parse(body.toString());
  };
}

function once<Value>(make: () => Value) {
  let value: Value | undefined;
  return () => (value ??= make());
}

const lineIcons = once(() => openIcons('lucide'));
const emojis = once(() => openIcons('fluent-emoji'));

/** A 24 × 24 line icon that uses `currentColor`. */
export const lineIcon = (name: string) => lineIcons()(name);

/** A 32 × 32 colour emoji. Filters are stripped: phones don't render them and they are slow in browsers. */
export const emojiIcon = (name: string) =>
  emojis()(name)
    .replace(/<filter.*?<\/filter>/g, '')
    .replace(/ filter="[^"]*"/g, '');
