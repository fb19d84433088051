import { productListServices } from '@/services/product';
import { firstPage } from '../firstPage';
import { ignore, latest, submit } from '../worker';
import * as product from './slice';

const section = { other: ignore, busy: false };
const savedProducts = firstPage(product.setWishListData, product.wishlistNoData);
/** Marks the product as missing, so that the page stops loading. */
const missing = () => product.setProductDetailData();

export const pageWorkers = {
  workProductDetail: latest(product.requestProductDetail, {
    call: a => productListServices.getProductDetail(a.requestData),
    done: ({ data: [first] }) => {
      const data = first?.product_uniq_id && first.product_data?.data;
      if (!data) return missing();
      const { product_id, profile_id, source } = data;
      return [
        product.setProductDetailData(first),
        product.requestProductSimilar(product_id),
        product.requestMoreFromSeller(profile_id),
        product.requestWishListID(),
        product.requestPostRecentProduct({ product_id, source }),
      ];
    },
    other: missing,
    noResponse: missing,
    busy: false,
    // Cancel on the rails' clear, which only happens on leaving: the product itself is also cleared when the stack
    // opens.
    cancelOn: [product.clearMoreFromSeller],
  }),
  workGetProductSimilar: latest(product.requestProductSimilar, {
    ...section,
    call: a => productListServices.getSimilarProduct(a.requestData),
    done: r => product.setProductSimilarData(r.data),
    cancelOn: [product.clearProductSimilarResponse],
  }),
  workGetMoreFromSeller: latest(product.requestMoreFromSeller, {
    ...section,
    call: a => productListServices.getMoreFromSeller(a.requestData),
    done: r => product.setMoreFromSeller(r.data),
    cancelOn: [product.clearMoreFromSeller],
  }),
  workPopstRecentProduct: latest(product.requestPostRecentProduct, {
    ...section,
    call: a => productListServices.postRecentProduct(a.requestData),
  }),

  workGetWishListID: latest(product.requestWishListID, {
    ...section,
    call: productListServices.getWishListIds,
    done: r => product.setWishListIDData(r.data),
    noData: r => product.wishlistNoData(r.msg),
  }),
  workGetWishList: latest(product.requestWishList, {
    call: productListServices.getAllWishList,
    done: savedProducts.done,
    // A failure must not show as an empty wishlist.
    noData: savedProducts.noData,
  }),
  workAddRemoveWishList: submit(product.requestAddRemoveWishList, {
    call: a => productListServices.addRemoveWishList(a.requestData),
    done: r => product.setAddRemoveWishLIst(r),
  }),

  workSendInquiryResponse: submit(product.sendInquiryRequest, {
    call: a => productListServices.sendInquiry(a.requestData),
    done: (r, { routeKey }) => product.setSendInquiryResponse({ ...r, routeKey }),
    busy: false,
  }),
  workWhatsappReplyRequest: submit(product.requestWhatsappReply, {
    call: a => productListServices.getWhatsappReply(a.request),
    done: r => product.responseWhatsappReply(r.data),
    busy: false,
  }),
};
