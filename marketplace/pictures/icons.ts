import { openSync, readFileSync, readSync } from 'node:fs';

/** Finds single icons in a set's file. Parsing it whole takes over a second and hundreds of megabytes. */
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

  const open = openSync(file, 'r');
  return (name: string): string => {
    const [start, length] = places.get(name) ?? [0, 0];
    if (!length) throw new Error(`No icon ${name} in ${set}`);
    const body = Buffer.alloc(length);
    readSync(open, body, 0, length, start);
    return JSON.parse(body.toString());
  };
}

function once<Value>(make: () => Value) {
  let value: Value | undefined;
  return () => (value ??= make());
}

const lineIcons = once(() => openIcons('lucide'));
const objects = once(() => openIcons('fluent-emoji'));

/** A line icon on a ground of 24 × 24; it takes the colour of what it stands in. */
export const lineIcon = (name: string) => lineIcons()(name);

/** A thing in colour on a ground of 32 × 32. Phones draw no filters, and they cost browsers the most. */
export const object = (name: string) =>
  objects()(name)
    .replace(/<filter.*?<\/filter>/g, '')
    .replace(/ filter="[^"]*"/g, '');
