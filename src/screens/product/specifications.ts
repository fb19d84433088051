import type { ProductDetailRecord } from '@/services/product';

interface Specification {
  key: string;
  value: string;
}

interface Group {
  labels?: { label_name: string; value?: unknown }[];
}

/** Parses a product's specifications, which are JSON and usually double-encoded. */
export function specificationsOf(product: ProductDetailRecord['product_data']['data']): Specification[] {
  if (!product.has_custom_fields) return [];
  try {
    let groups: unknown = product.custom_field_data_meta_info ?? null;
    while (typeof groups === 'string') groups = JSON.parse(groups);
    const { 1: first, 2: second, 3: third } = (groups ?? {}) as Record<number, Group | undefined>;
    return [first, second, third]
      .flatMap(group => group?.labels ?? [])
      .filter(({ label_name }) => label_name !== '')
      .map(({ label_name, value }) => ({ key: label_name, value: String(value ?? '') }));
  } catch {
    return []; // the rest of the page still works
  }
}
