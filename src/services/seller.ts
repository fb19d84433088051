import { get, ifSet, post, raw, withFile } from './client';
import type { ApiResponse } from './envelope';
import {
  type BusinessTypeFlags,
  type DialRecord,
  dialShape,
  type Flag,
  type ProductDataItem,
  productRowShape,
  type SellerBadges,
} from './product/records';
import { optional, type Shape } from './shape';

export interface SellerDetailRecord extends DialRecord, SellerBadges, BusinessTypeFlags {
  profile_id: number;
  userid: number;
  co_name?: string;
  /** As base64. */
  co_logo?: string;
  owner_name?: string;
  member_since?: string;
  address?: string;
  city?: string;
  state?: string;
  pincode?: string;
  gst_no?: string;
  /** The number of employees. */
  staff?: string | number;
  /** The year of establishment. */
  estd?: string | number;
  about_us?: string;
  working_days?: { start_day?: string; end_day?: string };
  ifIndustrialLeader?: Flag;
  super_pravella_seller?: Flag;
}

export interface SellerProductsQuery {
  profileId: number | string;
  limit: number;
  offset: number;
  categoryId?: number;
}

export interface SellerRegistrationRequest {
  mobile: string;
  name: string;
  co_name: string;
  pincode: string;
  gst_no: string;
  cin_no: string;
  email: string;
  udyam_no: string;
  /** Whether the seller has logistics of its own. */
  logistic: boolean;
  /** As base64. */
  co_logo: string;
  address: string;
  ifimporter: boolean;
  ifexporter: boolean;
  ifmanu: boolean;
  ifretailer: boolean;
  ifsupplier: boolean;
  ifwholesaler: boolean;
}

const sellerShape = {
  ...dialShape,
  profile_id: 'scalar',
  userid: 'scalar',
  co_name: 'string?',
  co_logo: 'string?',
  owner_name: 'string?',
  member_since: 'string?',
  address: 'string?',
  city: 'string?',
  state: 'string?',
  pincode: 'string?',
  gst_no: 'string?',
  staff: 'scalar',
  estd: 'scalar',
  about_us: 'string?',
  working_days: optional({ start_day: 'string?', end_day: 'string?' }),
} satisfies Shape<SellerDetailRecord>;

export const sellerDetailServices = {
  sellerDetail: ({ profile_id }: { profile_id: number | string }): ApiResponse<SellerDetailRecord> =>
    get('SELLER_DETAIL', { profile_id }, { shape: sellerShape }),

  sellerRegistration: (request: SellerRegistrationRequest): ApiResponse =>
    post('SELLER_REGISTRATION', request, withFile),

  getSellerProducts: ({ profileId, limit, offset, categoryId }: SellerProductsQuery): ApiResponse<ProductDataItem[]> =>
    get(
      'GET_SELLER_PRODUCTS',
      { profile_id: profileId, limit, offset, ...ifSet({ category_id: categoryId }) },
      { ...raw, shape: [productRowShape] },
    ),
};
