import { get, ifSet, post, raw } from './client';
import type { Answer } from './envelope';
import type { ProductDataItem } from './home';
import type { BusinessTypeFlags, DialRecord, Flag, SellerBadges } from './product/records';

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
  working_days?: { start_day: string; end_day: string };
  ifIndustrialLeader?: Flag;
  super_pravella_seller?: Flag;
}

export interface SellerProductsQuery {
  profileId: number;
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

export const sellerDetailServices = {
  sellerDetail: ({ profile_id }: { profile_id: number }): Answer<SellerDetailRecord> =>
    get('SELLER_DETAIL', { profile_id }),

  sellerRegistration: (request: SellerRegistrationRequest): Answer => post('SELLER_REGISTRATION', request),

  getSellerProducts: ({ profileId, limit, offset, categoryId }: SellerProductsQuery): Answer<ProductDataItem[]> =>
    get('GET_SELLER_PRODUCTS', { profile_id: profileId, limit, offset, ...ifSet({ category_id: categoryId }) }, raw),
};
