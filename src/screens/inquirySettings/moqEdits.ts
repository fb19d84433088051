import type { MoqUpdate, ProductMoqRecord } from '@/services/account';
import { isAmount } from '@/utils/validation';

export interface MoqValues {
  quantity: string;
  unit: string;
}

/** By product key. */
export type MoqEdits = Partial<Record<string, MoqValues>>;

export const productKey = ({ product_id, source, category_id }: ProductMoqRecord) =>
  [product_id, source, category_id].join('__');

/** What a row shows until it is edited. A quantity of 0 shows as none. */
export const receivedValues = ({ MOQ: { value = '', unit = '' } }: ProductMoqRecord): MoqValues => ({
  quantity: Number(value) === 0 ? '' : String(value),
  unit,
});

const amountOf = (value = '') => (isAmount(String(value)) ? Number(value) : NaN);

/** The product's edit, unless it only restores what was received. */
function changeOf(product: ProductMoqRecord, edits: MoqEdits) {
  const edit = edits[productKey(product)];
  if (!edit) return undefined;
  const received = receivedValues(product);
  const quantity = edit.quantity.trim();
  const isSameQuantity = quantity === received.quantity || amountOf(quantity) === amountOf(product.MOQ.value);
  return isSameQuantity && edit.unit === received.unit ? undefined : { quantity, unit: edit.unit };
}

/** The validation message, or undefined if the edits can be posted. */
export function moqError(products: ProductMoqRecord[], edits: MoqEdits) {
  const changes = products.flatMap(product => changeOf(product, edits) ?? []);
  if (changes.length === 0) return 'Please update any MOQ';
  if (changes.some(({ quantity }) => quantity && !isAmount(quantity))) return 'MOQ not valid in one of the products.';
  if (changes.some(({ quantity }) => !quantity)) return 'Please enter quantity';
  if (changes.some(({ unit }) => !unit)) return 'Please select unit';
}

/** The service takes all products, changed or not. */
export const moqUpdate = (products: ProductMoqRecord[], edits: MoqEdits): MoqUpdate => ({
  products_info: products.map(product => {
    const { name, unit_name, value = null, unit = null } = product.MOQ;
    const change = changeOf(product, edits);
    const custom_fields = { [unit_name!]: change?.unit ?? unit, [name!]: change ? Number(change.quantity) : value };
    return { [productKey(product)]: { custom_fields } };
  }),
});
