import { badges } from './badges';
import { advertisement, strip } from './banners';
import { brand } from './brand';
import { flag } from './flags';
import { goodsIn, photo, tile } from './goods';
import { hints } from './hints';
import { guessedMark, marks } from './marks';
import { panels } from './panels';
import { portrait } from './people';
import { scenes } from './scenes';
import { small } from './small';

/** The app's own images, by lower-case file name. */
export const drawings = { ...marks, ...scenes, ...badges, ...brand, ...panels, ...hints, ...small };

/** Folders whose images are generated from the file name. */
const folders: Record<string, (name: string) => string> = {
  products: photo,
  tiles: tile,
  people: portrait,
  banners: advertisement,
  strips: strip,
  flags: name => flag(name.toLowerCase()),
  countryflags: name => flag(name.toLowerCase()),
};

const baseName = (path: string) => path.replace(/^.*\//, '').replace(/\.\w+$/, '');

/** The SVG for a path. Unknown names get a best guess. */
export function drawing(path: string) {
  const folder = path.split('/').at(-2)?.toLowerCase() ?? '';
  const name = baseName(path);
  if (Object.hasOwn(folders, folder)) return folders[folder](name);
  if (Object.hasOwn(drawings, name.toLowerCase())) return drawings[name.toLowerCase()]();
  return goodsIn(name) ? photo(name) : guessedMark(name);
}
