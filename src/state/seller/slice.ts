import type { ApiEnvelope } from '@/services/envelope';
import type { ProductDataItem } from '@/services/home';
import type { SellerDetailRecord, SellerProductsQuery, SellerRegistrationRequest } from '@/services/seller';
import { defineSlice, requestData } from '../defineSlice';

export const seller = defineSlice({
  saved: {
    sellerRegistrationResponse: {} as Partial<ApiEnvelope>,
  },
  notSaved: {
    sellerProductData: [] as ProductDataItem[],
    noSellerProductData: '',
    sellerListData: {} as Partial<SellerDetailRecord>,
  },
});
/** @public */
export const { reducer: sellerReducer, types } = seller;
const { trigger, on, set, append, clear, reset } = seller;

export const requestSellerData = trigger('REQUEST_SELLER_DETAIL_DATA', requestData<{ profile_id: number | string }>);
export const setSellerData = set('SET_ALL_SELLER', 'sellerListData');
export const clearSellerData = clear('CLEAR_ALL_SELLER', 'sellerListData');

/** Clears the previous seller's no-products message. */
export const requestSellerProducts = on('REQUEST_SELLER_PRODUCT_DATA', requestData<SellerProductsQuery>, () => ({
  noSellerProductData: '',
}));
export const setSellerProductData = set('SET_SELLER_PRODUCT_DATA', 'sellerProductData');
export const noSellerProductData = set('NO_SELLER_PRODUCT_DATA', 'noSellerProductData', 'msg');
export const clearSellerProductData = clear({ CLEAR_SELLER_PRODUCT_DATA: 'CLEAR_PRODUCT_DATA' }, 'sellerProductData');
export const loadMoreSellerData = trigger('REQUEST_SELLER_DETAIL_MORE_DATA', requestData<SellerProductsQuery>);
export const setLoadMoreSellerData = append('ADD_TO_SELLER_DETAIL_MORE_DATA', 'sellerProductData');

export const requestSellerRgistration = trigger('REQUEST_SELLER_REGISTRATION', requestData<SellerRegistrationRequest>);
export const setSellerRegData = set('RESPONSE_SELLER_REGISTRATION', 'sellerRegistrationResponse');
export const clearSellerRegistration = clear('CLEAR_SELLER_REGISTRATION', 'sellerRegistrationResponse');

export const resetSellerReducer = reset('RESET_SELLER_REDUCER');
