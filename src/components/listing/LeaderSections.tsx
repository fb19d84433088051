import { StyleSheet } from 'react-native';

import type { PagedRows } from '@/hooks/usePagedList';
import { openProduct, openProfileCompletion, openSeller } from '@/navigation';
import type { ProductDataItem } from '@/services/home';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { CustomScrollView } from '../base/containers';
import { wideCardList } from '../cards/cardShapes';
import { productDataToCard } from '../cards/mappers';
import { ProductCategory } from '../cards/ProductCategory';
import { ProductCategorySmall } from '../cards/ProductCategorySmall';
import type { ProductCardRecord } from '../cards/records';
import { useWhatsappReply } from '../contact/useWhatsappReply';
import { PagedList } from '../lists/PagedList';
import { leaderCards, showcaseRows } from './leaderBlocks';
import { ListingBanner } from './ListingBanner';

const showcaseRail = 'showcase';

/** The products of a category, below its banner, its leaders, its sponsored products and its showcase. */
export function LeaderSections({ list }: { list: PagedRows<ProductCardRecord> }) {
  const blocks = useAppSelector(state => state.productReducer.ilclProduct);
  const askForWhatsapp = useWhatsappReply();
  const onWhatappReply = ({ productID, source }: ProductCardRecord) => askForWhatsapp(productID, source);
  const leaders = leaderCards(blocks);
  const showcase = showcaseRows(blocks);
  const rows = [...leaders, ...(showcase.length ? ([showcaseRail] as const) : []), ...list.rows];

  return (
    <PagedList
      list={list}
      data={rows}
      keyExtractor={(row, index) => (row === showcaseRail ? row : `${row.productID} ${index}`)}
      {...wideCardList}
      ListHeaderComponent={<ListingBanner />}
      renderItem={({ item, index }) =>
        item === showcaseRail ? (
          <ShowcaseRail products={showcase} isFirst={index === 0} />
        ) : (
          <Row card={item} onWhatsaapPress={onWhatappReply} />
        )
      }
    />
  );
}

const openCard = ({ isProductRecord, productID, source, profileId }: ProductCardRecord) =>
  isProductRecord ? openProduct(productID ?? '', source) : openSeller(profileId ?? '');

interface RowProps {
  card: ProductCardRecord;
  onWhatsaapPress: (card: ProductCardRecord) => void;
}

/** Keeps the card as it is when further pages come. */
const Row = ({ card, onWhatsaapPress }: RowProps) => (
  <ProductCategory
    product={card}
    onProductPress={openCard}
    onWhatsaapPress={onWhatsaapPress}
    onInfoPopPress={openProfileCompletion}
  />
);

const ShowcaseRail = ({ products, isFirst }: { products: ProductDataItem[]; isFirst: boolean }) => (
  <CustomScrollView horizontal style={[styles.rail, isFirst && styles.firstRail]}>
    {products.map((row, index) => (
      <ProductCategorySmall
        key={`${row.product_uniq_id} ${index}`}
        item={productDataToCard(row)}
        onPress={openCard}
        onInfoPopPress={openProfileCompletion}
      />
    ))}
  </CustomScrollView>
);

const styles = StyleSheet.create({
  rail: { paddingHorizontal: widthPixels(8), backgroundColor: `${colors.blueRGB}88` },
  firstRail: { marginTop: 10 },
});
