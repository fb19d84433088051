import { get, ifSet, type LocalFile, post, raw, upload } from './client';
import type { ApiResponse } from './envelope';

type KeywordSuggestion = string;

/** A category that matches a product name. */
export interface KeywordCategoryRow {
  keyword: string;
  category_id: number;
  kw_id: number;
}

export interface CategoryNodeRecord {
  cat_id: number;
  cat_name: string;
  cat_img?: string;
  /** 0 opens the products, 1 the next level's screen; more expand in place. */
  children_count: number;
}

export interface RecentSearchRecord {
  doc_data: { keywords: string[] };
}

interface FirstProductForm {
  prod_name: string;
  kw_id: number | string;
  category_id: number | string;
  price: number | string;
  unit: string;
  image?: LocalFile;
}

const rupees = 2;

const categoryNodes = {
  ...raw,
  shape: [{ cat_id: 'scalar', cat_name: 'string!', cat_img: 'string?', children_count: 'number' }],
} as const;

export const searchService = {
  getSearch: (keyword: string): ApiResponse<KeywordSuggestion[]> =>
    get('SEARCH_KEYWORD', {}, { segment: keyword, ...raw, shape: ['string'] }),

  getSearchKeywordID: (product_name: string): ApiResponse<KeywordCategoryRow[]> =>
    get(
      'CATEGORY_KEYWORD_ID',
      { product_name },
      { ...raw, shape: [{ keyword: 'string', category_id: 'scalar', kw_id: 'scalar' }] },
    ),

  /** Uploads a product during seller registration. */
  segregationAddProduct: ({ prod_name, kw_id, category_id, price, unit, image }: FirstProductForm): ApiResponse =>
    upload('UPLOAD_PRODUCT', { prod_name, kw_id, category_id, price, quantity: 1, unit, currency: rupees, image }, raw),

  getAllCategories: (cate_id: number | string): ApiResponse<CategoryNodeRecord[]> =>
    get('GET_CATEGORY', ifSet({ cate_id }), categoryNodes),

  getSubCategories: (cat_id: number | string): ApiResponse<CategoryNodeRecord[]> =>
    get('GET_CATEGORY', ifSet({ cat_id }), categoryNodes),

  getMicroCategories: (sub_cat_id: number | string): ApiResponse<CategoryNodeRecord[]> =>
    get('MICRO_CATE', ifSet({ sub_cat_id }), categoryNodes),

  postRecentSearch: (keyword: string): ApiResponse =>
    post('POST_RECENT_SERACH', {}, { segment: '', query: { keyword }, ...raw }),

  getRecentSearch: (): ApiResponse<RecentSearchRecord[]> =>
    post('GET_RECENT_SERACH', {}, { ...raw, shape: [{ doc_data: { keywords: ['string'] } }] }),
};
