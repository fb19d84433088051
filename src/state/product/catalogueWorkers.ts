import { genericError } from '@/constants/responses';
import { hasCode, isAccepted, isSuccess, only200 } from '@/services/envelope';
import { type BulkProductForm, productListServices } from '@/services/product';
import { setError } from '../api/slice';
import { requestRefreshToken } from '../auth/slice';
import { firstPage, withAlert } from '../firstPage';
import { requestCat } from '../requirement/slice';
import { ignore, latest, report, reportFailure, showGenericError, submit } from '../worker';
import * as product from './slice';

/** Uploads the products in parallel. The result is the first failure, or else the last response. */
async function addProducts(forms: BulkProductForm[]): Promise<product.BulkAddResponse> {
  const noResponse = { status_code: '', msg: genericError, data: undefined };
  const responses = await Promise.all(forms.map(productListServices.addBulkProductRequest));
  const failed = responses.flatMap((response, index) => (isAccepted(response) ? [] : index));
  return { ...(responses.at(failed[0] ?? -1) ?? noResponse), failed };
}

/** 204 means an empty list. */
const listOrNone = {
  accept: (response: unknown) => hasCode(response, [200, 204]),
  busy: false,
};

export const catalogueWorkers = {
  workGetProductDetail: latest(product.requestGetProductDetail, {
    call: a => productListServices.getProductDetailAddProduct(a.requestData),
    done: r =>
      r.data.length > 0
        ? [requestCat({ product_name: r.data[0].product_name }), product.setGetProductDetailData(r)]
        : report(r),
    other: ignore,
  }),
  workBasicResponse: submit(product.addProductBasicDetailsRequest, {
    call: ({ requestData, id }) =>
      productListServices.basicDetailsRequest({ ...requestData, source: requestData.source || 'FEATUREDPRODUCT' }, id),
    done: r => product.setBasicDetailsResponse(r),
  }),
  workAvailbilityResponse: submit(product.availbilityRequest, {
    call: a => productListServices.availbilityRequest(a.requestData, a.id),
    done: r => product.setAvailbilityResponse(r),
  }),
  workGetCustomField: latest(product.getCustomFieldResponse, {
    call: a => productListServices.getCustomField(a.catId, a.productId, a.source),
    done: r => product.setCustomFieldResponse(r.data),
    noData: ignore, // the form decides whether that is a failure
    refused: () => [requestRefreshToken(), showGenericError()],
    other: reportFailure,
    noResponse: showGenericError,
  }),
  workPostCustomField: submit(product.postCustomFieldResponse, {
    call: a => productListServices.postCustomField(a.catId, a.productId, a.source, a.requestData),
    accept: r => isSuccess(r) && Boolean(r.success),
    done: r => product.setPostCustomFieldResponse(r),
  }),
  workAddBulkProductResponse: submit(product.addBulkProductDetailsRequest, {
    call: a => addProducts(a.requestData),
    done: r => product.setBulkProductDetailsResponse(r),
    refused: r => [product.setBulkProductDetailsResponse(r), requestRefreshToken(), setError('')],
    other: r => [product.setBulkProductDetailsResponse(r), report(r)],
  }),

  workGetMyCatalogProduct: latest(product.myProdouctRequest, {
    call: a => productListServices.getMyCatalogProduct(a.requestData),
    ...firstPage(product.setmyProdouctRequest, product.myproductNoData),
  }),
  workGetAppprodouct: latest(product.appProdouctRequest, {
    call: a => productListServices.getAppprodouct(a.requestData),
    ...withAlert(firstPage(product.setappProdouctRequest, product.appproductNoData, page => page?.products)),
    noResponse: () => product.appproductNoData('No Data'),
  }),
  workGetMoreAppprodouct: latest(product.getMoreAppProductRequest, {
    call: a => productListServices.getAppprodouct(a.requestData),
    done: r => product.responseMoreAppProduct(r.data),
    noData: ignore,
    cancelOn: [product.appProdouctRequest, product.clearappProdouct, product.resetProductReducer],
  }),
  workGetProductCount: latest(product.productcountRequest, {
    call: productListServices.getProductCount,
    done: r => product.setProdouctCount(r.data),
    noData: ignore,
  }),
  workGetProductActive: submit(product.productActiveRequest, {
    call: a => productListServices.postProductActive(a.requestData),
    done: r => product.setProdouctActive(r.msg),
  }),

  workGetSellerCatalogRequest: latest(product.getSellerCatalog, {
    ...listOrNone,
    call: productListServices.getSellerCatalog,
    done: r => product.setSellerCatalog(r.data),
  }),
  workGetSellerCategoryRequest: latest(product.getSellerCategory, {
    ...listOrNone,
    call: a => productListServices.getSellerCategory(a.catalogId),
    done: r => product.setSellerCategory(r.data),
  }),
  workGetSellerPrivateCategoryRequest: latest(product.getSellerPrivateCategory, {
    call: a => productListServices.getSellerPrivateCategory(a.catalogId, a.categoryId),
    accept: only200,
    done: r => product.setSellerPrivateCategory(r.data),
    busy: false,
  }),
};
