import { get, post, raw } from '../client';
import type { ApiResponse } from '../envelope';
import { loginHeader } from '../headers';
import { optional, type Shape } from '../shape';
import {
  type DialRecord,
  dialShape,
  type Flag,
  type ProductDataItem,
  type ProductKey,
  productRowShape,
  type SellerBadges,
} from './records';

export interface ProductDetailRecord {
  product_uniq_id: string;
  product_data: {
    data: DialRecord &
      SellerBadges & {
        product_id: number;
        profile_id: number;
        source: string;
        product_name?: string;
        product_description?: string;
        product_image?: string;
        prod_url?: string;
        price?: string;
        moq?: number | string;
        member_since?: string;
        co_name?: string;
        city?: string;
        address?: string;
        industrialLeader?: Flag;
        super_pravella_seller_package?: Flag;
        shippingDetails?: unknown;
        has_custom_fields?: Flag;
        /** JSON, sometimes double-encoded; "null" means none. */
        custom_field_data_meta_info?: string;
      };
    owner_name?: string;
    materialData?: unknown;
    colorData?: unknown;
    keyFeatures?: string[];
  };
}

const productDetailShape = {
  product_uniq_id: 'scalar',
  product_data: {
    data: {
      ...dialShape,
      product_id: 'scalar',
      profile_id: 'scalar',
      source: 'string',
      product_name: 'string?',
      product_image: 'string?',
      prod_url: 'string?',
      price: 'scalar',
      moq: 'scalar',
      member_since: 'scalar',
      co_name: 'string?',
      city: 'string?',
      address: 'string?',
    },
    owner_name: 'string?',
    keyFeatures: ['string'],
  },
} satisfies Shape<ProductDetailRecord>;

export interface InquiryRequest {
  Quantity?: string | number;
  Quantity_unit?: string;
  city_id?: string | number;
  mobile?: string | number;
  product_id?: string;
  source?: string;
  /** "SELLER" where the inquiry is about the company, not about a product. */
  from_page?: string;
  seller_userid?: number;
  seller_profile_id?: number;
}

export interface WhatsappRequest {
  product_id: number | string;
  product_source?: string;
}

/** Whether the product is now in the wishlist. */
export interface WishlistToggle {
  isEnable?: boolean;
}

/** Forms use 0 for "nothing selected". */
const filled = (value: string | number = '') => (Number(value) === 0 ? '' : value);

export const pageCalls = {
  getProductDetail: ({ product_id, source }: ProductKey): ApiResponse<ProductDetailRecord[]> =>
    get(
      'PRODUCT_DETAIL',
      { product_id, source: source || 'CATALOG' },
      { failure: 'silent', shape: [productDetailShape] },
    ),

  getSimilarProduct: (product_id: number): ApiResponse<ProductDataItem[]> =>
    get('SIMILAR_PRODUCT', { product_id }, { headers: loginHeader, ...raw, shape: [productRowShape] }),

  getMoreFromSeller: (profile_id: number): ApiResponse<ProductDataItem[]> =>
    get('MORE_FROM_THIS_SELLER', { profile_id }, { headers: loginHeader, ...raw, shape: [productRowShape] }),

  getAllWishList: (): ApiResponse<ProductDataItem[]> =>
    get('WISH_LIST', { details_type: 1 }, { ...raw, shape: [productRowShape] }),

  getWishListIds: (): ApiResponse<{ product_id: number | string }[]> =>
    get('WISH_LIST', {}, { failure: { data: [] }, shape: [{}] }),

  addRemoveWishList: (product: ProductKey): ApiResponse<unknown, WishlistToggle> =>
    post('ADD_REMOVE_WISHLIST', product),

  postRecentProduct: (product: ProductKey): ApiResponse => post('POST_RECENT_PRODUCT_NEW', product, raw),

  sendInquiry: (request: InquiryRequest): ApiResponse<{ seller_profile_id?: number } | undefined> =>
    post(
      'SEND_INQUIRY',
      {
        quantity: filled(request.Quantity),
        city_id: filled(request.city_id),
        mobile: filled(request.mobile),
        unit: request.Quantity_unit,
        from_page: request.from_page,
        product_id: filled(request.product_id) || undefined,
        source: request.source || undefined,
        seller_userid: request.seller_userid || undefined,
        seller_profile_id: request.seller_profile_id || undefined,
      },
      { failure: { data: {} }, shape: optional({ seller_profile_id: 'scalar' }) },
    ),

  getWhatsappReply: (request: WhatsappRequest): ApiResponse<{ redirectUrl?: string }> =>
    post('WHATSAPP_REPLY', request, { shape: { redirectUrl: 'string?' } }),
};
