import type { PickedPicture } from '@/platform/picture';
import type { BulkProductForm } from '@/services/product';
import { isAmount } from '@/utils/validation';

export interface BulkProductRow {
  /** Stays the same when an earlier row is removed. */
  id: number;
  productName: string;
  quantity: string;
  unit: string;
  price: string;
  /** A `value` of `currencies`, or 0. */
  currencyName: number;
  image?: PickedPicture;
  /** Both come from the picked suggestion. */
  kw_id: number;
  productCategoryId: number;
  /** The service has accepted it: it is locked and never sent again. */
  isAdded?: boolean;
}

export const rowLimits = { min: 3, max: 5 };

export const currencies = [
  { label: 'INR', value: 2 },
  { label: 'USD', value: 1 },
];

export const noKeyword = { kw_id: 0, productCategoryId: 0 };

export const emptyRow = (id: number): BulkProductRow => ({
  id,
  productName: '',
  quantity: '',
  unit: '',
  price: '',
  currencyName: 0,
  ...noKeyword,
});

export type RowErrors = Partial<Record<'name' | 'image' | 'quantity' | 'unit' | 'price' | 'currency', string | false>>;

export const rowErrors = (row: BulkProductRow): RowErrors => ({
  name: row.productName
    ? !row.kw_id && !row.productCategoryId && 'Please select product name'
    : 'Please enter product name',
  image: !row.image && 'Please select image',
  quantity: !isAmount(row.quantity) && 'Please enter quantity',
  unit: !row.unit && 'Please select unit',
  price: !isAmount(row.price) && 'Please enter price',
  currency: !row.currencyName && 'Please select currency',
});

export const isIncomplete = (row: BulkProductRow) => Object.values(rowErrors(row)).some(Boolean);

/** Rows after the first unnamed one are only compared with the rows before it. */
export function hasDuplicateName(rows: BulkProductRow[]) {
  const names = rows.map(row => row.productName);
  const named = names.includes('') ? names.slice(0, names.indexOf('')) : names;
  return named.some((name, index) => names.includes(name, index + 1));
}

export const uploadOf = ({ image, ...row }: BulkProductRow): BulkProductForm => ({
  prod_name: row.productName,
  kw_id: row.kw_id,
  category_id: row.productCategoryId,
  price: row.price,
  quantity: row.quantity,
  unit: row.unit,
  currency: row.currencyName,
  image: image && { uri: image.uri, type: image.type, name: image.name },
});
