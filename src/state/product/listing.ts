import type {
  CitySearchQuery,
  IlclQuery,
  ListingBannerQuery,
  MicroCatQuery,
  NewSearchQuery,
  NewSearchResult,
  ProductListQuery,
} from '@/services/product';
import { requestData, requestJson } from '../defineSlice';
import { appendTo, product, withoutNoData } from './fields';

const { trigger, on, set, append, clear } = product;
const searchRequest = (searchRequestJson: NewSearchQuery) => ({ searchRequestJson });

// Search results

export const requestNewSearchingProduct = trigger('REQUEST_NEW_SEARCHING_PRODUCTLIST', searchRequest);
export const responseNewSearchingProduct = set('RESPONSE_NEW_SEARCHING_PRODUCTLIST', 'searchResponseData');
export const clearNewSearchingProduct = clear('CLEAR_NEW_SEARCHING_PRODUCTLIST', 'searchResponseData', 'productsList');
export const requestLoadMoreNewSearch = trigger('REQUEST_ADD_LOADMORE_NEW_SERACH', searchRequest);
/** Keeps the first page's banners; counts and pagination come from the latest page. */
export const addLoadMoreNewSearch = on(
  'ADD_LOADMORE_NEW_SEARCH',
  (loadMoreData?: NewSearchResult) => ({ loadMoreData }),
  ({ loadMoreData }, { searchResponseData: current }) => {
    if (!loadMoreData) return {};
    const { listing_data = [], city_chips, listing_count, pagination } = loadMoreData.listing_data ?? {};
    const rows = [...(current.listing_data?.listing_data ?? []), ...listing_data];
    return {
      searchResponseData: { ...current, listing_data: { listing_data: rows, city_chips, listing_count, pagination } },
    };
  },
);
/** @public */
export const productsList = set('PRODUCT_LIST_RESPONSE', 'productsList');

export const requestProductShowcase = trigger('REQUEST_PRODUCT_SHOWCASE', requestData<string>);
export const setProductShowcase = set(
  'SET_PRODUCT_SHOWCASE',
  'productShowcaseData',
  'productShowcaseData',
  withoutNoData,
);
export const removeProductShowcase = clear('REMOVE_PRODUCT_SHOWCASE', 'productShowcaseData', 'noData');

// Products and suppliers of a keyword or a category

export const requestProductList = trigger('REQUEST_PRODUCT_LIST', requestData<ProductListQuery>);
export const setProductListData = set('RESPONSE_PRODUCT_LIST', 'productListData', 'data', withoutNoData);
export const loadMore = trigger('LOAD_MORE', requestData<ProductListQuery>);
export const addToProductList = append('ADD_TO_PRODUCT_LIST', 'productListData', 'data', { noDataProductList: '' });
/** The account slice clears one of its fields on the same action type. */
export const clearProductListData = clear(
  'CLEAR_SEARCH_RESPONSE',
  'productListData',
  'productBanerData',
  'supplierListData',
  'noData',
);
export const noDataProductList = set('NO_DATA_PRODUCT_LIST', 'noDataProductList');
export const clearNoDataProductList = clear('CLEAR_NO_DATA_PRODUCT_LIST', 'noDataProductList');

/** @public */
export const requestSupplierList = trigger('REQUEST_SUPPLIER_LIST', requestData<ProductListQuery>);
export const setSupplierListData = set('RESPONSE_SUPPLIER_LIST', 'supplierListData', 'data', withoutNoData);
export const clearSupplierResponse = clear('CLEAR_SUPPLIER_RESPONSE', 'supplierListData', 'noData');
trigger('ADD_TO_SUPPLIER_LIST');

export const requestBanerData = trigger('REQUEST_PRODUCT_BANER_DATA', requestData<ListingBannerQuery>);
export const setBanerData = set('SET_ALL_BANER', 'productBanerData', 'data');

export const requestSimilarCategories = trigger(
  'REQUEST_SIMILAR_CATEGORIES',
  (requestSimilarData: { keyword: string }) => ({
    requestSimilarData,
  }),
);
export const setResponseSimilarCategories = set(
  'RESPONSE_SIMILAR_CATEGORIES',
  'similarCategoryData',
  'responseSimilarData',
  withoutNoData,
);

export const requestILCLProduct = trigger('REQEUST_ILCL_PRODUCT', requestJson<IlclQuery>);
export const responseILCLProduct = set('RESPOSNE_ILCL_PRODUCT', 'ilclProduct');
export const clearILCLProduct = clear('CLEAR_ILCL_PRODUCT', 'ilclProduct');
export const noDataILCLProduct = set('NO_DATA_ILCL_PRODUCT', 'noDataILCLProduct');

// Products of a micro-category

export const requestProductListForMicroCategory = trigger('REQUEST_MICRO_CAT_PRODUCT_LIST', requestData<MicroCatQuery>);
export const responseProductListForMicroCategory = set('RESPONSE_MICRO_CAT_PRODUCT_LIST', 'productListMicroCatData');
export const clearProductListMicroCat = clear('CLEAR_MICRO_CAT_PRODUCT_LIST', 'productListMicroCatData');
export const requestMoreProductListForMicroCategory = trigger(
  'REQUEST_MORE_MICRO_CAT_PRODUCT_LIST',
  requestData<MicroCatQuery>,
);
export const responseMoreProductListForMicroCategory = appendTo(
  'RESPONSE_MORE_MICRO_CAT_PRODUCT_LIST',
  'productListMicroCatData',
  'RECORDS',
  'productListMoreMicroCatData',
);
export const noDataProductListMicroCat = set('NO_DATA_MICRO_CAT_LIST', 'noDataMicroCatList');
export const clearNoDataProductListMicroCat = clear('CLEAR_NO_DATA_MICRO_CAT_LIST', 'noDataMicroCatList');

// Filters and cities

export const requestSearchCity = trigger('SEARCH_CITY_REQUEST', requestData<CitySearchQuery>);
export const responseSearchCity = set('SEARCH_CITY_RESPONSE', 'searchCities', 'searchCityResponse', withoutNoData);
export const clearSearchCities = clear('CLEAR_SEARCH_CITIES', 'searchCities', 'noData');

export const setAppliedFilters = set('SET_FILTER_JSON', 'filters', 'filters', withoutNoData);
export const removeAllFilter = clear('REMOVE_ALL_FILTER', 'filters', 'noData');
/** @public */
export const setAppliedSearchingFilters = set(
  'SET_FILTER_SEARCHING_JSON',
  'searchFilterJson',
  'searchFilterJson',
  withoutNoData,
);
/** @public */
export const removeAllSearchingFilter = clear('REMOVE_ALL_FILTER_SEARCHING', 'searchFilterJson', 'noData');
