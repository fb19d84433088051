import { get, ifSet, post, raw } from '../client';
import type { ApiResponse } from '../envelope';
import { optional, type Shape } from '../shape';
import {
  type CustomFields,
  type Flag,
  listedProductShape,
  type ListedSeller,
  type ProductDataItem,
  productRowShape,
  type SellerBadges,
} from './records';

// Query keys by request field. A filter is sent only if it is exactly 1, a switch only if it is exactly true.

const tierFilters = {
  superSellerFilter: 'superSellerFilter',
  premiumSellerFilter: 'premium_seller_filter',
  superPremiumSellerFilter: 'super_premium_seller_filter',
  superPravellaSellerFilter: 'super_pravella_seller_filter',
  buyerFeedBackFilter: 'buyer_feedBack_filter',
};

const sellerFilters = {
  manufacturerFilter: 'manufacturer_filter',
  traderFilter: 'trader_filter',
  exporterFilter: 'exporter_filter',
  distributerFilter: 'distributer_filter',
  ...tierFilters,
  trustedFilter: 'trusted_filter',
};

const searchSwitches = {
  manufacturer: 'manufacturer',
  traders: 'traders',
  exporter: 'exporter',
  wholesaler_or_distributor: 'wholesaler_or_distributor',
};

export interface ProductListQuery extends Partial<Record<keyof typeof sellerFilters, number>> {
  catId?: string | number;
  keyword: string;
  city?: string;
  /** Rows to skip. */
  offset: number;
  limit?: number;
}

export interface NewSearchQuery
  extends Partial<Record<keyof typeof searchSwitches, boolean>>, Partial<Record<keyof typeof tierFilters, number>> {
  per_page: number;
  page: number;
  term: string;
  city?: string;
  limit?: number;
  veriseal?: boolean;
  supplierFilter?: number;
  /** Where the search was started. */
  from?: string;
  userid?: number;
}

export interface MicroCatQuery {
  m_cat_id: number;
  filter: 0 | 1;
  veriseal: 0 | 1;
  city_id: string;
  /** Among "ifmanu", "iftrader", "ifexporter", "ifdistributor". */
  nat_of_business: string[];
  page: number;
  offset: number;
}

export interface ListingBannerQuery {
  sfid: number;
  keyword: string;
  postionId: number;
}

export interface IlclQuery {
  cat_id?: number | string;
  keyword?: string;
}

export interface CitySearchQuery {
  cityKeyword: string;
  limit: number;
}

export interface ListingItem extends ListedSeller {
  product_id: number;
  product_name?: string;
  product_image?: string;
  price?: string;
  price_range?: string;
  moq?: number | string;
  source?: string;
  number_mask?: Flag;
  /** 1 for a product; any other row is a supplier. */
  is_product_record?: number;
  made_in_india?: Flag;
  /** Present for verified sellers. */
  veriseal_url?: string;
  super_pravella_seller?: Flag;
  /** 1 accepts only domestic inquiries, 2 only foreign ones. */
  inq_orig_pref?: number;
  business_type?: string;
  catalog_mobile_url?: string;
  catalog_private_domain?: string;
  /** 11 and 16 industry leader, 15 category leader, 7 to 10 sponsored. */
  position_id?: number;
}

export interface NewSearchResult {
  listing_data?: {
    listing_data: ListingItem[];
    city_chips?: unknown;
    listing_count?: number;
    pagination?: { has_next: boolean };
  };
  /** Paid placements; a row and its product make up one item. */
  listing_banner_data?: (Partial<ListingItem> & { product_details?: Partial<ListingItem> })[];
}

export interface IlclItem extends SellerBadges {
  id: number;
  prod_data: { product_id: number; prod_desc?: string; full_img_path?: string; prod_url?: string; source?: string };
  source?: string;
  co_name?: string;
  city?: string;
  custom_field_dict?: CustomFields;
  default_mobile?: string;
  buyer_feedback?: number | string;
  member_since_year?: string;
  veriseal?: Flag;
  super_pravella_seller?: Flag;
}

/** Leaders and paid placements. A block without rows may come as a list. */
export interface IlclBlocks {
  INDUSTRY_LEADER_DATA?: { industry_leader_data?: IlclItem[] };
  CATEGORY_LEADER_DATA?: { category_leader_data?: IlclItem[] };
  SPONSORED_BANNERS_DATA?: { sponsored_banners_data?: IlclItem[] };
  PRODUCT_SHOWCASE_DATA?: { product_showcase_data?: ProductDataItem[] };
}

export interface MicroCatRecord extends SellerBadges {
  product_id: number;
  is_product_record?: number;
  profile_id?: number;
  full_img_path?: string;
  long_tail_prod_name?: string;
  co_name?: string;
  es_city?: string;
  custom_field_dict?: CustomFields;
  source?: string;
  contact_number?: string;
  buyer_feedback?: number | string;
  member_since_year?: string;
  prod_url?: string;
  super_pravella_seller?: Flag;
}

export interface MicroCatListing {
  RECORDS: MicroCatRecord[];
  /** Total rows of the listing, including promoted ones. */
  TOTAL_RECORD: number;
  category_id?: number;
  super_pravella_data?: MicroCatRecord[];
  super_premium_seller_data?: MicroCatRecord[];
  super_seller_data?: MicroCatRecord[];
}

export interface ShowcaseItem {
  product_id: number;
  product_name?: string;
  product_description?: string;
  product_image?: string;
  price?: string;
  moq?: number | string;
  co_name?: string;
  source?: string;
}

export interface ListingBannerRecord {
  banner_src: string;
  banner_link: string;
}

export interface SimilarCategoryRow {
  /** The image URL. */
  link: string;
  search: string;
}

export interface CityRecord {
  city: string;
  city_id: number | string;
  /** What the picker shows. */
  optionLabel: string;
  state?: string;
  country_code?: string;
  country_name?: string;
}

const listingItemShape = {
  ...listedProductShape,
  product_name: 'string?',
  price_range: 'scalar',
  business_type: 'string?',
  catalog_mobile_url: 'string?',
  catalog_private_domain: 'string?',
} satisfies Shape<ListingItem>;

const searchResultShape = {
  listing_data: optional({ listing_data: [listingItemShape] }),
  listing_banner_data: [{ ...listingItemShape, product_details: optional(listingItemShape) }],
} satisfies Shape<NewSearchResult>;

const customField = optional({ value: 'string' });

/** What leaders and the rows of a micro-category have in common. */
const promotedShape = {
  source: 'string?',
  co_name: 'string?',
  buyer_feedback: 'scalar',
  member_since_year: 'scalar',
  custom_field_dict: optional({ price_range: customField, minimum_quantity: customField, unit_measure: customField }),
} as const;

const leaderShape = {
  ...promotedShape,
  id: 'scalar',
  city: 'string?',
  default_mobile: 'scalar',
  prod_data: { product_id: 'scalar', prod_desc: 'string?', full_img_path: 'string?', source: 'string?' },
} satisfies Shape<IlclItem>;

const showcaseRowShape = {
  ...productRowShape,
  product_data: { ...productRowShape.product_data, custom_field_dict: promotedShape.custom_field_dict },
} satisfies Shape<ProductDataItem>;

const blocksShape = {
  INDUSTRY_LEADER_DATA: optional({ industry_leader_data: [leaderShape] }),
  CATEGORY_LEADER_DATA: optional({ category_leader_data: [leaderShape] }),
  SPONSORED_BANNERS_DATA: optional({ sponsored_banners_data: [leaderShape] }),
  PRODUCT_SHOWCASE_DATA: optional({ product_showcase_data: [showcaseRowShape] }),
} satisfies Shape<IlclBlocks>;

const microRecordShape = {
  ...promotedShape,
  product_id: 'scalar',
  profile_id: 'scalar',
  full_img_path: 'string?',
  long_tail_prod_name: 'string?',
  es_city: 'string?',
  contact_number: 'string?',
} satisfies Shape<MicroCatRecord>;

const microListingShape = {
  RECORDS: [microRecordShape],
  TOTAL_RECORD: 'number',
  super_pravella_data: [microRecordShape],
  super_premium_seller_data: [microRecordShape],
  super_seller_data: [microRecordShape],
} satisfies Shape<MicroCatListing>;

const showcaseShape = {
  product_id: 'scalar',
  product_name: 'string?',
  product_description: 'string?',
  product_image: 'string?',
  price: 'scalar',
  moq: 'scalar',
  co_name: 'string?',
  source: 'string?',
} satisfies Shape<ShowcaseItem>;

export const cityShape = {
  city: 'string',
  city_id: 'scalar',
  optionLabel: 'string',
  state: 'string?',
} satisfies Shape<CityRecord>;

/** Query params for the fields that equal `value`. */
const chosen = <Field extends string>(
  keys: Record<Field, string>,
  request: NoInfer<Partial<Record<Field, unknown>>>,
  value: 1 | true,
) =>
  Object.fromEntries(
    (Object.entries(keys) as [Field, string][]).flatMap(([field, key]) =>
      request[field] === value ? [[key, value]] : [],
    ),
  );

const listQuery = (request: ProductListQuery, supplier_filter?: 1) => ({
  keyword: request.keyword,
  ...ifSet({ supplier_filter, category_id: request.catId, city: request.city }),
  offset: request.offset,
  ...ifSet({ limit: request.limit }),
  ...chosen(sellerFilters, request, 1),
});

const listEndpoint = ({ catId }: ProductListQuery) => (catId ? 'PRODUCT_LIST_CATEGORY' : 'PRODUCT_LIST');

const search = (request: NewSearchQuery): ApiResponse<NewSearchResult | undefined> =>
  get(
    'NEW_SEARCH_PRODUCTLIST',
    {
      per_page: request.per_page,
      page: request.page,
      term: request.city ? `${request.term} in ${request.city}` : request.term,
      ...ifSet({ limit: request.limit }),
      ...chosen(searchSwitches, request, true),
      ...chosen(tierFilters, request, 1),
      ...ifSet({
        veriseal: request.veriseal === true,
        supplier: request.supplierFilter === 1 && 1,
        referrer: request.from,
        userid: request.userid,
      }),
    },
    { shape: optional(searchResultShape) },
  );

export const listingCalls = {
  getAllProduct: (request: ProductListQuery): ApiResponse<ProductDataItem[]> =>
    get(listEndpoint(request), listQuery(request), { ...raw, shape: [productRowShape] }),

  getAllSupplier: (request: ProductListQuery): ApiResponse<ProductDataItem[]> =>
    get(listEndpoint(request), listQuery(request, 1), { ...raw, shape: [productRowShape] }),

  newSearchingProductService: search,

  /** Repeats the filters, or unfiltered rows would follow the filtered first page. */
  loadMoreNewSearchingProductService: search,

  getAllMicroCatProduct: (request: MicroCatQuery): ApiResponse<MicroCatListing> =>
    post('PRODUCT_LIST_MICRO_CAT', request, { ...raw, shape: microListingShape }),

  getILCLProducts: ({ cat_id, keyword }: IlclQuery): ApiResponse<IlclBlocks> =>
    get('PRODUCT_LIST_ILCL', cat_id ? { cat_id } : { keyword }, { ...raw, shape: blocksShape }),

  getProductShowcase: (keyword: string): ApiResponse<ShowcaseItem[]> =>
    get('PRODUCT_SHOWCASE', { keyword }, { ...raw, shape: [showcaseShape] }),

  getAllProductBaner: ({ sfid, keyword, postionId }: ListingBannerQuery): ApiResponse<ListingBannerRecord> =>
    get(
      'GET_BANNER',
      { sfid, keyword, position_id: postionId },
      { ...raw, shape: { banner_src: 'string', banner_link: 'string' } },
    ),

  getSimilarCategories: ({ keyword }: { keyword: string }): ApiResponse<SimilarCategoryRow[]> =>
    get('SIMILAR_CATEGORIES', { keyword }, { ...raw, shape: [{ link: 'string', search: 'string' }] }),

  /** The response is a bare list. */
  getCitiesOnKeyword: ({ cityKeyword, limit }: CitySearchQuery): Promise<CityRecord[] | undefined> =>
    get('SEARCH_CITY', { city_initials: cityKeyword, limit }, { failure: 'silent', bodyShape: optional([cityShape]) }),
};
