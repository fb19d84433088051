import { type NewSearchResult, productListServices } from '@/services/product';
import { firstPage } from '../firstPage';
import { ignore, latest } from '../worker';
import * as product from './slice';

const rowsFound = ({ listing_data, listing_banner_data = [] }: Partial<NewSearchResult>) => [
  ...(listing_data?.listing_data ?? []),
  ...listing_banner_data,
];

const searchHandlers = firstPage<NewSearchResult | undefined>(
  found => product.responseNewSearchingProduct(found ?? {}),
  product.noDataProductList,
  found => found && rowsFound(found),
);
const productHandlers = firstPage(product.setProductListData, product.noDataProductList);

/** An optional section: it stays empty if its request fails. */
const section = { other: ignore, busy: false };

export const listingWorkers = {
  workNewSearchProductList: latest(product.requestNewSearchingProduct, {
    call: a => productListServices.newSearchingProductService(a.searchRequestJson),
    ...searchHandlers,
    noData: r => [product.clearNewSearchingProduct(), ...searchHandlers.noData(r)],
    other: r => [product.clearNewSearchingProduct(), ...searchHandlers.other(r)],
  }),
  workLoadMoreNewSearchProductList: latest(product.requestLoadMoreNewSearch, {
    call: a => productListServices.loadMoreNewSearchingProductService(a.searchRequestJson),
    done: r => product.addLoadMoreNewSearch(r.data),
    other: ignore,
    cancelOn: [product.requestNewSearchingProduct, product.clearNewSearchingProduct, product.resetProductReducer],
  }),
  workProductShowcaseRequest: latest(product.requestProductShowcase, {
    ...section,
    call: a => productListServices.getProductShowcase(a.requestData),
    done: r => product.setProductShowcase(r.data),
  }),

  workGetProductList: latest(product.requestProductList, {
    call: a => productListServices.getAllProduct(a.requestData),
    ...productHandlers,
    noData: r => [product.clearProductListData(), ...productHandlers.noData(r)],
    busy: false,
  }),
  workGetSupplierList: latest(product.requestProductList, {
    ...section,
    call: a => productListServices.getAllSupplier(a.requestData),
    done: r => product.setSupplierListData(r.data),
  }),
  workLoadMore: latest(product.loadMore, {
    call: a => productListServices.getAllProduct(a.requestData),
    done: r => product.addToProductList(r.data),
    noData: r => product.noData(r.msg),
    other: ignore,
    cancelOn: [product.requestProductList, product.clearProductListData, product.resetProductReducer],
  }),
  workGetProductBanerList: latest(product.requestBanerData, {
    call: a => productListServices.getAllProductBaner(a.requestData),
    done: r => product.setBanerData(r.data),
    other: ignore,
  }),
  workGetSimilarCategory: latest(product.requestSimilarCategories, {
    call: a => productListServices.getSimilarCategories(a.requestSimilarData),
    done: r => product.setResponseSimilarCategories(r.data),
    other: ignore,
  }),
  workILCLRequest: latest(product.requestILCLProduct, {
    call: a => productListServices.getILCLProducts(a.requestJson),
    done: r => product.responseILCLProduct(r.data),
    noData: r => product.noDataILCLProduct(r.msg),
    busy: false,
  }),

  workGetProductMicroCatListRequest: latest(product.requestProductListForMicroCategory, {
    call: a => productListServices.getAllMicroCatProduct(a.requestData),
    ...firstPage(product.responseProductListForMicroCategory, product.noDataProductListMicroCat, listing => [
      ...(listing.RECORDS ?? []),
      ...(listing.super_pravella_data ?? []),
      ...(listing.super_premium_seller_data ?? []),
      ...(listing.super_seller_data ?? []),
    ]),
    busy: false,
  }),
  workGetMoreProductMicroCatListRequest: latest(product.requestMoreProductListForMicroCategory, {
    ...section,
    call: a => productListServices.getAllMicroCatProduct(a.requestData),
    done: r => product.responseMoreProductListForMicroCategory(r.data),
    cancelOn: [
      product.requestProductListForMicroCategory,
      product.clearProductListMicroCat,
      product.resetProductReducer,
    ],
  }),

  workSearchCityRequest: latest(product.requestSearchCity, {
    ...section,
    call: a => productListServices.getCitiesOnKeyword(a.requestData),
    accept: Array.isArray,
    done: r => product.responseSearchCity(r),
    cancelOn: [product.clearSearchCities],
  }),
};
