/** True or 1 counts as yes. */
export type Flag = boolean | number;

/** How a company is reached: the mask number with the pin where there is a pin, else the plain number. */
export interface DialRecord {
  default_mobile?: string;
  mask_number?: string;
  pin?: string | number;
}

export type BusinessTypeFlags = Partial<
  Record<'ifexporter' | 'ifmanu' | 'ifservice' | 'ifsupplier' | 'ifdistributor' | 'ifimporter' | 'ifretailer', Flag>
>;

export type SellerBadges = Partial<
  Record<'has_veriseal' | 'premium_seller' | 'super_seller' | 'super_premium_seller', Flag>
>;

/** What a result list tells about the seller of a product. */
export interface ListedSeller extends DialRecord, SellerBadges, BusinessTypeFlags {
  profile_id?: number;
  co_name?: string;
  city?: string;
  member_since?: string | number;
  ua_buyer_feedback?: string | number;
}

export interface ProductKey {
  product_id: number | string;
  /** "CATALOG" or "FEATUREDPRODUCT". */
  source?: string;
}
