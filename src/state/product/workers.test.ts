import { afterEach, expect, test } from '@jest/globals';
import { waitFor } from '@testing-library/react-native';
import type { Action } from 'redux';

import type { MicroCatQuery } from '@/services/product';
import { checkPaging, type PagedCase } from '../../../test/paging';
import { busy, holdReply, ok, received, replies, type Reply } from '../../../test/server';
import { resetStore, runRequest } from '../../../test/store';
import * as category from '../category/slice';
import * as search from '../search/slice';
import * as seller from '../seller/slice';
import { appStore } from '../store';
import * as product from './slice';

afterEach(resetStore);

const none = { status_code: 204, msg: 'No rows' };
const genericError = 'Something went wrong!';

const searched = { per_page: 10, page: 1, term: 'pipe' };
const listed = { keyword: 'pipe', offset: 0 };
const microCat: MicroCatQuery = {
  m_cat_id: 1,
  filter: 0,
  veriseal: 0,
  city_id: '',
  nat_of_business: [],
  page: 1,
  offset: 0,
};
const mine = { source: 'CATALOG', status: 'All', pageNo: 1 };
const notifications = { limit: 10, page_no: 1 };
const catalogProduct = { product_id: 7, source: 'CATALOG' };
const sellerProducts = { profileId: 7, limit: 200, offset: 0 };
const registration = {} as Parameters<typeof seller.requestSellerRgistration>[0];
const opened = { product_uniq_id: 'u7', product_data: { data: { ...catalogProduct, profile_id: 3 } } };

/** Each case: the action, the stubbed responses, the expected state and any follow-up requests. */
test.each<[string, Action, Record<string, Reply>, object, string[]?]>([
  [
    'a search that failed',
    product.requestNewSearchingProduct(searched),
    { mobile_search_listing: busy },
    { productReducer: { searchResponseData: {}, noDataProductList: 'Service busy' }, apiReducer: { error: null } },
  ],
  [
    'a dropped search',
    product.requestNewSearchingProduct(searched),
    { mobile_search_listing: () => undefined },
    { productReducer: { noDataProductList: genericError } },
  ],
  [
    'a search without data',
    product.requestNewSearchingProduct(searched),
    { mobile_search_listing: ok(null) },
    { productReducer: { searchResponseData: {}, noDataProductList: 'No data found' } },
  ],
  [
    'a product without data',
    product.requestProductDetail(catalogProduct),
    { 'product_detail_page/': ok(null) },
    { productReducer: { productDetail: undefined } },
  ],
  [
    'products and suppliers of a keyword',
    product.requestProductList(listed),
    { 'keyword_search/': ({ query }) => ok([{ product_data: { co_name: query.supplier_filter ?? 'product' } }]) },
    {
      productReducer: {
        productListData: [{ product_data: { co_name: 'product' } }],
        supplierListData: [{ product_data: { co_name: '1' } }],
      },
    },
    ['keyword_search/'],
  ],
  [
    'a micro-category without products',
    product.requestProductListForMicroCategory(microCat),
    { 'restapi/micro_categories_produts/': ok({ RECORDS: [], TOTAL_RECORD: 0 }) },
    { productReducer: { noDataMicroCatList: 'No data found' } },
  ],
  [
    'cities in an envelope, which the service never sends',
    product.requestSearchCity({ cityKeyword: 'pun', limit: 10 }),
    { 'component/locator_suggest_json.html': ok([{ city: 'Pune' }]) },
    { productReducer: { searchCities: [] } },
  ],
  [
    'a product, with what its page shows beside it',
    product.requestProductDetail(catalogProduct),
    {
      'product_detail_page/': ok([opened]),
      'more_similar_products/': ({ query }) => ok([{ product_data: query }]),
      'more_from_this_seller/': ({ query }) => ok([{ product_data: query }]),
    },
    {
      productReducer: {
        productDetail: opened,
        similarProduct: [{ product_data: { product_id: '7' } }],
        moreFromSeller: [{ product_data: { profile_id: '3' } }],
      },
    },
    ['more_from_this_seller/', 'more_similar_products/', 'post_recent_products/', 'restapi/get_wishlist'],
  ],
  [
    'a product that is gone',
    product.requestProductDetail(catalogProduct),
    { 'product_detail_page/': ok([]) },
    { productReducer: { productDetail: undefined } },
  ],
  [
    'an empty wishlist',
    product.requestWishList(),
    { 'restapi/get_wishlist': none },
    { productReducer: { wislistNoData: 'No rows' } },
  ],
  [
    'a wishlist that fails to load',
    product.requestWishList(),
    { 'restapi/get_wishlist': { status_code: 500, msg: 'Come back later' } },
    { productReducer: { wislistNoData: '' }, apiReducer: { error: 'Come back later' } },
  ],
  [
    'an inquiry that was rejected',
    product.sendInquiryRequest({ product_id: '7' }),
    { 'restapi/send_inquiry': { status_code: 202, msg: 'Too many inquiries' } },
    { productReducer: { sendInqResponse: undefined }, apiReducer: { error: 'Too many inquiries' } },
  ],
  [
    'a dropped inquiry',
    product.sendInquiryRequest({ product_id: '7' }),
    { 'restapi/send_inquiry': () => undefined },
    { apiReducer: { error: genericError } },
  ],
  [
    'a product to edit, with the categories of its name',
    product.requestGetProductDetail(catalogProduct),
    { 'restapi/get_product_details': ok([{ product_name: 'pipe' }]) },
    { productReducer: { getProductDetail: { status_code: 200, data: [{ product_name: 'pipe' }] } } },
    ['sfa_app/api/company_services/get_keyword_cat_data_test.html'],
  ],
  [
    'a product to edit that is gone',
    product.requestGetProductDetail(catalogProduct),
    { 'restapi/get_product_details': ok([], { msg: 'Deleted' }) },
    { productReducer: { getProductDetail: {} }, apiReducer: { error: 'Deleted' } },
  ],
  [
    'own products that failed',
    product.appProdouctRequest(mine),
    { 'restapi/product_listing': busy },
    { productReducer: { appproductNoData: 'Service busy' }, apiReducer: { error: 'Service busy' } },
  ],
  [
    'own products without a response',
    product.appProdouctRequest(mine),
    { 'restapi/product_listing': () => undefined },
    { productReducer: { appproductNoData: 'No Data' } },
  ],
  [
    'catalogues rejected with a message',
    product.getSellerCatalog(),
    { 'restapi/catalog_list': { status_code: 202, msg: 'Not yet' } },
    { apiReducer: { error: 'Not yet' } },
  ],
  [
    'notifications',
    product.notificationRequest(notifications),
    { 'mov/app_notification_record_list_v2': ok([{ notification_id: 1 }], { count: 12 }) },
    { productReducer: { notificationData: [{ notification_id: 1 }], notificationCount: 12 } },
  ],
  [
    'no notifications',
    product.notificationRequest(notifications),
    { 'mov/app_notification_record_list_v2': { status_code: 200, msg: '' } },
    { productReducer: { notificationData: [], notificationCount: '0', notificatioNoData: 'No data found' } },
  ],
  [
    'notifications that failed',
    product.notificationRequest(notifications),
    { 'mov/app_notification_record_list_v2': 500 },
    { productReducer: { notificatioNoData: 'api error' } },
  ],
  [
    'a meeting to approve',
    product.requestMeetingDetail('token'),
    { 'sfa_app/api/component/get_notification_meeting_token_detail.html': { STATUS: 0, msg: 'Found' } },
    { productReducer: { meetingResponse: { STATUS: 0, msg: 'Found' } } },
  ],
  [
    'a meeting that the service refuses',
    product.requestMeetingDetail('token'),
    { 'sfa_app/api/component/get_notification_meeting_token_detail.html': { STATUS: 2, msg: 'Unknown meeting' } },
    { productReducer: { meetingResponse: {} }, apiReducer: { error: 'Unknown meeting' } },
  ],
  [
    'recent searches',
    search.requestrecentSearchData(),
    { 'get_recent_searches_by_id/': ok([{ doc_data: { keywords: ['pipe'] } }]) },
    { searchReducer: { getrecentSearch: ['pipe'] } },
  ],
  [
    'the first recent search of a user',
    search.requestrecentSearchData(),
    { 'get_recent_searches_by_id/': ok([]) },
    { searchReducer: { getrecentSearch: [] }, apiReducer: { error: null } },
  ],
  [
    'categories below a category',
    category.requestSubCategory({ cat_id: 7 }),
    { 'restapi/get_categories': ({ query }) => ok([{ ...query, cat_name: 'Pipes' }]) },
    { categoryReducer: { subCategoryData: [{ cat_id: '7', cat_name: 'Pipes' }] } },
  ],
  [
    'a registration, after which the profile is read again',
    seller.requestSellerRgistration(registration),
    { 'restapi/seller_registration': ok([]), 'app_login_api/get_profile': ok({ userid: 1, is_seller: true }) },
    {
      sellerReducer: { sellerRegistrationResponse: { msg: 'Done' } },
      authReducer: { profileData: { is_seller: true } },
    },
    ['app_login_api/get_profile'],
  ],
])('%s', async (_, request, responses, state, followUps = []) => {
  Object.assign(replies, responses);
  await runRequest(request);
  await waitFor(() => {
    expect(
      received
        .map(({ path }) => path)
        .slice(1)
        .sort(),
    ).toEqual(followUps);
    expect(appStore.getState()).toMatchObject({ apiReducer: { loading: false }, ...state });
  });
});

const productState = () => appStore.getState().productReducer;

test.each<PagedCase>([
  [
    'a search',
    product.requestNewSearchingProduct(searched),
    product.requestLoadMoreNewSearch(searched),
    'mobile_search_listing',
    listing_data => ({ listing_data: { listing_data } }),
    () => productState().searchResponseData.listing_data?.listing_data,
  ],
  [
    'products of a keyword',
    product.requestProductList(listed),
    product.loadMore(listed),
    'keyword_search/',
    rows => rows,
    () => productState().productListData,
  ],
  [
    'a micro-category',
    product.requestProductListForMicroCategory(microCat),
    product.requestMoreProductListForMicroCategory(microCat),
    'restapi/micro_categories_produts/',
    RECORDS => ({ RECORDS }),
    () => productState().productListMicroCatData.RECORDS,
  ],
  [
    'own products',
    product.appProdouctRequest(mine),
    product.getMoreAppProductRequest(mine),
    'restapi/product_listing',
    products => ({ products }),
    () => productState().appproductData?.products,
  ],
  [
    'the call log',
    product.requestCalllog(),
    product.requestMoreCalllog({ page: 2 }),
    'restapi/show_call_log',
    user_inquiry_call_logs => ({ user_inquiry_call_logs }),
    () => productState().calllogData.user_inquiry_call_logs,
  ],
  [
    'the contact book',
    product.requestContactbook(),
    product.requestMoreContactbook({ page: 2 }),
    'restapi/show_call_log',
    user_inquiry_call_logs => ({ user_inquiry_call_logs }),
    () => productState().userInquiryContacts.user_inquiry_call_logs,
  ],
  [
    'notifications',
    product.notificationRequest(notifications),
    product.moreNotificationRequest(notifications),
    'mov/app_notification_record_list_v2',
    rows => rows,
    () => productState().notificationData,
  ],
  [
    "a seller's products",
    seller.requestSellerProducts(sellerProducts),
    seller.loadMoreSellerData(sellerProducts),
    'restapi/seller/get-seller-products',
    rows => rows,
    () => appStore.getState().sellerReducer.sellerProductData,
  ],
])('the next page of %s is appended, and ignored after a reload', checkPaging);

test('a slow response for one seller does not replace the next seller', async () => {
  const path = 'restapi/v2/seller_details/';
  const release = holdReply(path, ok({ profile_id: 1 }));
  appStore.dispatch(seller.requestSellerData({ profile_id: 1 }));
  await waitFor(() => expect(received).toHaveLength(1));
  replies[path] = ok({ profile_id: 2 });
  appStore.dispatch(seller.requestSellerData({ profile_id: 2 }));
  await waitFor(() => expect(appStore.getState().sellerReducer.sellerListData).toEqual({ profile_id: 2 }));
  await release();
  expect(appStore.getState().sellerReducer.sellerListData).toEqual({ profile_id: 2 });
});

test('a product response that arrives after its page was left is ignored', async () => {
  const release = holdReply('product_detail_page/', ok([opened]));
  appStore.dispatch(product.requestProductDetail(catalogProduct));
  await waitFor(() => expect(received).toHaveLength(1));
  appStore.dispatch(product.clearMoreFromSeller());
  await release();
  expect(productState().productDetail).toEqual({});
});

test("a seller's no-products message is cleared by the next request", async () => {
  replies['restapi/seller/get-seller-products'] = none;
  appStore.dispatch(seller.requestSellerProducts(sellerProducts));
  await waitFor(() => expect(appStore.getState().sellerReducer.noSellerProductData).toBe('No rows'));
  appStore.dispatch(seller.requestSellerProducts(sellerProducts));
  expect(appStore.getState().sellerReducer.noSellerProductData).toBe('');
});

const renewed = { access_token: 'A2', refresh_token: 'R2' };

test.each<[string, Record<string, Reply>, number[], object]>([
  ['all accepted', {}, [], { apiReducer: { error: null } }],
  ['one refused', { second: busy }, [1], { apiReducer: { error: 'Service busy' } }],
  ['one without a response', { first: undefined }, [0], { apiReducer: { error: genericError } }],
  ['an expired token', { third: { status_code: 401, msg: '' } }, [2], { authReducer: { otpData: renewed } }],
])('several new products: %s', async (_, responses, failed, state) => {
  replies['restapi/sell_on_ov'] = ({ body }) => {
    const name = /name="prod_name"\s+(\w+)/.exec(body)![1];
    return (name in responses ? responses[name] : ok([])) as object;
  };
  replies['app_login_api/refresh_token'] = ok(renewed);
  const form = { kw_id: 1, category_id: 2, price: 3, quantity: 1, unit: 'Kg', currency: 2 };
  appStore.dispatch(
    product.addBulkProductDetailsRequest(['first', 'second', 'third'].map(prod_name => ({ ...form, prod_name }))),
  );
  await waitFor(() =>
    expect(appStore.getState()).toMatchObject({ productReducer: { bulkproductResponse: { failed } }, ...state }),
  );
  expect(received.filter(({ path }) => path === 'restapi/sell_on_ov')).toHaveLength(3);
});

test("a search's next page keeps the banners and updates the counts", () => {
  const page = (rows: number, has_next: boolean) => ({
    listing_data: { listing_data: Array(rows).fill({}), listing_count: rows, pagination: { has_next } },
  });
  appStore.dispatch(product.responseNewSearchingProduct({ ...page(10, true), listing_banner_data: [] }));
  appStore.dispatch(product.addLoadMoreNewSearch(page(3, false)));
  appStore.dispatch(product.addLoadMoreNewSearch());
  const { listing_data, listing_banner_data } = productState().searchResponseData;
  expect(listing_data).toMatchObject({ listing_count: 3, pagination: { has_next: false } });
  expect(listing_data?.listing_data).toHaveLength(13);
  expect(listing_banner_data).toEqual([]);
});

test('some actions act on several slices', () => {
  appStore.dispatch(product.noData('None'));
  expect(appStore.getState()).toMatchObject({ productReducer: { noData: 'None' }, inquiryReducer: { noData: 'None' } });
  appStore.dispatch(category.setCategoryData([{ cat_id: 1, cat_name: 'Steel', children_count: 0 }]));
  appStore.dispatch(search.resetSearchReducer());
  expect(appStore.getState().categoryReducer.categoryData).toEqual([]);
});
