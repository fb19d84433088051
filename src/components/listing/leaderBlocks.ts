import type { ProductDataItem } from '../../services/home';
import type { IlclBlocks, IlclItem } from '../../services/productList';
import { leaderToCard } from './mappers';
import type { RibbonFlag } from './records';

/** A block without rows may come as an empty list, or not at all. */
function rowsOf<Row>(block: object | undefined, list: string): Row[] {
  const rows = (block as Record<string, unknown> | undefined)?.[list];
  return Array.isArray(rows) ? rows : [];
}

const ribbons: [block: keyof IlclBlocks, list: string, ribbon: RibbonFlag][] = [
  ['INDUSTRY_LEADER_DATA', 'industry_leader_data', 'isIndustrialLeader'],
  ['CATEGORY_LEADER_DATA', 'category_leader_data', 'isCategoryLeader'],
  ['SPONSORED_BANNERS_DATA', 'sponsored_banners_data', 'isSponsoredListing'],
];

/** The cards that stand above a category's products, the industry's leaders first. */
export const leaderCards = (blocks: IlclBlocks) =>
  ribbons.flatMap(([block, list, ribbon]) =>
    rowsOf<IlclItem>(blocks[block], list).map(row => leaderToCard(row, ribbon)),
  );

export const showcaseRows = ({ PRODUCT_SHOWCASE_DATA }: IlclBlocks) =>
  rowsOf<ProductDataItem>(PRODUCT_SHOWCASE_DATA, 'product_showcase_data');
