import type {
  ActiveSwitch,
  BulkProductForm,
  CollectionQuery,
  CustomFieldValues,
  MyProductQuery,
  ProductBasicDetails,
  ProductKey,
} from '@/services/product';
import { requestData } from '../defineSlice';
import { appendTo, product, withoutNoData } from './fields';

const { trigger, set, clear } = product;
type Id = number | string;

// Adding or editing a product, step by step

export const requestGetProductDetail = trigger('GET_REQUEST_PRODUCT_DETAIL', requestData<ProductKey>);
export const setGetProductDetailData = set(
  'GET_RESPONSE_PRODUCT_DETAIL',
  'getProductDetail',
  'getProductDetail',
  withoutNoData,
);
export const cleartGetProductDetailResponse = clear('CLEAR_GET_PRODUCT_DETAIL', 'getProductDetail', 'noData');

/** Without an id the product is a new one. */
export const addProductBasicDetailsRequest = trigger(
  'REQUEST_BASIC_DETAILS',
  (requestData: ProductBasicDetails, id?: Id) => ({ requestData, id }),
);
export const setBasicDetailsResponse = set('RESPONSE_BASIC_DETAILS', 'basicResponse', 'basicResponse', withoutNoData);
export const clearBasicResponse = clear('CLEAR_BASIC_DETAILS', 'basicResponse', 'noData');
trigger('ADD_PRODUCT_BASIC_DETAIL_REQUEST');
trigger('ADD_PRODUCT_BASIC_DETAIL_RESPONSE');

export const availbilityRequest = trigger('REQUEST_AVAILBILITY', (id: Id, requestData: object) => ({
  id,
  requestData,
}));
export const setAvailbilityResponse = set(
  'RESPONSE_AVAILBILITY',
  'availbilityResponse',
  'availbilityResponse',
  withoutNoData,
);
export const clearAvailbilityResponse = clear('CLEAR_AVAILBILITY', 'availbilityResponse', 'noData');

export const getCustomFieldResponse = trigger('REQUEST_CUSTOM_FIELD', (catId: Id, productId: Id, source: string) => ({
  catId,
  productId,
  source,
}));
export const setCustomFieldResponse = set('RESPONSE_CUSTOM_FIELD', 'customField');
export const clearCustomFieldResponse = clear('CLEAR_CUSTOM_FIELD', 'customField', 'noData');
export const postCustomFieldResponse = trigger(
  'POST_REQUEST_CUSTOM_FIELD',
  (catId: Id, productId: Id, source: string, requestData: CustomFieldValues) => ({
    catId,
    productId,
    source,
    requestData,
  }),
);
export const setPostCustomFieldResponse = set('POST_RESPONSE_CUSTOM_FIELD', 'postCustomField');
export const clearPostCustomFieldResponse = clear('POST_CLEAR_CUSTOM_FIELD', 'postCustomField', 'noData');

/** Adds all the products at once. */
export const addBulkProductDetailsRequest = trigger('REQUEST_ADD_BULK_PRODUCT', requestData<BulkProductForm[]>);
export const setBulkProductDetailsResponse = set(
  'RESPONSE_ADD_BULK_PRODUCT',
  'bulkproductResponse',
  'bulkproductResponse',
  withoutNoData,
);
export const clearBulkProductDetailsResponse = clear('CLEAR_ADD_BULK_PRODUCT', 'bulkproductResponse', 'noData');

// The seller's own products

export const myProdouctRequest = trigger('REQUEST_MY_CATALOG_PRODUCT', requestData<CollectionQuery>);
export const setmyProdouctRequest = set(
  'RESPONSE_MY_CATALOG_PRODUCT',
  'myproductData',
  'myproductResponse',
  withoutNoData,
);
export const clearmyProdouct = clear('CLEAR_MY_CATALOG_PRODUCT', 'myproductData', 'myproductNoData');
export const myproductNoData = set('MYPRODUCT_NO_DATA', 'myproductNoData', 'msg');

export const appProdouctRequest = trigger('REQUEST_APP_PRODUCT_LIST', requestData<MyProductQuery>);
export const setappProdouctRequest = set(
  'RESPONSE_APP_PRODUCT_LIST',
  'appproductData',
  'appproductResponse',
  withoutNoData,
);
export const clearappProdouct = clear('CLEAR_APP_PRODUCT_LIST', 'appproductData', 'appproductNoData');
export const appproductNoData = set('APPPRODUCT_NO_DATA', 'appproductNoData', 'msg');
export const getMoreAppProductRequest = trigger('REQUEST_MORE_APP_PRODUCT_LIST', requestData<MyProductQuery>);
export const responseMoreAppProduct = appendTo(
  'RESPONSE_MORE_APP_PRODUCT_LIST',
  'appproductData',
  'products',
  'appproductMoreResponse',
  withoutNoData,
);

export const productcountRequest = trigger('REQUEST_PRODUCT_COUNT');
export const setProdouctCount = set('RESPONSE_PRODUCT_COUNT', 'productCount', 'productCountResponse', withoutNoData);
/** @public */
export const clearProductcount = clear('CLEAR_PRODUCT_COUNT', 'productCount', 'noData');

export const productActiveRequest = trigger('REQUEST_PRODUCT_ACTIVE', requestData<ActiveSwitch>);
export const setProdouctActive = set('RESPONSE_PRODUCT_ACTIVE', 'producactive', 'producactive', withoutNoData);
export const clearProductActive = clear('CLEAR_PRODUCT_ACTIVE', 'producactive');

// The catalogues of a paid seller

export const getSellerCatalog = trigger('GET_SELLER_CATALOG');
export const setSellerCatalog = set('SET_SELLER_CATALOG', 'sellerCatalog');
export const getSellerCategory = trigger('GET_SELLER_CATEGORY', (catalogId: number) => ({ catalogId }));
export const setSellerCategory = set('SET_SELLER_CATEGORY', 'sellerCategory');
export const getSellerPrivateCategory = trigger(
  'GET_SELLER_PRIVATE_CATEGORY',
  (catalogId: number, categoryId: number) => ({
    catalogId,
    categoryId,
  }),
);
export const setSellerPrivateCategory = set('SET_SELLER_PRIVATE_CATEGORY', 'sellerPrivateCategoryDetail');
