/*
 * Handles a seller's settings: business locations, inquiry keywords, minimum order quantities and
 * the catalogue progress report. Handlers read the signed-in user and the shared world, and save
 * by changing those objects in place, so a later GET sees what an earlier POST stored. A minimum
 * order is one string such as "100 Piece" on the product; `minimum` splits it into form fields and
 * the POST handler joins the fields again.
 */
import dayjs from 'dayjs';

import type {
  CatalogProgressRecord,
  InquiryKeywordRecord,
  MoqUpdate,
  ProductMoqRecord,
} from '../../src/services/account';
import type { MoqDetailRecord } from '../../src/services/inquiry';
import { findCategory } from '../data/categories';
import { cities } from '../data/cities';
import type { Product } from '../data/products';
import { states } from '../data/states';
import { dateText, now } from '../data/time';
import { ownHost } from '../data/urls';
import { findProduct, productsOf } from '../model/catalogue';
import { done, type Handler, none, ok, routes } from './route';

/**
 * Replaces all three lists at once, so a list left out of the body is saved as empty. Ids that the
 * tables don't contain are dropped, and the result keeps the order of the tables, not that of the
 * request.
 */
const saveLocations: Handler = ({ user, body }) => {
  const chosen = (ids: unknown[] = []) => cities.filter(({ city_id }) => ids.includes(city_id));
  user.business_states = states.filter(({ state_id }) => body.business_states?.includes(state_id));
  user.include_business_cities = chosen(body.include_cities);
  user.exclude_business_cities = chosen(body.exclude_cities);
  return done('Your locations have been saved');
};

const units = ['Piece', 'Set', 'Pair', 'Kilogram', 'Ton', 'Meter', 'Litre', 'Box'];

/** A product's minimum order, as its two form fields. */
function minimum({ moq, category }: Product): MoqDetailRecord {
  // "5 Metric Ton" gives the value "5" and the unit "Metric Ton", which then leads the possible
  // values. An empty string gives an empty value and unit, with "Piece" first in the choices; the
  // Set removes its second occurrence.
  const [value, ...unit] = moq.split(' ');
  return {
    name: 'minimum_quantity',
    value,
    unit_name: 'unit_measure',
    unit: unit.join(' '),
    possible_values: [...new Set([unit.join(' ') || 'Piece', ...units])],
    category_id: category,
  };
}

/** The products' categories, then their names without the size. */
const keywordsOf = (products: Product[]) => [
  ...new Set([
    ...products.map(({ category }) => findCategory(category)!.cat_name),
    ...products.map(({ name }) => name.split(',')[0]),
  ]),
];

/**
 * The order matters: each stage is matched by index with an entry of `steps` in the progress
 * report.
 */
const stages = [
  'invoice_data',
  'verification_date_time',
  'mattersheet_data',
  'devlopment_date_time',
  'qc_date_time',
  'live_date',
] as const;

/** A seller's inquiry settings and catalogue progress report. */
export const settingRoutes = routes({
  'GET restapi/manage_keyword': ({ user }, world) =>
    ok(
      keywordsOf(productsOf(world, user.profile_id))
        .slice(0, 12)
        .map((keyword): InquiryKeywordRecord => ({
          keyword,
          status: world.keywordsOff[user.userid]?.includes(keyword) ? 'disable' : 'enable',
        })),
    ),

  'POST restapi/manage_keyword': ({ user, body }, { keywordsOff }) => {
    // The keyword is removed before it may be added again, so disabling it twice still stores it
    // once.
    const others = (keywordsOff[user.userid] ?? []).filter(keyword => keyword !== body.keyword);
    keywordsOff[user.userid] = body.status === 'disable' ? [...others, body.keyword] : others;
    return done(`Keyword ${body.status === 'disable' ? 'deactivated' : 'activated'} successfully`);
  },

  'GET restapi/get_moq_ccf/': ({ query }, world) => {
    const product = findProduct(world, query.product_id);
    return product ? ok({ MOQ: minimum(product) }) : none('No such product');
  },

  'GET restapi/list_get_moq_ccf': ({ user }, world) => {
    const own = productsOf(world, user.profile_id).filter(({ status }) => status === 'Approved');
    const rows = own.map((product): ProductMoqRecord => ({
      product_id: product.id,
      source: product.source,
      category_id: product.category,
      product_name: product.name,
      image_path: product.image,
      MOQ: minimum(product),
    }));
    return rows.length ? ok(rows) : none('No products found');
  },

  // Each record has one key, made of the product's id, source and category.
  'POST restapi/post_list_moq_ccf': ({ user, body }, world) => {
    for (const record of (body as Partial<MoqUpdate>).products_info ?? []) {
      // Only the first key of a record is read, and `parseInt` stops at the first character that
      // isn't a digit, which leaves the product id.
      const [[key, { custom_fields }]] = Object.entries(record);
      const product = productsOf(world, user.profile_id).find(({ id }) => id === parseInt(key, 10));
      const { minimum_quantity, unit_measure } = custom_fields;
      // An empty quantity clears the whole minimum, unit included. A product that isn't the
      // seller's own is skipped without an error.
      if (product) product.moq = minimum_quantity ? `${minimum_quantity} ${unit_measure}` : '';
    }
    return done('Minimum order quantities have been saved');
  },

  'GET restapi/state_list': ({ query }) => {
    // Without a `state` parameter the search text is empty, which every name includes, so the full
    // list is returned.
    const found = states.filter(({ state }) => state.toLowerCase().includes((query.state ?? '').toLowerCase()));
    return found.length ? ok(found) : none('No such state');
  },
  'POST restapi/update_business_state_profile': saveLocations,
  'POST restapi/mobile_app/business-location-details-and-update': saveLocations,

  // The catalogue is made after the first order, from the seller's own products.
  'GET housekeeping/odd/app_catalog_progress_report.html': ({ user }, world) => {
    const order = world.orders[user.userid]?.findLast(({ order_status }) => order_status === 'Success');
    const products = productsOf(world, user.profile_id);
    const isLive = products.some(({ source }) => source === 'CATALOG');
    const steps = [order, user.gst_no, products.length, isLive, isLive, isLive];
    // Counts the steps done before the first gap. With an order and a GST number but no products
    // it is 2, so later stages stay pending. The added `false` makes a complete list give 6
    // instead of -1.
    const finished = [...steps, false].findIndex(step => !step);
    const reached = stages.map((stage, index) => {
      // Stages are dated four days apart, so index 3 falls 12 days after the order, but never
      // later than now. Without an order no stage is finished and the date goes unused.
      const day = dayjs(order?.generated?.slice(0, 10)).add(index * 4, 'day');
      const generated_on = dateText(Math.min(day.unix(), now()));
      return [stage, index < finished ? { status: 'completed', generated_on } : { status: 'pending' }] as const;
    });
    const { co_name, city, state } = user;
    const record: CatalogProgressRecord = {
      profile_data: { co_name, city, state, country: 'India' },
      ...Object.fromEntries(reached),
      invoice_data: { ...reached[0][1], invoice_no: `INV-${user.profile_id}` },
      catalog_url: `${ownHost}catalogue/${user.profile_id}`,
    };
    return ok([record]);
  },
});
