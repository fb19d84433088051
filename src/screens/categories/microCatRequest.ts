import type { MicroCatQuery } from '@/services/product';
import type { ListingFilter } from '@/state/product/slice';

const pageSize = 30;

const businessTypes = [
  ['isManufacturer', 'ifmanu'],
  ['isTrader', 'iftrader'],
  ['isExporter', 'ifexporter'],
  ['isDistributer', 'ifdistributor'],
] as const;

export const microCatRequest = (catId: string | number, page: number, filters: ListingFilter): MicroCatQuery => ({
  // NaN is serialised as null, which is what the service expects without an id.
  m_cat_id: typeof catId === 'number' ? catId : parseInt(catId, 10),
  page,
  offset: (page - 1) * pageSize,
  filter: Object.keys(filters).length ? 1 : 0,
  veriseal: filters.isOvTrusted ? 1 : 0,
  city_id: filters.city?.split(',')[1] ?? '',
  nat_of_business: businessTypes.filter(([flag]) => filters[flag]).map(([, name]) => name),
});
