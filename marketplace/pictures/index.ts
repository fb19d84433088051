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

/** The pictures of the app itself, by the small letters of their files' names. */
export const drawings = { ...marks, ...scenes, ...badges, ...brand, ...panels, ...hints, ...small };

/** Folders whose pictures are drawn from the words in their names. */
const folders: Record<string, (name: string) => string> = {
  products: photo,
  people: portrait,
  banners: advertisement,
  strips: strip,
  flags: name => flag(name.toLowerCase()),
  countryflags: name => flag(name.toLowerCase()),
};

const baseName = (path: string) => path.replace(/^.*\//, '').replace(/\.\w+$/, '');

/** The picture at an address; whatever the name, it answers something that fits. */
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
const kept = new Map<string, string>();

/** A browser keeps it for a day, the marketplace for good. */
function answer(path: string, draw: () => string) {
  if (!kept.has(path)) kept.set(path, draw());
  return new Content('image/svg+xml', kept.get(path)!, day);
}

export const pictureRoutes = fileRoutes({
  'GET resources/img/*': ({ path }) => answer(path, () => drawing(path)),
  'GET categoryimg/v1/*': ({ path }) => answer(path, () => photo(findCategory(Number(baseName(path)))?.shows ?? '')),
  'GET new_website1/*': ({ path }) => answer(path, () => categoryTile(path.match(/catid-(\d+)/)?.[1] ?? '')),
});
