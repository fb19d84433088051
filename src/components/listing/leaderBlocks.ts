import { openProfileCompletion } from '@/navigation';
import type { ProductDataItem } from '@/services/home';
import type { IlclBlocks, IlclItem } from '@/services/product';
import { listIn } from '@/utils/records';
import { leaderToCard, microShowcaseToCard, productDataToCard } from '../cards/mappers';
import type { ProductCardRecord, RibbonFlag } from '../cards/records';

const ribbons: [block: keyof IlclBlocks, list: string, ribbon: RibbonFlag][] = [
  ['INDUSTRY_LEADER_DATA', 'industry_leader_data', 'isIndustrialLeader'],
  ['CATEGORY_LEADER_DATA', 'category_leader_data', 'isCategoryLeader'],
  ['SPONSORED_BANNERS_DATA', 'sponsored_banners_data', 'isSponsoredListing'],
];

/** How a listing maps these blocks to cards. */
export interface BlockCards {
  sourceOf: (leader: IlclItem) => string | undefined;
  showcaseCard: (row: ProductDataItem) => ProductCardRecord;
  /** After "OK" in a showcase card's profile prompt. */
  onShowcaseInfoPress?: () => void;
}

export const categoryBlocks: BlockCards = {
  sourceOf: leader => leader.source,
  showcaseCard: productDataToCard,
  onShowcaseInfoPress: openProfileCompletion,
};

export const microCategoryBlocks: BlockCards = {
  sourceOf: leader => leader.prod_data.source ?? '',
  showcaseCard: microShowcaseToCard,
};

/** The promoted cards above a category's products, industry leaders first. */
export const leaderCards = (blocks: IlclBlocks, { sourceOf }: BlockCards) =>
  ribbons.flatMap(([block, list, ribbon]) =>
    listIn<IlclItem>(blocks[block], list).map(row => leaderToCard(row, ribbon, sourceOf(row))),
  );

export const showcaseRows = ({ PRODUCT_SHOWCASE_DATA }: IlclBlocks) =>
  listIn<ProductDataItem>(PRODUCT_SHOWCASE_DATA, 'product_showcase_data');

export const hasBlockRows = (blocks: IlclBlocks) =>
  showcaseRows(blocks).length > 0 || ribbons.some(([block, list]) => listIn(blocks[block], list).length > 0);
