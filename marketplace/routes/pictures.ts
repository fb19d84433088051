/*
 * Draws the app's pictures as SVG on request, keeping each finished drawing in memory under its
 * path.
 */
import { findCategory } from '../data/categories';
import { drawing, drawings } from '../pictures';
import { svg } from '../pictures/draw';
import { goodsIn, photo, ware } from '../pictures/goods';
import { Content, fileRoutes } from './route';

/**
 * An id without a category, or one whose goods have no drawing, gets the plain package.
 */
const categoryTile = (id: string) =>
  svg(80, 80, ware(goodsIn(findCategory(Number(id))?.shows ?? '') ?? 'package', 8, 6, 64));

const day = 86400;
const cache = new Map<string, string>();

/** Cached for a day by browsers, and in memory here. */
function svgResponse(path: string, draw: () => string) {
  // The path is the whole key, so a drawing must depend on nothing else.
  if (!cache.has(path)) cache.set(path, draw());
  return new Content('image/svg+xml', cache.get(path)!, day);
}

/**
 * `parseInt` reads the leading digits of the rest: "12.png" gives category 12, where `Number`
 * would give NaN.
 */
export const pictureRoutes = fileRoutes({
  'GET favicon.ico': ({ path }) => svgResponse(path, drawings.ovlogonewupdated),
  'GET resources/img/*': ({ path }) => svgResponse(path, () => drawing(path)),
  'GET categoryimg/v1/*': ({ path, rest }) =>
    svgResponse(path, () => photo(findCategory(parseInt(rest, 10))?.shows ?? '')),
  'GET new_website1/*': ({ path }) => svgResponse(path, () => categoryTile(path.match(/catid-(\d+)/)?.[1] ?? '')),
});
