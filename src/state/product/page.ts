import type { InquiryRequest, ProductKey, WhatsappRequest } from '@/services/product';
import { request, requestData } from '../defineSlice';
import { product, withoutNoData } from './fields';

const { trigger, set, clear } = product;

// A product and what is shown with it

export const requestProductDetail = trigger('REQUEST_PRODUCT_DETAIL', requestData<ProductKey>);
export const setProductDetailData = set('RESPONSE_PRODUCT_DETAIL', 'productDetail', 'productDetail', withoutNoData);
export const cleartProductDetailResponse = clear('CLEAR_PRODUCT_DETAIL', 'productDetail', 'noData');

export const requestProductSimilar = trigger('REQUEST_PRODUCT_SIMILAR', requestData<number>);
export const setProductSimilarData = set(
  { RESPONSE_PRODUCT_SIMILER: 'RESPONSE_PRODUCT_SIMILAR' },
  'similarProduct',
  'data',
  withoutNoData,
);
export const clearProductSimilarResponse = clear('CLEAR_SIMILAR_RESPONSE', 'similarProduct', 'noData');

export const requestMoreFromSeller = trigger('REQUEST_MORE_FROM_SELLER', requestData<number>);
export const setMoreFromSeller = set('RESPONSE_MORE_FROM_SELLER', 'moreFromSeller', 'data', withoutNoData);
export const clearMoreFromSeller = clear('CLEAR_MORE_FROM_SELLER_RESPONSE', 'moreFromSeller', 'noData');

export const requestPostRecentProduct = trigger('REQUEST_POST_RECENT_PRODUCT', requestData<ProductKey>);
set('RESPONSE_POST_RECENT_PRODUCT', 'postRecentProduct');
/** @public */
export const clearPostRecentProduct = clear('CLEAR_POST_RECENT_PRODUCT', 'postRecentProduct');

// Wishlist

export const requestWishListID = trigger('REQUEST_WISH_LIST_ID');
export const setWishListIDData = set('RESPONSE_WISH_LIST_ID', 'wishListIDData', 'wishListIDData', withoutNoData);
export const clearWishListIDResponse = clear('CLEAR_WISH_LIST_ID', 'wishListIDData', 'noData');

export const requestWishList = trigger('REQUEST_WISH_LIST');
export const setWishListData = set('RESPONSE_WISH_LIST', 'wishtListData', 'wishListData', { wislistNoData: '' });
/** @public */
export const clearWishListResponse = clear('CLEAR_WISH_LIST', 'wishtListData', 'noData');
export const wishlistNoData = set('WISHLIST_NO_DATA', 'wislistNoData');

export const requestAddRemoveWishList = trigger('REQUEST_ADD_REMOVE_WISH_LIST', requestData<ProductKey>);
export const setAddRemoveWishLIst = set(
  'RESPONSE_ADD_REMOVE_WISH_LIST',
  'addRemoveWishList',
  'addRemoveWishList',
  withoutNoData,
);
export const clearAddRemoveWishListResponse = clear('CLEAR_ADD_REMOVE_WISH_LIST', 'addRemoveWishList', 'noData');

// Contacting the seller

/** `routeKey` names the screen that confirms the inquiry. */
export const sendInquiryRequest = trigger('REQUEST_SEND_INQUIRY', (requestData: InquiryRequest, routeKey?: string) => ({
  requestData,
  routeKey,
}));
export const setSendInquiryResponse = set('RESPONSE_SEND_INQUIRY', 'sendInqResponse', 'sendInqResponse', withoutNoData);
export const clearSendInquiryResponse = clear('CLEAR_SEND_INQUIRY', 'sendInqResponse', 'noData');

export const requestWhatsappReply = trigger('REQUEST_WHATSAPP_REPLY', request<WhatsappRequest>);
export const responseWhatsappReply = set('RESPONSE_WHATSAPP_REPLY', 'whatsappReply');
export const clearWhatsappReply = clear('CLEAR_WHATSAPP_REPLY', 'whatsappReply');
