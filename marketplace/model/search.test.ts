import { beforeAll, expect, test } from '@jest/globals';

import type { ListingItem } from '../../src/services/product';
import { as, seller } from '../../test/market';

let request: Awaited<ReturnType<typeof as>>;
beforeAll(async () => {
  request = await as(seller);
});

const search = (query: Record<string, string>) =>
  request(`mobile_search_listing?${new URLSearchParams({ per_page: '10', page: '1', ...query })}`);

async function searchAll(query: Record<string, string>) {
  const rows: ListingItem[] = [];
  for (let page = 1; ; page++) {
    const { data } = await search({ ...query, page: String(page) });
    const { listing_data, listing_count, pagination } = data.listing_data;
    rows.push(...listing_data);
    if (!pagination.has_next) return { rows, count: listing_count, banners: data.listing_banner_data };
    expect(listing_data).toHaveLength(10);
  }
}

test("a search's pages contain each product once, excluding those in banners", async () => {
  const { rows, count, banners } = await searchAll({ term: 'steel pipe' });
  expect(rows.length).toBe(count);
  expect(rows.length).toBeGreaterThan(30);
  const products = rows.filter(({ is_product_record }) => is_product_record).map(({ product_id }) => product_id);
  const paid = banners.map(({ product_details }: { product_details: ListingItem }) => product_details.product_id);
  expect(new Set([...products, ...paid]).size).toBe(products.length + 3);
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
  expect(rows.length).toBeLessThan(all.rows.length);
  expect(rows.filter(row => !fits(row as never))).toEqual([]);
});

test('a trailing "in <city>" filters by city, other words after "in" do not', async () => {
  const { rows } = await searchAll({ term: 'steel pipe in pune' });
  expect(new Set(rows.map(({ city }) => city))).toEqual(new Set(['Pune']));
  expect((await search({ term: 'Bolts in Stainless Steel' })).status_code).toBe(200);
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
  expect(own.data.products[0]).toMatchObject({ product_id: data.product_id, status_to_show: 'Pending' });
  expect((await search({ term: 'titanium' })).status_code).toBe(202);

  await request(`restapi/get_product_custom_field?product_id=${data.product_id}`, { custom_fields: { price: '90' } });
  expect((await search({ term: 'titanium' })).data.listing_data.listing_count).toBe(1);
});
