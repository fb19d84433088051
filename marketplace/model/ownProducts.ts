/*
 * Lets sellers manage their own products: list them by catalogue, add new ones, store pictures,
 * and edit details through a form. A new product goes straight into the world's list with a
 * category that was given or guessed. The form is generated from the product and its category, and
 * saving generates it again to translate the submitted field names back into labels. Both
 * directions therefore rely on the same labels and on the text formats in which price, quantity
 * and particulars are stored.
 */
import type {
  CatalogProductRow,
  CustomFieldForm,
  CustomFieldLabel,
  SellerCatalogRecord,
} from '../../src/services/product';
import type { Account } from '../data/accounts';
import type { SentFile } from '../data/attachments';
import { type Category, findCategory, generalCategory } from '../data/categories';
import { minimumOf, type Product } from '../data/products';
import { ownHost } from '../data/urls';
import { pageOf, productsOf } from './catalogue';
import { categoriesFor } from './search';
import type { World } from './world';

/** The id of a seller's first catalogue is also that of the first website. */
export const catalogueId = ({ profile_id }: Account, index = 0) => profile_id * 10 + index;

/** Featured products are in no catalogue. */
export const catalogueOf = (user: Account, { source, catalogue }: Product) =>
  source === 'CATALOG' ? catalogueId(user, catalogue) : undefined;

export function cataloguesOf(world: World, user: Account): SellerCatalogRecord[] {
  const site = user.url[0]?.url ?? '';
  // Catalogues are numbered from 0, so 1 means the second. It is listed only if a product is in
  // it, and its position in the array gives its id: profile 42 has catalogues 420 and 421.
  const hasSecond = productsOf(world, user.profile_id).some(({ catalogue }) => catalogue === 1);
  const urls = hasSecond ? [site, `${site}/fittings`] : [site];
  return urls.map((catalog_url, index) => ({ catalog_id: catalogueId(user, index), catalog_url }));
}

export const catalogueRow = (user: Account, product: Product): CatalogProductRow => ({
  product_id: product.id,
  source: product.source,
  catalog_id: catalogueOf(user, product),
  category_name: findCategory(product.category)?.cat_name,
  product_name: product.name,
  product_image: product.image,
  prod_url: pageOf(product),
  price: product.price,
  status_to_show: product.inactive ? 'Inactive' : product.status,
  inactive: product.inactive,
});

/** Stores a base64 image and returns its URL. */
export function storeImage({ uploads }: World, base64: string) {
  // Drops a leading "data:image/png;base64," if there is one; bare base64 passes unchanged.
  const content = Buffer.from(base64.replace(/^data:.*?,/, ''), 'base64');
  // The push returns the new length, so uploads are numbered from 1 and number n is at index n -
  // 1.
  return uploadUrl(uploads.push({ type: 'image/png', content }));
}

// Cards only show URLs that contain "https".
const uploadUrl = (upload: number) => `${ownHost}uploads/${upload}?https`;

/**
 * Expects the file's id to be its upload number. Without a file the result is undefined.
 */
export const sentPicture = (file?: SentFile) => file && uploadUrl(file.id);

interface Draft {
  name: string;
  category?: unknown;
  price?: unknown;
  currency?: unknown;
  quantity?: unknown;
  unit?: string;
  image?: string;
}

/**
 * The value by which the product form's currency field stands for dollars. Anything else is shown
 * in rupees.
 */
const dollars = '1';

/** The categories that match a new product's name, else the seller's own, else the general one. */
export function categoriesForNew(world: World, user: Account, name: string): Category[] {
  const own = new Set(productsOf(world, user.profile_id).map(({ category }) => findCategory(category)!));
  // The first list that isn't empty wins, so the result has at least one category and categoryFor
  // can take the first.
  return [categoriesFor(name), [...own]].find(rows => rows.length) ?? [generalCategory];
}

/** Uses the given category if it holds products; otherwise guesses from the name. */
export const categoryFor = (world: World, user: Account, name: string, id: unknown) =>
  findCategory(Number(id))?.products ? Number(id) : categoriesForNew(world, user, name)[0].cat_id;

/** New products are pending approval, and appear first in the seller's list. */
export function addProduct(world: World, user: Account, draft: Draft) {
  const { name, category, price, currency, quantity, unit = 'Piece', image } = draft;
  // As a featured product it gets no catalogue id. The price is stored as display text with Indian
  // digit grouping: 150000 becomes "₹ 1,50,000 / Piece". A missing price or quantity is stored as
  // an empty string.
  const product: Product = {
    id: ++world.lastId,
    source: 'FEATUREDPRODUCT',
    seller: user.profile_id,
    name,
    category: categoryFor(world, user, name, category),
    price: price ? `${currency === dollars ? '$' : '₹'} ${Number(price).toLocaleString('en-IN')} / ${unit}` : '',
    priceRange: '',
    moq: quantity ? `${quantity} ${unit}` : '',
    image: image ?? '',
    description: name,
    brand: '',
    code: '',
    particulars: [],
    status: 'Pending',
    inactive: false,
  };
  world.products.unshift(product);
  return product;
}

const units = ['Piece', 'Kilogram', 'Ton', 'Meter', 'Litre', 'Set', 'Box'];

/**
 * "Payment Terms" becomes "payment_terms". These names are the keys of the submitted values, so
 * two labels of one form must not reduce to the same name.
 */
const formName = (label: string) => label.toLowerCase().replace(/[^a-z]+/g, '_');

/** A product's custom field form. The specifications depend on the category. */
export function customFields(product: Product, category = product.category): CustomFieldForm {
  // The form splits the stored texts again. For the price, everything from " /" on is cut and only
  // digits and points are kept: "₹ 1,50,000 / Piece" is prefilled as "150000".
  const { quantity, unit } = minimumOf(product);
  // The extra properties come last so that they can replace the defaults, such as the name derived
  // from the label.
  const field = (label: string, value: string, more: Partial<CustomFieldLabel> = {}): CustomFieldLabel => ({
    form_name: formName(label),
    label,
    form_field_type: 'TEXT',
    mandatory: 0,
    prefilled_values: value,
    ...more,
  });
  const labels = findCategory(category)?.products?.particulars ?? [];
  const known: Record<string, string | undefined> = Object.fromEntries(product.particulars);
  // Several choices are stored as one text, so "Advance, Letter of credit" is prefilled as both
  // names, each with the value 1. A choice must not contain a comma followed by a space, or it
  // would be split.
  const choices = (label: string, type: CustomFieldLabel['form_field_type'], possible_values: string[]) =>
    field(label, '', {
      form_field_type: type,
      possible_values,
      prefilled_values: Object.fromEntries((known[label]?.split(', ') ?? []).map(choice => [choice, 1])),
    });
  // Stored as "Yes" or "No" but sent as "1" or "0". An unanswered question stays empty instead of
  // counting as no.
  const samples = known['Samples available'];
  return {
    Price_And_Quantity: {
      fields_labels: [
        field('Price', product.price.replace(/ \/.*|[^\d.]/g, ''), { mandatory: 1 }),
        field('Minimum Order Quantity', quantity, {
          form_name: 'minimum_quantity',
          mandatory: 1,
          unit_dd: {
            form_name: 'unit_measure',
            possible_values: [...new Set([...units, unit || 'Piece'])].map(name => ({ [name]: name })),
            prefilled_values: unit || 'Piece',
          },
        }),
      ],
    },
    Product_Specifications: {
      fields_labels: [
        ...labels.map(([label]) => field(label, known[label] ?? '')),
        field('Condition', known.Condition ?? (product.particulars.length ? 'New' : ''), {
          mandatory: 1,
          form_field_type: 'SELECT',
          possible_values: ['New', 'Refurbished'],
        }),
      ],
    },
    Trade_Information: {
      fields_labels: [
        choices('Payment Terms', 'MULTI SELECT CHECK', ['Advance', 'Cash on delivery', 'Letter of credit']),
        choices('Main Export Markets', 'MULTI SELECT', ['Africa', 'Asia', 'Europe', 'Middle East', 'North America']),
        field('Samples available', samples ? String(Number(samples === 'Yes')) : '', { form_field_type: 'RADIO' }),
      ],
    },
  };
}

/** Saves the values of the form above. */
export function saveFields(product: Product, values: Record<string, string | string[] | undefined>) {
  const { price, minimum_quantity, unit_measure = 'Piece' } = values;
  if (price) product.price = `₹ ${Number(price).toLocaleString('en-IN')} / ${unit_measure}`;
  if (minimum_quantity) product.moq = `${minimum_quantity} ${unit_measure}`;
  // Generated while the product still has its old particulars; only the names, labels and types
  // are used here.
  const form = customFields(product);
  const labels = [form.Product_Specifications!, form.Trade_Information!].flatMap(({ fields_labels }) => fields_labels);
  // A field that wasn't submitted keeps its old value, one submitted empty is removed, and any
  // other is replaced. A partial form, such as one with only a price, thus doesn't erase the
  // specifications.
  const particulars = labels.flatMap(({ form_name, label, form_field_type }): [string, string][] => {
    // Wrapping and flattening treats a single string and an array alike: ["Asia", "Europe"]
    // becomes "Asia, Europe", the format that the form splits again.
    const value = [values[form_name] ?? ''].flat().join(', ');
    if (!(form_name in values)) return product.particulars.filter(([name]) => name === label);
    return value ? [[label, form_field_type === 'RADIO' ? (value === '1' ? 'Yes' : 'No') : value]] : [];
  });
  product.particulars = particulars;
}
