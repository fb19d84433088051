import type { ListingFilter } from '@/state/product/slice';

export type FilterKey = keyof ListingFilter;

/** These show elsewhere, or not at all. */
const withoutChip = ['title', 'categoryId', 'city', 'sorting'];

const labelOf = (name: string) => name.replace(/^is/, '').replace(/^OvTrusted$/, 'Ov Trusted');

/** The chips of a filter record: a flag goes by its name, anything else by its value. */
export const getFilterNamesArray = (filters: ListingFilter) =>
  (Object.entries(filters) as [FilterKey, string | boolean][])
    .filter(([key, value]) => value !== false && !withoutChip.includes(key))
    .map(([key, value]) => ({ key, label: labelOf(value === true ? key : String(value)) }));

export function withoutFilter(filters: ListingFilter, key: FilterKey): ListingFilter {
  const { [key]: _removed, ...others } = filters;
  return others;
}
