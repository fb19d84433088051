import { StyleSheet, View } from 'react-native';

import { CustomFlatList } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { ProductShowcaseComponent } from '@/components/cards/ProductShowcaseComponent';
import { Shimmer } from '@/components/placeholders/Shimmer';
import { openProduct, openProfileCompletion } from '@/navigation';
import type { ShowcaseItem } from '@/services/product';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

interface ShowcaseStripProps {
  isLoading: boolean;
  onWhatsappPress: (product: ShowcaseItem) => void;
}

/** A rail of products among the results. */
export function ShowcaseStrip({ isLoading, onWhatsappPress }: ShowcaseStripProps) {
  const products = useAppSelector(state => state.productReducer.productShowcaseData);
  return (
    <View style={styles.strip}>
      <CustomText role="heading" size={14} weight="Medium" color={colors.darkBlue} style={styles.title}>
        Product Showcase
      </CustomText>
      <CustomFlatList
        horizontal
        data={products}
        keyExtractor={({ product_id }, index) => `${product_id} ${index}`}
        initialNumToRender={2}
        maxToRenderPerBatch={1}
        renderItem={({ item }) => (
          <ProductShowcaseComponent
            product={item}
            onProductPress={({ product_id, source }) => openProduct(product_id, source)}
            onWhatsappPress={onWhatsappPress}
            onInfoPopPress={openProfileCompletion}
          />
        )}
      />
      {isLoading && !products.length && (
        <View style={styles.loading}>
          {[1, 2].map(card => (
            <Shimmer key={card} style={styles.loadingCard} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingTop: heightPixels(10), backgroundColor: colors.white },
  title: { marginHorizontal: commonLayouts.sideMargin },
  // Placeholders for the first two cards.
  loading: { flexDirection: 'row', paddingVertical: heightPixels(8), overflow: 'hidden' },
  loadingCard: {
    width: widthPixels(186),
    height: heightPixels(420),
    marginLeft: widthPixels(16),
    marginVertical: heightPixels(15),
    borderRadius: 22,
  },
});
