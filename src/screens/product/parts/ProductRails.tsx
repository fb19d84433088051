import { View } from 'react-native';

import { CustomFlatList } from '@/components/base/containers';
import { moreFromSellerToCard, similarToCard } from '@/components/cards/mappers';
import { ProductCategorySmall } from '@/components/cards/ProductCategorySmall';
import type { ProductCardRecord } from '@/components/cards/records';
import { useAppSelector } from '@/state';
import { ProductDetailstyles as styles } from '../styles';
import { SectionHeading } from './texts';

const rails = [
  { title: 'Same Products from other suppliers', field: 'similarProduct', toCard: similarToCard },
  { title: 'More Products from this Supplier', field: 'moreFromSeller', toCard: moreFromSellerToCard },
] as const;

interface ProductRailsProps {
  onProductPress: (product: ProductCardRecord) => void;
}

export const ProductRails = ({ onProductPress }: ProductRailsProps) =>
  rails.map(rail => <ProductRail key={rail.field} {...rail} onProductPress={onProductPress} />);

function ProductRail({ title, field, toCard, onProductPress }: (typeof rails)[number] & ProductRailsProps) {
  const rows = useAppSelector(state => state.productReducer[field]);
  if (!(rows?.length > 1)) return null;
  return (
    <View>
      <SectionHeading style={styles.railHeading}>{title}</SectionHeading>
      <CustomFlatList
        role="list"
        aria-label={title}
        horizontal
        initialNumToRender={3}
        data={rows}
        keyExtractor={(row, index) => `${row.product_uniq_id} ${index}`}
        renderItem={({ item }) => (
          <View role="listitem">
            <ProductCategorySmall item={toCard(item)} onPress={onProductPress} />
          </View>
        )}
        contentContainerStyle={styles.railCards}
      />
    </View>
  );
}
