import type { AppState } from '@/state';
import { clearAllNoData } from '@/state/account/slice';
import { clearError } from '@/state/api/slice';
import { clearBuyleadBalance } from '@/state/home/slice';
import { clearBuyleadlistList } from '@/state/inquiry/slice';
import * as product from '@/state/product/slice';
import { clearCatResponse, clearFinalPostByResponse } from '@/state/requirement/slice';
import { clearSearchData } from '@/state/search/slice';
import { clearSellerData, clearSellerProductData } from '@/state/seller/slice';
import { makeStack } from './makeStack';

export const clearPendingError = (state: AppState) => (state.apiReducer.error == null ? undefined : clearError());

/** Clears the state of product pages and listings. */
const productResets = {
  onStateChange: [clearAllNoData()],
  onFocus: [
    product.cleartProductDetailResponse(),
    clearSearchData(),
    clearCatResponse(),
    product.noDataProductList(''),
  ],
  onBlur: [
    product.noDataProductList(''),
    product.clearProductListData(),
    product.clearILCLProduct(),
    product.clearProductListMicroCat(),
    product.removeProductShowcase(),
    product.removeAllFilter(),
    product.clearContactbookResponse(),
    product.clearCalllogResponse(),
    clearSearchData(),
    clearCatResponse(),
    product.clearBasicResponse(),
    product.clearAvailbilityResponse(),
    product.clearCustomFieldResponse(),
    product.cleartGetProductDetailResponse(),
  ],
};

export const AuthNavigation = makeStack('AuthNavigation');
export const HomeStackNavigations = makeStack('HomeStackNavigations', {
  onFocus: [clearBuyleadBalance()],
  onBlur: [clearPendingError],
});
export const SearchStackNavigations = makeStack('SearchStackNavigations');
export const SellerStackNavigations = makeStack('SellerStackNavigations', {
  onFocus: [clearSellerData()],
  onBlur: [clearSellerData(), clearSellerProductData()],
});
export const InquiryStackNavigations = makeStack('InquiryStackNavigations', {
  onStateChange: [clearAllNoData()],
  onBlur: [clearBuyleadlistList()],
});
export const PostbyreqStackNavigations = makeStack('PostbyreqStackNavigations', {
  onFocus: [clearSearchData(), clearCatResponse(), clearFinalPostByResponse()],
  onBlur: [clearSearchData(), clearFinalPostByResponse(), clearCatResponse()],
});
export const AccountStackNavigations = makeStack('AccountStackNavigations', { onOpen: [clearAllNoData()] });
export const ProductStackNavigations = makeStack('ProductStackNavigations', productResets);
export const PaymentStackNavigations = makeStack('PaymentStackNavigator');
export const CategoryStackNavigations = makeStack('CategoryStackNavigations');
export const MicrocategoryStackNavigations = makeStack('MicrocategoryListingStackNavigations', productResets);
export const OtherStackNavigations = makeStack('OtherStackNavigations');
