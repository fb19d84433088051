import type { ProductDetailRecord } from '@/services/product';

interface Specification {
  key: string;
  value: string;
}

interface Group {
  labels?: { label_name: string; value?: unknown }[];
}

/** These fields are free-form, so they can hold null or a nested object where text is expected. */
const textOf = (value: unknown) =>
  [value]
    .flat()
    .filter(part => part != null && typeof part !== 'object')
    .join(',');

/** Shipping details may be a string, an array or an object. */
export const shippingLines = (details: unknown) =>
  (typeof details === 'string' ? details.split('\n') : Object.values(details ?? {})).map(textOf).filter(Boolean);

/** Parses a product's specifications, which are JSON and usually double-encoded. */
export function specificationsOf(product: ProductDetailRecord['product_data']['data']): Specification[] {
  if (!product.has_custom_fields) return [];
  try {
    let groups: unknown = product.custom_field_data_meta_info ?? null;
    while (typeof groups === 'string') groups = JSON.parse(groups);
    const { 1: first, 2: second, 3: third } = (groups ?? {}) as Record<number, Group | undefined>;
    return [first, second, third]
      .flatMap(group => group?.labels ?? [])
      .filter(({ label_name }) => label_name)
      .map(({ label_name, value }) => ({ key: label_name, value: textOf(value) }));
  } catch {
    return []; // the rest of the page still works
  }
}
