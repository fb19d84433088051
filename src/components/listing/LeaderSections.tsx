import { StyleSheet } from 'react-native';

import type { PagedRows } from '@/hooks/usePagedList';
import { openProduct, openProfileCompletion, openSeller } from '@/navigation';
import type { ProductDataItem } from '@/services/home';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { CustomScrollView } from '../base/containers';
import { wideCardList } from '../cards/cardShapes';
import { ProductCategory } from '../cards/ProductCategory';
import { ProductCategorySmall } from '../cards/ProductCategorySmall';
import type { ProductCardRecord } from '../cards/records';
import { useWhatsappReply } from '../contact/useWhatsappReply';
import { PagedList } from '../lists/PagedList';
import { type BlockCards, categoryBlocks, leaderCards, showcaseRows } from './leaderBlocks';
import { ListingBanner } from './ListingBanner';

const showcaseRail = 'showcase';

interface LeaderSectionsProps {
  list: PagedRows<ProductCardRecord>;
  blockCards?: BlockCards;
  /** In screen heights. */
  onEndReachedThreshold?: number;
}

/** A category's list: banner, leaders, sponsored products and showcase, then the regular products. */
export function LeaderSections({ list, blockCards = categoryBlocks, ...listProps }: LeaderSectionsProps) {
  const blocks = useAppSelector(state => state.productReducer.ilclProduct);
  const requestWhatsapp = useWhatsappReply();
  const onWhatappReply = ({ productID, source }: ProductCardRecord) => requestWhatsapp(productID, source);
  const leaders = leaderCards(blocks, blockCards);
  const showcase = showcaseRows(blocks);
  const blockRows = [...leaders, ...(showcase.length ? ([showcaseRail] as const) : [])];
  const rows = [...blockRows, ...list.rows];

  // Counted from the first regular product, so that blocks that arrive late don't remount the cards under them.
  const keyOf = (row: (typeof rows)[number], index: number) =>
    row === showcaseRail ? row : `${row.productID} ${index - blockRows.length}`;

  return (
    <PagedList
      list={list}
      data={rows}
      keyExtractor={keyOf}
      {...wideCardList}
      {...listProps}
      ListHeaderComponent={<ListingBanner />}
      renderItem={({ item, index }) =>
        item === showcaseRail ? (
          <ShowcaseRail products={showcase} blockCards={blockCards} isFirst={index === 0} />
        ) : (
          <Row card={item} onWhatsaapPress={onWhatappReply} />
        )
      }
    />
  );
}

const openCard = ({ isProductRecord, productID, source, profileId }: ProductCardRecord) =>
  isProductRecord ? productID && openProduct(productID, source) : profileId && openSeller(profileId);

interface RowProps {
  card: ProductCardRecord;
  onWhatsaapPress: (card: ProductCardRecord) => void;
}

/** A separate component, so that existing cards don't re-render when a page is added. */
const Row = ({ card, onWhatsaapPress }: RowProps) => (
  <ProductCategory
    product={card}
    onProductPress={openCard}
    onWhatsaapPress={onWhatsaapPress}
    onInfoPopPress={openProfileCompletion}
  />
);

interface ShowcaseRailProps {
  products: ProductDataItem[];
  blockCards: BlockCards;
  isFirst: boolean;
}

const ShowcaseRail = ({ products, blockCards, isFirst }: ShowcaseRailProps) => (
  <CustomScrollView horizontal style={[styles.rail, isFirst && styles.firstRail]}>
    {products.map((row, index) => (
      <ProductCategorySmall
        key={`${row.product_uniq_id} ${index}`}
        item={blockCards.showcaseCard(row)}
        onPress={openCard}
        onInfoPopPress={blockCards.onShowcaseInfoPress}
      />
    ))}
  </CustomScrollView>
);

const styles = StyleSheet.create({
  rail: { paddingHorizontal: widthPixels(8), backgroundColor: `${colors.blueRGB}88` },
  firstRail: { marginTop: 10 },
});
