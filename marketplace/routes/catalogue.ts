/*
 * Serves the browsing side of the marketplace: categories, product rails, product pages, viewed
 * products and the wishlist. Handlers pick products from the world and turn them into records just
 * before replying, mostly through `items`. Viewed products and wishlists are stored per user as
 * lists of product ids, newest first, and are resolved to products on reading. The viewed list
 * also steers the recommendations.
 */
import type { TopCategoryRecord } from '../../src/services/home';
import type { ProductDetailRecord } from '../../src/services/product';
import type { CategoryNodeRecord, KeywordCategoryRow } from '../../src/services/search';
import { categories } from '../data/categories';
import { minimumOf, type Product } from '../data/products';
import {
  featuredRow,
  findProduct,
  findSeller,
  hasFlag,
  onSale,
  productItem,
  productsIn,
  productsOf,
  sellerDetail,
} from '../model/catalogue';
import { categoriesForNew } from '../model/ownProducts';
import type { World } from '../model/world';
import { done, type Handler, none, ok, openRoutes, refuse, routes } from './route';

const items = (world: World, products: Product[]) => products.map(product => productItem(world, product));
/**
 * Keeps the order of the ids and drops those without a product, since `flatMap` flattens the empty
 * array away. The default covers a user who has no list yet.
 */
const found = (world: World, ids: unknown[] = []) => ids.flatMap(id => findProduct(world, id) ?? []);

/** An evenly spread sample, so that a rail shows some variety. */
function spread<T>(rows: T[], count: number, from = 0) {
  // Steps of the golden ratio's fraction, wrapped at 1, scatter evenly for any count. With ten
  // rows and `from` 0, the places 0.13, 0.748 and 0.366 pick the rows 1, 7 and 3. Another `from`
  // moves the start, so rails differ, but the same input gives the same rows each time.
  const goldenStep = 0.618034;
  const places = Array.from(
    { length: count },
    (_, index) => (((from + 1) * 0.13 + index * goldenStep) % 1) * rows.length,
  );
  // Two places can fall on the same row when there are few rows, so the result may be shorter than
  // `count`. With no rows, each place reads undefined and the filter leaves an empty list.
  return [...new Set(places.map(place => rows[Math.floor(place)]))].filter(row => row !== undefined);
}

/**
 * Builds the handler of a rail. `fits` narrows the products before the sample is drawn, so a
 * strict test does not leave gaps in the rail.
 */
const feed =
  (count: number, from: number, fits: (product: Product, world: World) => boolean = () => true): Handler =>
  ({ query }, world) => {
    const rows = spread(
      onSale(world).filter(product => fits(product, world)),
      count,
      from,
    );
    // The limit can only shorten the sample: with a count of 25, a limit of 10 gives at most 10
    // rows and a limit of 40 still at most 25. A missing limit or 0 means the full count.
    return ok(items(world, rows.slice(0, Number(query.limit) || count)));
  };

/** A product's specifications as JSON: usually double-encoded, sometimes encoded once. */
function specifications({ id, particulars, brand, moq }: Product) {
  // This is the JSON text for null, so a reader can parse the field in this case too; `detail`
  // sets `has_custom_fields` to 0 by the same test.
  if (!particulars.length) return 'null';
  // Pairs with an empty value are left out, so a product without a brand has no "Brand" row.
  const labels = (pairs: [string, string][]) => ({
    labels: pairs.filter(([, value]) => value).map(([label_name, value]) => ({ label_name, value })),
  });
  const text = JSON.stringify({
    1: labels([
      ['Brand', brand],
      ['Minimum Order Quantity', moq],
    ]),
    2: labels(particulars),
    3: labels([
      ['Payment Terms', 'Advance, letter of credit'],
      ['Country of Origin', 'India'],
    ]),
  });
  // Product 10 gets the object encoded once, product 11 a JSON string that holds the encoded
  // object. A reader must parse again if the first pass yields a string.
  return id % 5 ? JSON.stringify(text) : text;
}

function detail(world: World, product: Product): ProductDetailRecord {
  // Relies on the seller of each product being present in the world, as there is no answer for a
  // missing one.
  const seller = sellerDetail(findSeller(world, product.seller)!);
  const { default_mobile, mask_number, pin, has_veriseal, premium_seller, super_seller, super_premium_seller } = seller;
  return {
    product_uniq_id: `${product.source}_${product.id}`,
    product_data: {
      data: {
        ...{ default_mobile, mask_number, pin, has_veriseal, premium_seller, super_seller, super_premium_seller },
        product_id: product.id,
        profile_id: product.seller,
        source: product.source,
        product_name: product.name,
        product_description: product.description,
        product_image: product.image,
        prod_url: `product/${product.id}`,
        price: product.price,
        moq: product.moq,
        member_since: seller.member_since,
        co_name: seller.co_name,
        city: seller.city,
        address: `${seller.address}, `,
        industrialLeader: seller.ifIndustrialLeader,
        super_pravella_seller_package: seller.super_pravella_seller,
        shippingDetails: 'Dispatch within a week',
        has_custom_fields: product.particulars.length ? 1 : 0,
        custom_field_data_meta_info: specifications(product),
      },
      owner_name: seller.owner_name,
      keyFeatures: product.particulars.map(([label, value]) => `${label}: ${value}`),
    },
  };
}

/**
 * Lists the direct children of one category. The routes turn a missing or unreadable id into 0,
 * which asks for the rows whose `parent` is 0.
 */
const nodes = (parent: number, empty = 'No categories found') => {
  const rows = categories
    .filter(category => category.parent === parent)
    .map(({ cat_id, cat_name, cat_img, children_count }): CategoryNodeRecord => ({
      cat_id,
      cat_name,
      cat_img,
      children_count,
    }));
  return rows.length ? ok(rows) : none(empty);
};

/** Wishlist rows have separate quantity and unit fields. */
function savedItem(world: World, product: Product) {
  // The new `moq` must come after the spread to replace the one from `productItem`. Both levels
  // are copied, so the item itself is left as it was.
  const item = productItem(world, product);
  const { quantity, unit } = minimumOf(product);
  return { ...item, product_data: { ...item.product_data, moq: quantity, unit } };
}

export const catalogueRoutes = [
  openRoutes({
    'GET restapi/get_top_category': () =>
      ok(
        categories
          .filter(({ parent, children_count }) => !parent && children_count)
          .map(({ cat_id, cat_name }): TopCategoryRecord => ({ main_cat_id: cat_id, main_cat_name: cat_name })),
      ),

    'GET more_similar_products/': ({ query }, world) => {
      const product = findProduct(world, query.product_id);
      if (!product) return none('No similar products');
      // The seller's own products are left out here; `more_from_this_seller/` is the route that
      // lists them.
      const others = productsIn(world, product.category).filter(({ seller }) => seller !== product.seller);
      return ok(items(world, others.slice(0, 10)));
    },
    'GET more_from_this_seller/': ({ query }, world) => {
      // `includes` compares by identity, so both lookups must return the same product objects and
      // not copies.
      const own = productsOf(world, query.profile_id).filter(product => onSale(world).includes(product));
      return own.length ? ok(items(world, own.slice(0, 12))) : none('No other products');
    },
  }),

  routes({
    'GET restapi/get_categories': ({ query }) => nodes(Number(query.cat_id ?? query.cate_id) || 0),
    'GET restapi/get_microcategories': ({ query }) => nodes(Number(query.sub_cat_id) || 0),
    'GET restapi/get_category_by_product_name': ({ query, user }, world) =>
      ok(
        categoriesForNew(world, user, query.product_name ?? '')
          .slice(0, 5)
          .map(({ cat_id, cat_name }): KeywordCategoryRow => ({
            keyword: cat_name,
            category_id: cat_id,
            kw_id: cat_id,
          })),
      ),

    'GET app_login_api/trusted_seller_products_list': feed(25, 0, ({ seller }, world) =>
      Boolean(hasFlag(findSeller(world, seller)!, 'v')),
    ),
    'GET restapi/new_arrival_products': feed(25, 2),
    'GET restapi/home-page/featured_products': (_, world) => ok(spread(onSale(world), 12, 5).map(featuredRow)),
    // Products related to those the user has viewed, padded with a general sample.
    'GET restapi/app_recommended_products/': ({ user }, world) => {
      const seen = world.viewed[user.userid] ?? [];
      // The four latest views give up to five products each, so at most 20, and views of one
      // category repeat the same ones.
      const near = found(world, seen.slice(0, 4)).flatMap(({ category }) => productsIn(world, category).slice(0, 5));
      // The Set removes repeats and keeps the first occurrence, so related products stay ahead of
      // the general sample.
      const rows = [...new Set([...near, ...spread(onSale(world), 15, 7)])];
      // Replies with bare ids, unlike the other rails; `multi_product_detail/` turns such ids into
      // items. Viewed products are removed before the cut to 15, so they do not use up places.
      return ok(
        rows
          .map(({ id }) => id)
          .filter(id => !seen.includes(id))
          .slice(0, 15),
      );
    },
    'POST multi_product_detail/': ({ body }, world) => ok(items(world, found(world, body?.products))),

    'GET product_detail_page/': ({ query }, world) => {
      const product = findProduct(world, query.product_id);
      return product ? ok([detail(world, product)]) : none('This product is no longer available');
    },

    'POST post_recent_products/': ({ body, user }, { viewed }) => {
      const id = Number(body.product_id);
      // Viewing 7 when the list is [3, 7, 9] gives [7, 3, 9]: the old entry goes, so an id appears
      // once. The oldest entries beyond 50 fall off.
      viewed[user.userid] = [id, ...(viewed[user.userid] ?? []).filter(other => other !== id)].slice(0, 50);
      return done('Saved');
    },
    'POST get_recent_products_by_id/': ({ query, user }, world) => {
      // Ids without a product are dropped before the limit is applied, so they do not shorten the
      // result.
      const seen = found(world, world.viewed[user.userid]).slice(0, Number(query.limit) || 50);
      return seen.length ? ok({ products: items(world, seen) }) : none('No products viewed yet');
    },

    'GET restapi/get_wishlist': ({ query, user }, world) => {
      const saved = found(world, world.wishlists[user.userid]);
      if (!saved.length) return none('Your wishlist is empty');
      // With `details_type` the reply has full items, otherwise just ids and sources, enough to
      // mark which products are saved.
      return ok(
        query.details_type
          ? saved.map(product => savedItem(world, product))
          : saved.map(({ id: product_id, source }) => ({ product_id, source })),
      );
    },
    'POST restapi/add_removed_wishlist': ({ body, user }, world) => {
      // Takes the id from the product found and not from the body, so that `includes` compares the
      // same kind of value as the stored ids.
      const id = findProduct(world, body.product_id)?.id;
      if (!id) return refuse('This product is no longer available');
      const saved = world.wishlists[user.userid] ?? [];
      // One request serves both ways: a product not yet saved is put in front, a saved one is
      // taken out. `isEnable` tells the caller which of the two happened and stands beside `data`,
      // not inside it.
      const isEnable = !saved.includes(id);
      world.wishlists[user.userid] = isEnable ? [id, ...saved] : saved.filter(other => other !== id);
      return done(isEnable ? 'Added to your wishlist' : 'Removed from your wishlist', {}, { isEnable });
    },
  }),
].flat();
