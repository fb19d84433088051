import type { Shape } from '../shape';

/** True or 1 counts as yes. */
export type Flag = boolean | number;

/** A company's phone: the masked number plus PIN if there is a PIN, otherwise the plain number. */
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

/** The seller fields of a listing row. */
export interface ListedSeller extends DialRecord, SellerBadges, BusinessTypeFlags {
  profile_id?: number;
  co_name?: string;
  city?: string;
  member_since?: string | number;
  ua_buyer_feedback?: string | number;
}

export interface CustomFields {
  price_range?: { value: string };
  minimum_quantity?: { value: string };
  unit_measure?: { value: string };
}

export interface ProductDataItem {
  product_uniq_id: string;
  product_data: ListedSeller & {
    product_id: number;
    product_name: string;
    long_tail_prod_name?: string;
    product_image?: string;
    source?: string;
    price?: string;
    moq?: number | string;
    unit?: string;
    prod_url?: string;
    /** Only in a category's showcase. */
    custom_field_dict?: CustomFields;
    /** 1 for a product; any other row is a supplier. */
    is_product_record?: number;
    super_pravella_seller_b?: Flag;
  };
}

export interface ProductKey {
  product_id: number | string;
  /** "CATALOG" or "FEATUREDPRODUCT". */
  source?: string;
}

export const dialShape = { default_mobile: 'scalar', mask_number: 'scalar', pin: 'scalar' } satisfies Shape<DialRecord>;

/** The fields that cards rely on, in every kind of product row. */
export const listedProductShape = {
  ...dialShape,
  product_id: 'scalar',
  profile_id: 'scalar',
  product_image: 'string?',
  source: 'string?',
  price: 'scalar',
  moq: 'scalar',
  co_name: 'string?',
  city: 'string?',
  member_since: 'scalar',
  ua_buyer_feedback: 'scalar',
} as const;

export const productRowShape = {
  product_uniq_id: 'string',
  product_data: {
    ...listedProductShape,
    product_name: 'string',
    long_tail_prod_name: 'string?',
    unit: 'string?',
    prod_url: 'string?',
  },
} satisfies Shape<ProductDataItem>;
