import { Source } from '@/constants/options';
import type { PickedPicture } from '@/platform/picture';
import type { EditableProductRecord, ProductBasicDetails } from '@/services/product';
import type { FieldError } from '@/utils/validation';

export interface BasicDetails {
  source: string;
  /** 0 while no catalogue is chosen. */
  catalogId: number;
  name: string;
  description: string;
  code: string;
  brand: string;
  /** A featured product's category, looked up by its name. */
  category: number;
  catalogCategory: number;
  privateCategory: number;
  storedImageUrl?: string;
  photo?: PickedPicture;
}

/** The form's error names its field by one of these titles. */
export const titles = {
  name: 'Product Name *',
  description: 'Product Description *',
  code: 'Product Code *',
  brand: 'Brand Name',
  category: 'Category',
  privateCategory: 'Private Category',
  image: 'Product Images *',
};

export const noCategories = { category: 0, catalogCategory: 0, privateCategory: 0 };
export const emptyDetails = { name: '', description: '', code: '', brand: '', ...noCategories };

export const isCatalogSource = (source?: string) => source?.toUpperCase() === Source.catalog;

const withoutTags = (html = '') => html.replace(/<[^>]+>/g, '');

export const detailsOf = (stored: EditableProductRecord): Partial<BasicDetails> => ({
  name: stored.product_name,
  description: withoutTags(stored.product_description),
  code: stored.product_code ?? '',
  brand: stored.brand_name ?? '',
  storedImageUrl: stored.product_image,
  ...(isCatalogSource(stored.source)
    ? {
        source: Source.catalog,
        catalogCategory: stored.category_id ?? 0,
        privateCategory: stored.private_category_id ?? 0,
      }
    : { source: Source.featuredProduct, catalogId: 0, category: stored.business_kws_id ?? 0 }),
});

/** The category that decides the custom fields. */
export const fieldCategoryOf = ({ source, privateCategory, category }: BasicDetails) =>
  isCatalogSource(source) ? privateCategory : category;

export function basicDetailsError(details: BasicDetails): FieldError | undefined {
  const name = details.name.trim();
  const inCatalog = details.catalogId > 0;
  const checks: [fails: boolean, title: string, message: string][] = [
    [!name, titles.name, 'Please enter product name'],
    [!name.includes(' '), titles.name, 'Product name should be 2 word'],
    [!details.description.trim(), titles.description, 'Please enter description'],
    [!details.code.trim(), titles.code, 'Please enter product code'],
    [!(inCatalog ? details.catalogCategory : details.category), titles.category, 'Please select category'],
    [inCatalog && !details.privateCategory, titles.privateCategory, 'Please select private category'],
    [!details.photo && !details.storedImageUrl, titles.image, 'Please add  image'],
  ];
  const failed = checks.find(([fails]) => fails);
  return failed && { errorOnTitle: failed[1], errorDesc: failed[2] };
}

export function basicDetailsBody(details: BasicDetails, stored?: EditableProductRecord): ProductBasicDetails {
  const { description, catalogId, photo } = details;
  const inCatalog = catalogId > 0;
  // An untouched description keeps its markup.
  const isUntouched = description === withoutTags(stored?.product_description);
  const texts = {
    product_name: details.name,
    product_code: details.code,
    product_desc: isUntouched ? stored?.product_description : description,
    category: inCatalog ? details.catalogCategory : details.category,
    brand_name: details.brand,
  };
  const placement = {
    source: stored?.source || details.source,
    ...(inCatalog && { catalog_id: catalogId, private_category_id: details.privateCategory }),
  };
  const image = photo && { image: photo.base64 };
  return stored ? { ...texts, ...placement, ...image } : { ...texts, ...image, ...placement };
}
