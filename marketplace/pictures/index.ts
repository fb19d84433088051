import { findCategory } from '../data/categories';
import { Content, fileRoutes } from '../route';
import { badges } from './badges';
import { advertisement, strip } from './banners';
import { brand } from './brand';
import { svg } from './draw';
import { flag } from './flags';
import { goodsIn, photo, ware } from './goods';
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

const categoryTile = (id: string) =>
  svg(80, 80, ware(goodsIn(findCategory(Number(id))?.shows ?? '') ?? 'package', 8, 6, 64));

const day = 86400;
const cache = new Map<string, string>();

/** Cached for a day by browsers, and in memory here. */
function svgResponse(path: string, draw: () => string) {
  if (!cache.has(path)) cache.set(path, draw());
  return new Content('image/svg+xml', cache.get(path)!, day);
}

export const pictureRoutes = fileRoutes({
  'GET favicon.ico': ({ path }) => svgResponse(path, drawings.ovlogonewupdated),
  'GET resources/img/*': ({ path }) => svgResponse(path, () => drawing(path)),
  'GET categoryimg/v1/*': ({ path }) =>
    svgResponse(path, () => photo(findCategory(Number(baseName(path)))?.shows ?? '')),
  'GET new_website1/*': ({ path }) => svgResponse(path, () => categoryTile(path.match(/catid-(\d+)/)?.[1] ?? '')),
});
