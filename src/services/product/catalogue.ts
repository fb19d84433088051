import { get, ifSet, type LocalFile, post, raw, upload, withFile } from '../client';
import type { ApiResponse } from '../envelope';
import { optional, recordOf } from '../shape';
import type { ProductKey } from './records';

export interface CollectionQuery {
  source: string;
  catalog_id?: number | string;
  /** "All", "Pending", "Approved" or "Deleted". */
  status?: string;
}

export interface MyProductQuery extends CollectionQuery {
  pageNo: number;
  limit?: number;
}

export interface ActiveSwitch extends ProductKey {
  inactive: boolean;
}

export interface ProductBasicDetails {
  product_name: string;
  product_code?: string;
  product_desc?: string;
  category: number | string;
  brand_name?: string;
  source: string;
  /** Base64; omitted to keep the current image. */
  image?: string;
  catalog_id?: number | string;
  private_category_id?: number | string;
}

export interface BulkProductForm {
  prod_name: string;
  kw_id: number | string;
  category_id: number | string;
  price: number | string;
  quantity: number | string;
  unit: string;
  currency: number | string;
  image?: LocalFile;
}

/** Keyed by the fields' `form_name`. */
export interface CustomFieldValues {
  custom_fields: Record<string, string | string[]>;
}

export interface SellerCatalogRecord {
  catalog_id: number;
  catalog_url: string;
}

export interface PrivateCategoryDetail {
  private_cat_details: { p_cat_id: number; p_cat_name: string }[];
}

export interface CatalogProductRow {
  product_id: number;
  source: string;
  catalog_id?: number;
  product_name: string;
  product_image?: string;
  prod_url?: string;
  category_name?: string;
  price?: string;
  /** Shown as a tag. */
  status_to_show?: string;
  inactive?: boolean;
}

/** Keyed by collection name. */
export type CollectionRecord = Record<string, { category_products: CatalogProductRow[] }>;

export interface MyProductPage {
  products: CatalogProductRow[];
  product_count: number;
}

export interface EditableProductRecord extends ProductKey {
  product_name: string;
  product_description?: string;
  product_code?: string;
  brand_name?: string;
  product_image?: string;
  category_id?: number;
  private_category_id?: number;
  business_kws_id?: number;
}

export interface CustomFieldLabel {
  form_name: string;
  label: string;
  form_field_type: 'TEXT' | 'SELECT' | 'MULTI SELECT' | 'MULTI SELECT CHECK' | 'RADIO';
  /** 1 for a field that must be filled. */
  mandatory?: number | string;
  possible_values?: string[];
  /** The stored value: a string, or an object whose keys are the selected values. */
  prefilled_values?: unknown;
  unit_dd?: { form_name: string; possible_values: Record<string, string>[]; prefilled_values?: string };
}

export type CustomFieldForm = Partial<
  Record<'Price_And_Quantity' | 'Product_Specifications' | 'Trade_Information', { fields_labels: CustomFieldLabel[] }>
>;

const statusFilter = (status?: string) => ifSet({ status: status !== 'All' && status });

/** A product's custom fields depend on its category. */
const customFieldKey = (category_id: number | string, product_id: number | string, source: string) => ({
  product_id,
  source,
  category_id,
});

const ownProductShape = {
  product_id: 'scalar',
  source: 'string',
  catalog_id: 'number?',
  product_name: 'string',
  product_image: 'string?',
  prod_url: 'string?',
  category_name: 'string?',
  status_to_show: 'string?',
} as const;

const editableProductShape = {
  product_id: 'scalar',
  source: 'string?',
  product_name: 'string',
  product_description: 'string?',
  product_code: 'string?',
  brand_name: 'string?',
  product_image: 'string?',
  category_id: 'number?',
  private_category_id: 'number?',
  business_kws_id: 'number?',
} as const;

const sectionShape = optional({
  fields_labels: [
    {
      form_name: 'string',
      label: 'string',
      possible_values: ['string'],
      unit_dd: optional({ form_name: 'string', possible_values: [recordOf('string')], prefilled_values: 'string?' }),
    },
  ],
});

export const catalogueCalls = {
  getSellerCatalog: (): ApiResponse<SellerCatalogRecord[]> =>
    get('SELLER_CATALOG_LIST', {}, { shape: [{ catalog_id: 'number', catalog_url: 'string' }] }),

  getSellerCategory: (catalog_id: number): ApiResponse<{ cat_id: number; cat_name: string }[]> =>
    get('GET_PRIVATE_CATEGORY', { catalog_id }, { shape: [{ cat_id: 'number', cat_name: 'string!' }] }),

  getSellerPrivateCategory: (catalog_id: number, category_id: number): ApiResponse<PrivateCategoryDetail> =>
    get(
      'GET_PRIVATE_CATEGORY',
      { catalog_id, category_id },
      { shape: { private_cat_details: [{ p_cat_id: 'number', p_cat_name: 'string!' }] } },
    ),

  getMyCatalogProduct: ({ source, catalog_id, status }: CollectionQuery): ApiResponse<CollectionRecord[]> =>
    get(
      'MY_CATALOG_PRODUCT',
      { source, ...ifSet({ catalog_id }), offset: 0, limit: 1000, ...statusFilter(status) },
      { shape: [recordOf({ category_products: [ownProductShape] })] },
    ),

  getAppprodouct: ({ source, catalog_id, status, pageNo, limit }: MyProductQuery): ApiResponse<MyProductPage> =>
    get(
      'MY_PRODUCT_LIST',
      {
        source,
        ...ifSet({ catalog_id }),
        ...statusFilter(status),
        page_no: pageNo,
        ...ifSet({ limit }),
      },
      { shape: { products: [ownProductShape], product_count: 'number' } },
    ),

  getProductCount: (): ApiResponse<{ total_category: number }> =>
    get('PRODUCT_CATEGORY_COUNT', {}, { ...raw, shape: { total_category: 'scalar' } }),

  postProductActive: (request: ActiveSwitch): ApiResponse => post('PRODUCT_INACTIVE_ACTIVE', request),

  getProductDetailAddProduct: ({ product_id, source }: ProductKey): ApiResponse<EditableProductRecord[]> =>
    get('GET_PRODUCT_DETAIL', { product_id, source: source || 'CATALOG' }, { shape: [editableProductShape] }),

  basicDetailsRequest: (details: ProductBasicDetails, product_id?: number | string): ApiResponse<ProductKey> =>
    post('ENHANCEMENT_PRODUCT', details, {
      ...withFile,
      query: ifSet({ product_id }),
      shape: { product_id: 'scalar', source: 'string?' },
    }),

  addBulkProductRequest: (form: BulkProductForm): ApiResponse => upload('ADD_BULK_PRODUCT', form),

  getCustomField: (...key: Parameters<typeof customFieldKey>): ApiResponse<CustomFieldForm> =>
    get('CUSTUM_FIELD', customFieldKey(...key), {
      ...raw,
      shape: {
        Price_And_Quantity: sectionShape,
        Product_Specifications: sectionShape,
        Trade_Information: sectionShape,
      },
    }),

  postCustomField: (
    category_id: number | string,
    product_id: number | string,
    source: string,
    values: CustomFieldValues,
  ): ApiResponse => post('CUSTUM_FIELD', values, { query: customFieldKey(category_id, product_id, source) }),

  availbilityRequest: (request: object, product_id: number | string): ApiResponse =>
    post('POST_CAT_PRODUCT', request, { query: { product_id } }),
};
