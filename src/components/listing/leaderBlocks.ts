import type { ProductDataItem } from '@/services/home';
import type { IlclBlocks, IlclItem } from '@/services/product';
import { rowsOf } from '@/utils/records';
import { leaderToCard } from '../cards/mappers';
import type { RibbonFlag } from '../cards/records';

/** A block without rows may come as an empty list, or not at all. */
const listIn = <Row>(block: object | undefined, list: string) =>
  rowsOf<Row>((block as Record<string, unknown> | undefined)?.[list]);

const ribbons: [block: keyof IlclBlocks, list: string, ribbon: RibbonFlag][] = [
  ['INDUSTRY_LEADER_DATA', 'industry_leader_data', 'isIndustrialLeader'],
  ['CATEGORY_LEADER_DATA', 'category_leader_data', 'isCategoryLeader'],
  ['SPONSORED_BANNERS_DATA', 'sponsored_banners_data', 'isSponsoredListing'],
];

/** The cards that stand above a category's products, the industry's leaders first. */
export const leaderCards = (blocks: IlclBlocks) =>
  ribbons.flatMap(([block, list, ribbon]) =>
    listIn<IlclItem>(blocks[block], list).map(row => leaderToCard(row, ribbon)),
  );

export const showcaseRows = ({ PRODUCT_SHOWCASE_DATA }: IlclBlocks) =>
  listIn<ProductDataItem>(PRODUCT_SHOWCASE_DATA, 'product_showcase_data');
