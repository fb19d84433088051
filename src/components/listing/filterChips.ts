import type { ListingFilter } from '@/state/product/slice';

export type FilterKey = keyof ListingFilter;

/** Filters that get no chip. */
const withoutChip = ['title', 'categoryId', 'city', 'sorting'];

const labelOf = (name: string) => name.replace(/^is/, '').replace(/^OvTrusted$/, 'Ov Trusted');

/** The chips for a filter: booleans are labelled by key, anything else by value. */
export const getFilterNamesArray = (filters: ListingFilter) =>
  (Object.entries(filters) as [FilterKey, string | boolean][])
    .filter(([key, value]) => value !== false && !withoutChip.includes(key))
    .map(([key, value]) => ({ key, label: labelOf(value === true ? key : String(value)) }));

export function withoutFilter(filters: ListingFilter, key: FilterKey): ListingFilter {
  const { [key]: _removed, ...others } = filters;
  return others;
}
