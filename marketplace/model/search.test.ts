/*
 * Tests search through the marketplace's requests, as the app would use it: paging, filters,
 * cities in the search term, category banners, category suggestions and the way of a new product
 * into the results. Most tests share one session of a seller, opened before the first. Helpers
 * fetch a single page or collect all pages, so that a rule can be checked on the whole result and
 * not just its start.
 */
import { beforeAll, expect, test } from '@jest/globals';

import type { ListingItem } from '../../src/services/product';
import { as, buyer, freeSeller, market, seller } from '../../test/market';

let request: Awaited<ReturnType<typeof as>>;
beforeAll(async () => {
  request = await as(seller);
});

/**
 * The given query comes last, so a page in it replaces the default of 1.
 */
const search = (query: Record<string, string>) =>
  request(`mobile_search_listing?${new URLSearchParams({ per_page: '10', page: '1', ...query })}`);

async function searchAll(query: Record<string, string>) {
  const rows: ListingItem[] = [];
  // Has no upper limit: it ends when a page says that none follows.
  for (let page = 1; ; page++) {
    const { data } = await search({ ...query, page: String(page) });
    const { listing_data, listing_count, pagination } = data.listing_data;
    rows.push(...listing_data);
    if (!pagination.has_next) return { rows, count: listing_count, banners: data.listing_banner_data };
    // Reached only if another page follows, so every page but the last must be full.
    expect(listing_data).toHaveLength(10);
  }
}

test("a search's pages contain each product once, excluding those in banners", async () => {
  const { rows, count, banners } = await searchAll({ term: 'steel pipe' });
  expect(rows.length).toBe(count);
  // More than three pages of ten, without which the paging would hardly be tested.
  expect(rows.length).toBeGreaterThan(30);
  const products = rows.filter(({ is_product_record }) => is_product_record).map(({ product_id }) => product_id);
  const paid = banners.map(({ product_details }: { product_details: ListingItem }) => product_details.product_id);
  // The set merges duplicates, so the sum is only right if no product is listed twice, none of the
  // listed ones is in a banner, and the banners hold three different products.
  expect(new Set([...products, ...paid]).size).toBe(products.length + 3);
  // The listing also has rows for suppliers, which aren't products.
  expect(rows.length).toBeGreaterThan(products.length);
});

test.each<[string, string, (row: ListingItem & Record<string, unknown>) => unknown]>([
  ['manufacturer', 'true', row => row.ifmanu],
  ['traders', 'true', row => row.iftrader],
  ['exporter', 'true', row => row.ifexporter],
  ['wholesaler_or_distributor', 'true', row => row.ifdistributor],
  ['veriseal', 'true', row => row.veriseal_url],
  ['superSellerFilter', '1', row => row.super_seller],
  ['premium_seller_filter', '1', row => row.premium_seller],
  ['super_premium_seller_filter', '1', row => row.super_premium_seller],
  ['super_pravella_seller_filter', '1', row => row.super_pravella_seller],
  ['buyer_feedBack_filter', '1', row => Number(row.ua_buyer_feedback) >= 4],
  ['supplier', '1', row => !row.is_product_record],
])('%s narrows a search on every page', async (flag, value, fits) => {
  const all = await searchAll({ term: 'steel' });
  const { rows } = await searchAll({ term: 'steel', [flag]: value });
  expect(rows.length).toBeGreaterThan(0);
  // Strictly fewer rows prove that the flag has an effect; a flag that was ignored would return
  // them all.
  expect(rows.length).toBeLessThan(all.rows.length);
  // Comparing with an empty array makes a failure print the offending rows, which a count
  // wouldn't.
  expect(rows.filter(row => !fits(row as never))).toEqual([]);
});

test('a trailing "in <city>" filters by city, other words after "in" do not', async () => {
  const { rows } = await searchAll({ term: 'steel pipe in pune' });
  expect(new Set(rows.map(({ city }) => city))).toEqual(new Set(['Pune']));
  // Stainless Steel is no city, so the words stay part of the term. Had they been taken for a
  // place, the search would not look for them.
  expect((await search({ term: 'Bolts in Stainless Steel' })).status_code).toBe(200);
});

test.each([
  ['rice', /rice/i],
  ['Rice & Grains', /rice|dal|flour/i],
  ['copper', /copper/i],
])('a search for "%s" only lists what %s fits', async (term, pattern) => {
  const { rows } = await searchAll({ term });
  const names = rows.filter(({ is_product_record }) => is_product_record).map(({ product_name }) => product_name);
  expect(names.length).toBeGreaterThan(0);
  // A parent category such as "Rice & Grains" also covers dal and flour, so its pattern is wider
  // than its name.
  expect(names.filter(name => !pattern.test(name!))).toEqual([]);
});

test.each([
  ['Nuts & Bolts', 20101],
  ['Bearings', 20201],
  ['Rice', 70101],
])('the leaders and the showcase of "%s" are its own products', async (_, id) => {
  const { data } = await request(`restapi/get_search_banner_products/?cat_id=${id}`);
  const showcase = data.PRODUCT_SHOWCASE_DATA.product_showcase_data;
  expect(showcase.length).toBeGreaterThan(0);
  const ids = [
    ...data.INDUSTRY_LEADER_DATA.industry_leader_data,
    ...data.CATEGORY_LEADER_DATA.category_leader_data,
    ...data.SPONSORED_BANNERS_DATA.sponsored_banners_data,
    ...showcase.map(({ product_data }: { product_data: object }) => product_data),
  ].map(row => row.id ?? row.product_id);
  // The rows don't state a category, so it is looked up in the world that the requests run on.
  const categories = ids.map(product => market.world.products.find(one => one.id === product)!.category);
  expect(new Set(categories)).toEqual(new Set([id]));
});

test.each([
  ['Cotton shirt', seller, 'Shirts'],
  ['Woollen Blanket', seller, 'Bed Linen'],
  ['Door Mat', freeSeller, 'Towels'],
  ['Organic Honey', freeSeller, 'Bed Linen'],
  ['Organic Honey', buyer, 'Other Products'],
])('the first category suggested for "%s" to %s is "%s"', async (name, mobile, category) => {
  // Each row signs in as its own user, because a name that matches nothing falls back on the
  // user's own categories. That is why "Organic Honey" has different answers for the free seller
  // and the buyer, who gets the general category.
  const suggest = await as(mobile);
  const { data } = await suggest(`restapi/get_category_by_product_name?product_name=${encodeURIComponent(name)}`);
  // Only the first suggestion matters here, as it is the one a product gets when no usable
  // category is given. In "Cotton shirt" the second word weighs 2 and the first 1, so shirts win.
  expect(data[0].keyword).toBe(category);
});

test('a search without results responds with a message', async () => {
  expect(await search({ term: 'submarine' })).toMatchObject({
    status_code: 202,
    msg: 'No products or suppliers found for "submarine"',
  });
});

test("a new product is pending in its seller's list, and searchable once its form is complete", async () => {
  const { data } = await request('restapi/enhancement_product', { product_name: 'Titanium handrail', category: 101 });
  const own = await request('restapi/product_listing?status=Pending&page_no=1');
  // New products are put at the front, so the first row must be this one.
  expect(own.data.products[0]).toMatchObject({ product_id: data.product_id, status_to_show: 'Pending' });
  // 202 is the status of a search without results: the product exists but isn't found yet.
  expect((await search({ term: 'titanium' })).status_code).toBe(202);

  // Filling in the price is enough for the product to turn up in the next search.
  await request(`restapi/get_product_custom_field?product_id=${data.product_id}`, { custom_fields: { price: '90' } });
  expect((await search({ term: 'titanium' })).data.listing_data.listing_count).toBe(1);
});
