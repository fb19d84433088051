/*
 * Answers product and supplier searches, category listings, paid placements, banners and
 * suggestions. A typical handler collects products by text or category, narrows them with
 * `filtered`, takes out the paid leaders, and only then converts the rest to the shape its
 * endpoint needs. Products stay plain until that last step because the leaders are removed by
 * object identity. Recent searches are the one thing written here, in a list for each user.
 */
import type {
  IlclBlocks,
  ListingBannerRecord,
  ListingItem,
  MicroCatListing,
  MicroCatQuery,
  NewSearchResult,
  ShowcaseItem,
  SimilarCategoryRow,
} from '../../src/services/product';
import type { RecentSearchRecord } from '../../src/services/search';
import { ownHost, picture } from '../data/urls';
import { findCategory } from '../data/categories';
import { cities } from '../data/cities';
import type { Product } from '../data/products';
import {
  findSeller,
  leaderItem,
  listedSupplier,
  listingItem,
  microRecord,
  productItem,
  productsIn,
  showcaseRow,
  supplierItem,
} from '../model/catalogue';
import { categoriesFor, filtered, leaders, matching, readTerm, sellersOf, suggestions } from '../model/search';
import { done, type Handler, none, ok, openRoutes, page, routes } from './route';

const nothing = (text = '') => none(`No products or suppliers found for "${text}"`);

/** Paid placements above the results, each showing one product of its seller. */
const places = [
  { position_id: 11, flags: 'z' },
  { position_id: 15, flags: 'x' },
  { position_id: 7, flags: 's' },
];

/** Ten rows per page: nine products and one supplier. */
const search: Handler = ({ query }, world) => {
  // The term can carry a city along with the text. The city goes to `filtered`, and the text alone
  // is matched and shown when nothing is found.
  const { text, city } = readTerm(query.term);
  const found = filtered(world, matching(world, text), query, city);
  const suppliers = sellersOf(world, found).map(listedSupplier);

  // A tier with no leader among the found products adds no banner, so there can be fewer banners
  // than places.
  const banners = places.flatMap(({ position_id, flags }) =>
    leaders(world, found, flags, 1).map(product => ({ position_id, product })),
  );
  const onBanners = banners.map(({ product }) => product);
  // `includes` compares objects, so this filter has to run before products become listing items.
  // It keeps a product from showing both on a banner and in the results.
  const products = found.filter(product => !onBanners.includes(product)).map(product => listingItem(world, product));
  const mixed = products.flatMap((item, index): ListingItem[] => {
    // The supplier follows the fifth product of each nine: indexes 4, 13 and 22 take suppliers 0,
    // 1 and 2. When the suppliers run out, the lookup is undefined and the product stands alone.
    const supplier = index % 9 === 4 && suppliers[(index - 4) / 9];
    return supplier ? [item, supplier] : [item];
  });

  const rows = query.supplier === '1' ? suppliers : mixed;
  const items = page(rows, query.page, query.per_page);
  if (!items.length) return nothing(text);
  // `listing_count` counts the rows being paged, suppliers included and banners not. `has_next`
  // compares it with the rows shown so far: with 25 rows at 10 per page, page 2 has a next one (25
  // > 20) and page 3 doesn't (25 > 30 is false).
  return ok<NewSearchResult>({
    listing_banner_data: banners.map(({ position_id, product }) => ({
      position_id,
      product_details: listingItem(world, product),
    })),
    listing_data: {
      listing_data: items,
      listing_count: rows.length,
      city_chips: [...new Set(suppliers.map(supplier => supplier.city))],
      pagination: { has_next: rows.length > (Number(query.page) || 1) * (Number(query.per_page) || 10) },
    },
  });
};

/** The older listings: products or suppliers, by keyword or category, paged by offset. */
const list: Handler = ({ query }, world) => {
  const { category_id, keyword = '', offset, limit } = query;
  // A category takes precedence, and the keyword is then not used for matching.
  const all = category_id ? productsIn(world, Number(category_id)) : matching(world, keyword);
  const found = filtered(world, all, query);
  const rows = query.supplier_filter
    ? sellersOf(world, found).map(supplierItem)
    : found.map(product => productItem(world, product));
  // The offset counts rows, not pages: offset 50 with limit 50 gives the 51st to the 100th row.
  const start = Number(offset) || 0;
  const items = rows.slice(start, start + (Number(limit) || 50));
  return items.length ? ok(items) : nothing(findCategory(Number(category_id))?.cat_name ?? keyword);
};

const perPage = 30;

/** A micro-category: three paid seller tiers first, then the rest in pages. */
const microCategory: Handler = ({ body }, world) => {
  const { m_cat_id, veriseal, city_id, nat_of_business = [], page: number } = body as MicroCatQuery;
  // Rebuilds the body's choices in the form of query filters, so that `filtered` can serve this
  // request too. One business type "Exporter" with `veriseal` set becomes { Exporter: '1',
  // veriseal: '1' }.
  const filters = Object.fromEntries([...nat_of_business, ...(veriseal ? ['veriseal'] : [])].map(name => [name, '1']));
  // Ids are compared as text because they may come as a number or a string. `filtered` takes the
  // city's name, and an unknown id leaves it undefined.
  const city = cities.find(row => String(row.city_id) === String(city_id))?.city;
  const found = filtered(world, productsIn(world, m_cat_id), filters, city);
  if (!found.length) return nothing(findCategory(m_cat_id)?.cat_name);

  const [pravella, premium, superSellers] = ['z', 'x', 's'].map(flag => leaders(world, found, flag, 2));
  // Promoted products are left out of `RECORDS` but still count in `TOTAL_RECORD`. With 70 found
  // and 6 promoted, the pages hold 64 and the total says 70. The tiers are sent again with each
  // page.
  const promoted = [...pravella, ...premium, ...superSellers];
  const records = (rows: typeof found) => rows.map(product => microRecord(world, product));
  return ok<MicroCatListing>({
    RECORDS: page(records(found.filter(product => !promoted.includes(product))), number, perPage),
    TOTAL_RECORD: found.length,
    category_id: m_cat_id,
    super_pravella_data: records(pravella),
    super_premium_seller_data: records(premium),
    super_seller_data: records(superSellers),
  });
};

/** Paid placements for a category or keyword. */
const leaderBlocks: Handler = ({ query }, world) => {
  // From the end, because the category's listing below starts with the first ones.
  const found = query.cat_id ? productsIn(world, Number(query.cat_id)).reverse() : matching(world, query.keyword ?? '');
  const placed = {
    z: leaders(world, found, 'z', 1),
    x: leaders(world, found, 'x', 2),
    s: leaders(world, found, 's', 2),
  };
  // The showcase fills up with products that none of the three tiers took. Blocks without products
  // are sent as empty lists, with no "not found" answer.
  const showcase = found.filter(product => !Object.values(placed).flat().includes(product)).slice(0, 8);
  const items = (products: Product[]) => products.map(product => leaderItem(world, product));
  return ok<IlclBlocks>({
    INDUSTRY_LEADER_DATA: { industry_leader_data: items(placed.z) },
    CATEGORY_LEADER_DATA: { category_leader_data: items(placed.x) },
    SPONSORED_BANNERS_DATA: { sponsored_banners_data: items(placed.s) },
    PRODUCT_SHOWCASE_DATA: { product_showcase_data: showcase.map(product => showcaseRow(world, product)) },
  });
};

export const searchRoutes = [
  routes({
    'GET mobile_search_listing': search,
    'GET keyword_search/': list,
    'GET category_products/': list,
    'POST restapi/micro_categories_produts/': microCategory,
    'GET restapi/get_search_banner_products/': leaderBlocks,

    'GET restapi/product_showcase': ({ query }, world) => {
      const found = matching(world, readTerm(query.keyword).text);
      // Keeps the second, fourth, sixth match and so on, so it takes twelve matches to fill six
      // places, and a single match shows nothing.
      const rows = found
        .filter((_, index) => index % 2)
        .slice(0, 6)
        .map(({ id, name, description, image, price, moq, seller, source }): ShowcaseItem => ({
          product_id: id,
          product_name: name,
          product_description: description,
          product_image: image,
          price,
          moq,
          co_name: findSeller(world, seller)!.company,
          source,
        }));
      return rows.length ? ok(rows) : none('No products to show');
    },

    'GET restapi/banner_image': ({ query }, world) => {
      const [category] = categoriesFor(query.keyword ?? '');
      if (!category) return none('No banner to show');
      // The three tier flags are passed together to ask for one leader across them. If there is
      // none, the banner's text leaves out the company.
      const [best] = leaders(world, productsIn(world, category.cat_id), 'zxs', 1);
      const company = best ? ` · ${findSeller(world, best.seller)!.company}` : '';
      return ok<ListingBannerRecord>({
        banner_src: picture('strips', `${category.cat_name} from the maker${company}`),
        banner_link: `${ownHost}search?q=${encodeURIComponent(category.cat_name)}`,
      });
    },

    'GET search.html/filter_api': ({ query }) =>
      ok(
        categoriesFor(query.keyword ?? '')
          .slice(0, 8)
          .map(({ cat_name, cat_img = '' }): SimilarCategoryRow => ({ link: cat_img, search: cat_name })),
      ),

    'POST get_recent_searches_by_id/': ({ user }, { searches }) =>
      ok<RecentSearchRecord[]>([{ doc_data: { keywords: searches[user.userid] ?? [] } }]),

    'POST post_recent_search/': ({ query, user }, { searches }) => {
      const keyword = query.keyword?.trim();
      // Case is ignored when the earlier entry is dropped: saving "Pumps" over ["pumps", "valves"]
      // gives ["Pumps", "valves"]. The new spelling moves to the front, and the list is cut to
      // ten.
      const others = (searches[user.userid] ?? []).filter(other => other.toLowerCase() !== keyword?.toLowerCase());
      // A blank keyword changes nothing, yet the answer is still "Saved".
      if (keyword) searches[user.userid] = [keyword, ...others].slice(0, 10);
      return done('Saved');
    },
  }),

  openRoutes({
    'GET auto_suggest/*': ({ rest }) => ok(suggestions(rest)),

    // Responds with a bare array.
    'GET component/locator_suggest_json.html': ({ query }) => {
      const text = (query.city_initials ?? '').trim().toLowerCase();
      // Without initials each city matches, so the first ten are returned unless a limit is given.
      return cities.filter(({ city }) => city.toLowerCase().startsWith(text)).slice(0, Number(query.limit) || 10);
    },
  }),
].flat();
