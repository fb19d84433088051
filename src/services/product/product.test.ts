import { expect, test } from '@jest/globals';

import { received } from '../../../test/server';
import { searchService } from '../search';
import { sellerDetailServices } from '../seller';
import { productListServices } from '.';

const list = { keyword: 'nuts & bolts', offset: 0 };
const search = { per_page: 10, page: 2, term: 'steel pipe' };

test.each<[string, () => Promise<unknown>, string, Record<string, string>]>([
  [
    'suppliers of a category, with the filters that are exactly 1',
    () =>
      productListServices.getAllSupplier({
        ...list,
        catId: 7,
        limit: 50,
        traderFilter: 1,
        trustedFilter: 0,
        exporterFilter: 2,
      }),
    'category_products/',
    {
      keyword: 'nuts & bolts',
      supplier_filter: '1',
      category_id: '7',
      offset: '0',
      limit: '50',
      trader_filter: '1',
    },
  ],
  [
    'products of a keyword',
    () => productListServices.getAllProduct({ ...list, catId: '' }),
    'keyword_search/',
    { keyword: 'nuts & bolts', offset: '0' },
  ],
  [
    'the next page of a filtered search',
    () =>
      productListServices.loadMoreNewSearchingProductService({
        ...search,
        city: 'Pune',
        manufacturer: true,
        traders: false,
        veriseal: true,
        premiumSellerFilter: 1,
        supplierFilter: 1,
        from: 'from_search',
        userid: 5,
      }),
    'mobile_search_listing',
    {
      per_page: '10',
      page: '2',
      term: 'steel pipe in Pune',
      manufacturer: 'true',
      premium_seller_filter: '1',
      veriseal: 'true',
      supplier: '1',
      referrer: 'from_search',
      userid: '5',
    },
  ],
  [
    'leaders of a category, whatever the keyword',
    () => productListServices.getILCLProducts({ cat_id: 7, keyword: 'pipe' }),
    'restapi/get_search_banner_products/',
    { cat_id: '7' },
  ],
  [
    'a product without a source',
    () => productListServices.getProductDetail({ product_id: 7, source: '' }),
    'product_detail_page/',
    { product_id: '7', source: 'CATALOG' },
  ],
  [
    'notifications of a tab',
    () => productListServices.getNotification({ limit: 10, page_no: 1, selectedTab: 'Buy Trade Leads' }),
    'mov/app_notification_record_list_v2',
    { per_page: '10', page_no: '1', notificationType: 'BUYLEAD' },
  ],
  [
    'all notifications',
    () => productListServices.getNotification({ limit: 10, page_no: 1, selectedTab: 'All Notifications' }),
    'mov/app_notification_record_list_v2',
    { per_page: '10', page_no: '1' },
  ],
  [
    'products in every state',
    () => productListServices.getMyCatalogProduct({ source: 'CATALOG', status: 'All' }),
    'restapi/category_productsv2',
    { source: 'CATALOG', offset: '0', limit: '1000' },
  ],
  [
    "a product's custom fields",
    () => productListServices.getCustomField(12, 345, 'CATALOG'),
    'restapi/get_product_custom_field',
    { product_id: '345', source: 'CATALOG', category_id: '12' },
  ],
  ['suggestions', () => searchService.getSearch('a/b #8?'), 'auto_suggest/a%2Fb%20%238%3F', {}],
  [
    'saving a recent search',
    () => searchService.postRecentSearch('nuts & bolts'),
    'post_recent_search/',
    { keyword: 'nuts & bolts' },
  ],
  ['all top categories', () => searchService.getAllCategories(''), 'restapi/get_categories', {}],
  [
    "a seller's products",
    () => sellerDetailServices.getSellerProducts({ profileId: 7, limit: 200, offset: 0 }),
    'restapi/seller/get-seller-products',
    { profile_id: '7', limit: '200', offset: '0' },
  ],
])('requests %s', async (_, call, path, query) => {
  await call();
  expect(received).toMatchObject([{ path }]);
  expect(received[0].query).toEqual(query);
});

test.each<[string, () => Promise<unknown>, string, object]>([
  [
    'an inquiry about a product',
    () =>
      productListServices.sendInquiry({
        Quantity: '0',
        Quantity_unit: 'Kg',
        city_id: '0',
        mobile: '+91-98765',
        product_id: '7',
        source: '',
      }),
    'restapi/send_inquiry',
    { quantity: '', city_id: '', mobile: '+91-98765', unit: 'Kg', product_id: '7' },
  ],
  [
    'an inquiry to a company',
    () =>
      productListServices.sendInquiry({
        Quantity: '5',
        Quantity_unit: 'Kg',
        mobile: '0',
        product_id: '0',
        from_page: 'SELLER',
        seller_userid: 3,
        seller_profile_id: 4,
      }),
    'restapi/send_inquiry',
    {
      quantity: '5',
      city_id: '',
      mobile: '',
      unit: 'Kg',
      from_page: 'SELLER',
      seller_userid: 3,
      seller_profile_id: 4,
    },
  ],
  [
    'a call from a chat',
    () => productListServices.addCallLogs({ rfi_id: 7, product_id: '', source: '' }),
    'restapi/incoming-outgoing',
    { rfi_id: 7 },
  ],
  [
    'a call from a product',
    () => productListServices.addCallLogs({ product_id: '7', source: 'CATALOG' }),
    'restapi/save_call_log',
    { product_id: '7', source: 'CATALOG' },
  ],
])('sends %s', async (_, call, path, body) => {
  await call();
  expect(received).toEqual([expect.objectContaining({ path, body })]);
});

test('a first product without an image is uploaded without that field', async () => {
  await searchService.segregationAddProduct({ prod_name: 'pipe', kw_id: 1, category_id: 2, price: '', unit: '' });
  expect(received[0].body).toMatch(/name="quantity"\s+1\s[^]*name="currency"\s+2\s/);
  expect(received[0].body).not.toContain('name="image"');
});
