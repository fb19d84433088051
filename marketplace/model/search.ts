import { categories, findCategory } from '../data/categories';
import { cities } from '../data/cities';
import type { Product } from '../data/products';
import type { Seller } from '../data/sellers';
import { goodsIn } from '../pictures/goods';
import { findSeller, hasFlag, onSale, productsIn } from './catalogue';
import type { World } from './world';

/** A request's query. */
export type Query = Record<string, string | undefined>;

const fillers = ['and', 'or', 'of', 'for', 'with', 'in'];

/** "Steel Pipes & Tubes" becomes "steel", "pipe", "tube". */
const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .filter(word => word && !fillers.includes(word))
    .map(word => (word.length > 3 ? word.replace(/s$/, '') : word));

const prefixMatches = (words: string[], text: string[]) =>
  words.filter(word => text.some(other => other.startsWith(word)));

/**
 * Products whose name or own category contains all the words, name matches first. If there are none, the text may be the
 * full name of a parent category, as the suggestions offer it.
 */
export function matching(world: World, text: string): Product[] {
  const words = wordsOf(text);
  if (!words.length) return [];
  const found = onSale(world)
    .map(product => {
      const name = wordsOf(product.name);
      const all = [...name, ...wordsOf(findCategory(product.category)!.cat_name)];
      return {
        product,
        fits: prefixMatches(words, all).length === words.length,
        inName: prefixMatches(words, name).length,
      };
    })
    .filter(({ fits }) => fits)
    .sort((one, other) => other.inName - one.inName)
    .map(({ product }) => product);
  const parent = categories.find(({ cat_name }) => wordsOf(cat_name).join() === words.join());
  return found.length || !parent ? found : productsIn(world, parent.cat_id);
}

/** "steel pipe in Pune" names a city, "rice in bags" doesn't. */
export function readTerm(term = '') {
  const [, text, place] = term.match(/^(.*) in (.+)$/i) ?? [];
  const city = place && cities.find(row => row.city.toLowerCase() === place.trim().toLowerCase())?.city;
  return city ? { text, city } : { text: term, city: undefined };
}

// Each listing has its own names for the same filters. Filters within a group are ORed.
const filters: Record<string, string[]>[] = [
  {
    m: ['manufacturer', 'manufacturer_filter', 'ifmanu'],
    t: ['traders', 'trader_filter', 'iftrader'],
    e: ['exporter', 'exporter_filter', 'ifexporter'],
    d: ['wholesaler_or_distributor', 'distributer_filter', 'ifdistributor'],
  },
  {
    s: ['superSellerFilter'],
    p: ['premium_seller_filter'],
    x: ['super_premium_seller_filter'],
    z: ['super_pravella_seller_filter'],
  },
  { v: ['veriseal', 'trusted_filter'] },
];

const on = (value?: string) => value === '1' || value === 'true';

/** Whether a seller passes the filters of a query. */
function passes(seller: Seller, query: Query, city = query.city) {
  return (
    (!city || seller.city.toLowerCase() === city.toLowerCase()) &&
    (!on(query.buyer_feedBack_filter) || seller.feedback >= 4) &&
    filters.every(group => {
      const chosen = Object.entries(group).filter(([, names]) => names.some(name => on(query[name])));
      return !chosen.length || chosen.some(([flag]) => hasFlag(seller, flag));
    })
  );
}

export const filtered = (world: World, products: Product[], query: Query, city?: string) =>
  products.filter(({ seller }) => passes(findSeller(world, seller)!, query, city));

export const sellersOf = (world: World, products: Product[]) =>
  [...new Set(products.map(({ seller }) => seller))].map(profile => findSeller(world, profile)!);

/** One product from each seller that has one of the given flags. */
export function leaders(world: World, products: Product[], flags: string, count: number) {
  const found = sellersOf(world, products).filter(seller => [...flags].some(flag => hasFlag(seller, flag)));
  return found.slice(0, count).map(({ profile_id }) => products.find(({ seller }) => seller === profile_id)!);
}

/** Categories that match a product name, best match first. */
export function categoriesFor(name: string) {
  const words = wordsOf(name);
  const matches = categories
    .flatMap(category => {
      const { products, cat_name } = category;
      if (!products) return [];
      const known = [...wordsOf(cat_name), ...products.kinds.flatMap(wordsOf)];
      // Later words weigh more: a cotton shirt is a shirt.
      const hits = words.reduce((sum, word, index) => sum + (known.includes(word) ? index + 1 : 0), 0);
      return hits ? [{ category, hits }] : [];
    })
    .sort((one, other) => other.hits - one.hits)
    .map(({ category }) => category);
  // No category mentions blankets, but they share their image with bed linen.
  const goods = goodsIn(name);
  return matches.length || !goods
    ? matches
    : categories.filter(({ products }) => products?.kinds.some(kind => goodsIn(kind) === goods));
}

/** Up to ten search suggestions for a prefix. */
export function suggestions(typed: string) {
  const text = typed.trim().toLowerCase();
  const names = categories.flatMap(({ cat_name, products }) => [cat_name, ...(products?.kinds ?? [])]);
  const known = [...new Set(names.map(name => name.toLowerCase()))];
  const starting = known.filter(name => name.startsWith(text));
  const containing = known.filter(name => !name.startsWith(text) && ` ${name}`.includes(` ${text}`));
  return [...starting, ...containing].slice(0, 10);
}
