import { categoryRowToCard, oncePerRow } from '@/components/cards/mappers';
import type { ProductListQuery } from '@/services/product';
import type { ListingFilter } from '@/state/product/slice';

export const pageSize = 50;

/** The request for a page of a category, or of a keyword alone. */
export const getRequestData = (
  catId: ProductListQuery['catId'],
  keyword: string,
  offset: number,
  filters: ListingFilter,
): ProductListQuery => ({
  catId,
  keyword,
  offset,
  limit: pageSize,
  city: filters.city,
  trustedFilter: Number(filters.isOvTrusted === true),
  manufacturerFilter: Number(filters.isManufacturer === true),
  traderFilter: Number(filters.isTrader === true),
  exporterFilter: Number(filters.isExporter === true),
  distributerFilter: Number(filters.isDistributer === true),
});

export const cardOf = oncePerRow(categoryRowToCard);
