import type { ListingItem, NewSearchResult } from '@/services/product';

/** Industry leaders, category leaders, then sponsored rows. Other rows follow in their original order. */
const rankedPositions = [11, 16, 15, 7, 8, 9, 10];

const rankOf = ({ position_id }: ListingItem) => {
  const rank = rankedPositions.indexOf(Number(position_id));
  return rank < 0 ? rankedPositions.length : rank;
};
const sortByPositionId = (rows: ListingItem[]) => rows.sort((one, other) => rankOf(one) - rankOf(other));

/** Marks the position of the "Product Showcase" strip among the rows. */
export const showcaseStrip = 'showcase';
export type SearchEntry = ListingItem | typeof showcaseStrip;

/** A search's rows: paid ones first, then the showcase if regular rows follow. */
export function searchEntries({ listing_banner_data, listing_data }: Partial<NewSearchResult>): SearchEntry[] {
  const banners = (listing_banner_data ?? []).map(
    ({ product_details, ...banner }) => ({ ...banner, ...product_details }) as ListingItem,
  );
  const rows = sortByPositionId([...banners, ...(listing_data?.listing_data ?? [])]);
  if (!banners.length || rows.length === banners.length) return rows;
  return [...rows.slice(0, banners.length), showcaseStrip, ...rows.slice(banners.length)];
}

/** Only a full page can be followed by another. */
export function hasNextSearchPage({ listing_data }: Partial<NewSearchResult>, size: number) {
  const count = listing_data?.listing_data?.length ?? 0;
  return !!listing_data?.pagination?.has_next && count > 0 && count % size === 0;
}
