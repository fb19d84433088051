/*
 * Serves seller profiles and lets sellers register, add products and maintain them. Listings of
 * own products pass through `inCatalogue` and mostly `own`, which narrow them by catalogue, source
 * and status. Changes to one product go through `withOwnProduct` or an ownership check of their
 * own. The product form takes two steps: `saveBasics` creates or updates the product and returns
 * its id, then the custom fields are posted with that id, which approves a pending product.
 */
import type { FreeSellerProductRow } from '../../src/services/home';
import type {
  CollectionRecord,
  EditableProductRecord,
  MyProductPage,
  PrivateCategoryDetail,
} from '../../src/services/product';
import type { FieldSalesEnvelope } from '../../src/services/requirement';
import type { SellerRegistrationRequest } from '../../src/services/seller';
import { ancestry, findCategory } from '../data/categories';
import type { Product } from '../data/products';
import { findProduct, findSeller, onSale, productItem, productsOf, sellerDetail } from '../model/catalogue';
import {
  addProduct,
  catalogueOf,
  catalogueRow,
  cataloguesOf,
  categoriesForNew,
  categoryFor,
  customFields,
  saveFields,
  sentPicture,
  storeImage,
} from '../model/ownProducts';
import type { World } from '../model/world';
import {
  done,
  type Handler,
  type MarketRequest,
  none,
  ok,
  openRoutes,
  page,
  refuse,
  routes,
  withRecord,
} from './route';

/**
 * A missing, zero or non-numeric `catalog_id` is falsy after `Number`, and then products of all
 * catalogues are kept.
 */
const inCatalogue = (world: World, { query, user }: MarketRequest) =>
  productsOf(world, user.profile_id).filter(
    product => !Number(query.catalog_id) || catalogueOf(user, product) === Number(query.catalog_id),
  );

/** The seller's own products: those of one status, or all but the deleted ones. */
function own(world: World, request: MarketRequest) {
  // Deleted products appear only when the status asks for them by name. `source` narrows the list
  // independently of that.
  const { status, source } = request.query;
  return inCatalogue(world, request)
    .filter(product => !source || product.source === source)
    .filter(product => (status ? product.status === status : product.status !== 'Deleted'));
}

/**
 * The id is looked for in the query first and then in the body, so GET and POST handlers can share
 * this wrapper.
 */
const withOwnProduct = withRecord(({ query, body, user }, world) => {
  const product = findProduct(world, query.product_id ?? body?.product_id);
  // Another seller's product gives the same answer as one that doesn't exist.
  return product?.seller === user.profile_id ? product : undefined;
}, 'No such product');

/**
 * Takes the last but one entry of `ancestry`: for [A, B, C] that is B. A list with one entry has
 * no such element, so the category serves as its own group.
 */
const groupOf = ({ category }: Product) => ancestry(category).at(-2) ?? findCategory(category)!;

/**
 * Creates a product or updates an existing one. The checks all come before `addProduct`, so a
 * refused request leaves no half-made product behind.
 */
const saveBasics: Handler = ({ query, body, user }, world) => {
  const words = String(body.product_name ?? '').trim();
  if (words.split(' ').length < 2) return refuse('Please enter at least two words for the product name');
  // Without a `product_id` this is falsy, and the `||` further down then adds a new product.
  const known = query.product_id && findProduct(world, query.product_id);
  if (known && known.seller !== user.profile_id) return refuse('No such product');
  // This is the position in the seller's list, not the catalogue's id, and the position is what
  // the product stores. 0 is a valid position, so the check below tests for less than 0.
  const catalogue = cataloguesOf(world, user).findIndex(({ catalog_id }) => catalog_id === Number(body.catalog_id));
  if (body.source === 'CATALOG' && (!user.ifpaid || catalogue < 0)) return refuse('Please choose a catalog');
  const product = known || addProduct(world, user, { name: words });
  // For other sources the product keeps the source and catalogue it already has.
  if (body.source === 'CATALOG') Object.assign(product, { source: body.source, catalogue });
  // The private category wins over the general one when both are sent.
  product.category = categoryFor(world, user, words, body.private_category_id ?? body.category);
  product.name = words;
  product.description = body.product_desc || words;
  product.brand = body.brand_name ?? '';
  product.code = body.product_code ?? '';
  // An edit without a picture keeps the current one. Brand and code, in contrast, are emptied when
  // they are missing from the body.
  if (body.image) product.image = storeImage(world, body.image);
  return done('Basic details saved', { product_id: product.id, source: product.source });
};

/** One product of a bulk add. */
const addOne: Handler = ({ body, user }, world) => {
  if (!body.prod_name?.trim()) return refuse('Please enter a product name');
  // Renames the fields to the product's own names. Whatever else the body holds goes along in
  // `offer`, which is spread first so that the named fields win.
  const { prod_name: name, category_id: category, image, ...offer } = body;
  const { id, source } = addProduct(world, user, { ...offer, name, category, image: sentPicture(image) });
  return done('Products added successfully', { product_id: id, source });
};

export const sellerRoutes = [
  routes({
    'GET restapi/v2/seller_details/': ({ query }, world) => {
      const seller = findSeller(world, query.profile_id);
      return seller ? ok(sellerDetail(seller)) : refuse('This seller is no longer available');
    },

    'GET restapi/seller/get-seller-products': ({ query }, world) => {
      const start = Number(query.offset) || 0;
      // Seller and category are filtered before the slice, so the offset counts only the products
      // this request can show.
      const rows = onSale(world)
        .filter(({ seller }) => seller === Number(query.profile_id))
        .filter(({ category }) => !query.category_id || category === Number(query.category_id))
        .slice(start, start + (Number(query.limit) || 200));
      return rows.length ? ok(rows.map(product => productItem(world, product))) : none('No Products Found');
    },

    'POST restapi/seller_registration': ({ body, user }) => {
      const { name, co_name, pincode, gst_no, cin_no, email, udyam_no, address, co_logo } =
        body as SellerRegistrationRequest;
      if (!co_name) return refuse('Please enter your company name');
      // Fields absent from the request are undefined here and still overwrite the account's
      // values. The company name is the only one checked beforehand.
      Object.assign(user, { name, co_name, pincode, gst_no, cin_no, address, co_logo });
      // These two have other names on the account than in the request. An empty email keeps the
      // existing address.
      Object.assign(user, { udhyam_adhaar: udyam_no, default_email: email || user.default_email });
      // The account carries two seller flags, which are set together so that they agree.
      user.is_seller = user.isseller = true;
      return done('Congratulations registration was successfully');
    },

    // A seller who has just bought a plan has no catalogue yet.
    'GET restapi/catalog_list': ({ user }, world) =>
      productsOf(world, user.profile_id).some(({ source }) => source === 'CATALOG')
        ? ok(cataloguesOf(world, user))
        : { ...none('No catalogue'), status_code: 204 },

    'GET restapi/get_private_category': (request, world) => {
      const { query } = request;
      const products = inCatalogue(world, request);
      if (!query.category_id) {
        // Without a category the answer is the list of groups. The `Set` removes duplicates by
        // identity, so it relies on `groupOf` returning the same object for products of one group.
        return ok([...new Set(products.map(groupOf))].map(({ cat_id, cat_name }) => ({ cat_id, cat_name })));
      }
      const parts = [...new Set(products.map(({ category }) => findCategory(category)!))];
      // Any ancestor may match, so the requested category can be the direct parent or one further
      // up.
      const inGroup = parts.filter(({ cat_id }) =>
        ancestry(cat_id).some(category => category.cat_id === Number(query.category_id)),
      );
      return ok<PrivateCategoryDetail>({
        private_cat_details: inGroup.map(({ cat_id, cat_name }) => ({ p_cat_id: cat_id, p_cat_name: cat_name })),
      });
    },

    'GET restapi/product_listing': (request, world) => {
      const all = own(world, request);
      // `product_count` is taken from the list before paging. With 65 products and no limit, page
      // 3 holds the last 5 and the count is still 65.
      const rows = page(all, request.query.page_no, request.query.limit, 30);
      if (!rows.length) return none('No Products Found');
      const products = rows.map(product => catalogueRow(request.user, product));
      return ok<MyProductPage>({ products, product_count: all.length });
    },

    'GET restapi/category_productsv2': (request, world) => {
      const collections: CollectionRecord = {};
      for (const product of own(world, request)) {
        const { cat_name } = findCategory(product.category)!;
        // The first product of a category creates its entry and later ones join it. The key is the
        // category's name, so categories with equal names would share a collection.
        (collections[cat_name] ??= { category_products: [] }).category_products.push(
          catalogueRow(request.user, product),
        );
      }
      return Object.keys(collections).length ? ok([collections]) : none('No collections found');
    },

    'GET restapi/seller_categories_count': ({ user }, world) =>
      ok({ total_category: new Set(productsOf(world, user.profile_id).map(({ category }) => category)).size }),

    'GET profile/product_details': ({ query, user }, world) => {
      // The home asks for photos of these.
      const withoutPhoto = productsOf(world, user.profile_id).filter(
        ({ image, status }) => !image && status !== 'Deleted',
      );
      const rows = withoutPhoto.slice(0, Number(query.limit) || 4);
      const records = rows.map(({ id, name }): FreeSellerProductRow => ({ featured_product_id: id, prod_name: name }));
      return records.length ? ok(records) : none('No products found');
    },

    'POST restapi/mark_product_active_inactive': withOwnProduct((product, { body }) => {
      // The status isn't touched, so an inactive product remains in the seller's own listings.
      product.inactive = Boolean(body.inactive);
      return done(`Your product is now ${product.inactive ? 'inactive' : 'active'}`);
    }),

    'GET restapi/get_product_details': withOwnProduct(product =>
      ok<EditableProductRecord[]>([
        {
          product_id: product.id,
          source: product.source,
          product_name: product.name,
          product_description: product.description,
          product_code: product.code,
          brand_name: product.brand,
          product_image: product.image,
          category_id: groupOf(product).cat_id,
          private_category_id: product.category,
          business_kws_id: product.category,
        },
      ]),
    ),

    'POST restapi/enhancement_product': saveBasics,
    'GET restapi/get_product_custom_field': withOwnProduct((product, { query }) =>
      ok(customFields(product, Number(query.category_id) || undefined)),
    ),
    'POST restapi/get_product_custom_field': withOwnProduct((product, { body }) => {
      // A missing price counts as 0 and passes, while "12a" becomes NaN and is refused. The check
      // comes before `saveFields`, so a bad price saves none of the fields.
      if (Number.isNaN(Number(body.custom_fields?.price ?? 0))) return refuse('Please enter the price as a number');
      saveFields(product, body.custom_fields ?? {});
      // There are no moderators here: a product is approved once its form is complete.
      if (product.status === 'Pending') product.status = 'Approved';
      return done('Your product has been saved');
    }),
    'POST restapi/post_category_add_products': withOwnProduct(() => done('Saved')),

    'POST restapi/sell_on_ov': addOne,
    // Uploads a photo for an existing product, or a new seller's first product.
    'POST profile/upload_product': (request, world) => {
      const { product_id, image } = request.body;
      const product = findProduct(world, product_id);
      // Without an id the body is treated as a new product, and `addOne` does its own checks. This
      // has to come before the ownership test, which would refuse a request that names no product.
      if (!product_id) return addOne(request, world);
      // An unknown product has no seller to compare, so it is refused along with other sellers'
      // products and missing pictures.
      if (product?.seller !== request.user.profile_id || !image) return refuse('Please choose a picture');
      product.image = sentPicture(image)!;
      return done('Product image uploaded successfully');
    },
  }),

  openRoutes({
    // The field-sales service has its own envelope.
    'POST sfa_app/api/company_services/get_keyword_cat_data_test.html': (
      { body, user },
      world,
    ): FieldSalesEnvelope => ({
      SUCCESS: {
        DATA_DD: categoriesForNew(world, user, body?.product_name ?? '')
          .slice(0, 6)
          .map(({ cat_id, cat_name, parent }) => ({
            id: cat_id,
            text: cat_name,
            cat_id,
            cat_name,
            p_cat_id: parent,
            p_cat_name: findCategory(parent)?.cat_name ?? '',
          })),
      },
    }),
  }),
].flat();
