import { unites_data } from '@/constants/units';
import type { PickedPicture } from '@/platform/picture';
import { isAccepted, isRefused } from '@/services/envelope';
import { searchService } from '@/services/search';
import { typedAmount } from '@/utils/text';

export interface StarterProduct {
  product_name: string;
  price: string;
  unit: string;
  image?: PickedPicture;
  /** Looked up by name; empty until found. */
  category_id: number | '';
  kw_id: number | '';
}

export const emptyProduct: StarterProduct = { product_name: '', price: '', unit: '', category_id: '', kw_id: '' };

export const isUnnamed = ({ product_name }: StarterProduct) => product_name.trim() === '';

/** Digits with one decimal point. */
export function priceOf(typed: string) {
  const [whole, ...decimals] = typedAmount(typed)
    .replace(/[^\d.]/g, '')
    .split('.');
  return decimals.length ? `${whole}.${decimals.join('')}` : whole;
}

export const unitOf = (typed: string) => typed.replace(/[^a-z]/gi, '');

export const getFilterlist = (text: string) =>
  unites_data.filter(({ value }) => value.toLowerCase().startsWith(text.toLowerCase()));

/** Uploads the products in sequence. An expired token ends it: the rest would be refused too. */
export async function uploadProducts(products: StarterProduct[]) {
  const failed: StarterProduct[] = [];
  let hasExpired = false;
  for (const product of products) {
    const response = hasExpired ? undefined : await upload(product);
    hasExpired ||= isRefused(response);
    if (!isAccepted(response)) failed.push(product);
  }
  return { failed, hasExpired };
}

const upload = ({ product_name: name, price, unit, image, category_id, kw_id }: StarterProduct) =>
  searchService.segregationAddProduct({
    prod_name: name,
    kw_id,
    category_id,
    price: price.replace(/\.$/, ''),
    unit,
    image: image && { uri: image.uri, type: image.type, name },
  });
