import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { PagedList } from '@/components/lists/PagedList';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { images } from '@/constants/images';
import type { PagedRows } from '@/hooks/usePagedList';
import type { CatalogProductRow } from '@/services/product';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { MyProductShimmer } from './MyProductShimmer';

export interface Collection {
  name: string;
  products: CatalogProductRow[];
}

interface Handlers {
  onProductPress: (product: CatalogProductRow) => void;
  onMorePress: (collection: Collection) => void;
}

export const CategoryProductDataServices = ({
  collections,
  ...handlers
}: Handlers & { collections: PagedRows<Collection> }) => (
  <PagedList
    list={collections}
    keyExtractor={({ name }) => name}
    renderItem={({ item }) => <CategoryProductData collection={item} {...handlers} />}
    ItemSeparatorComponent={Line}
    compact
    placeholder={<MyProductShimmer />}
    empty={<NoDataFoundComponent screenName="MyProductCollectionScreen" />}
  />
);

const shownCount = 4;

function CategoryProductData({ collection, onProductPress, onMorePress }: Handlers & { collection: Collection }) {
  const { name, products } = collection;
  const moreCount = products.length - shownCount;

  return (
    <View role="group" aria-label={name} style={styles.block}>
      <View style={styles.heading}>
        <CustomText numberOfLines={1} size={15} weight="SemiBold" color={colors.darkBlue} style={styles.name}>
          {name}
        </CustomText>
        <CustomText size={11} weight="Regular" color={colors.cyanBlue} style={styles.count}>
          {`${products.length} ${products.length === 1 ? 'Product' : 'Products'} `}
        </CustomText>
      </View>
      <View style={styles.products}>
        {products.slice(0, shownCount).map((product, index) => (
          <View key={index} style={styles.product}>
            {product.product_image ? (
              <Touch label={product.product_name} onPress={() => onProductPress(product)}>
                <Picture
                  source={{ uri: product.product_image }}
                  fallback={images.DefaultProductImage}
                  style={styles.tile}
                />
              </Touch>
            ) : (
              <View style={styles.tile} />
            )}
            <CustomText numberOfLines={2} size={10} weight="Regular" color={colors.textColor}>
              {product.product_name}
            </CustomText>
          </View>
        ))}
        {moreCount > 0 && (
          <Touch style={[styles.tile, styles.more]} onPress={() => onMorePress(collection)}>
            <CustomText size={16} weight="SemiBold" color={colors.darkBlue}>
              {`${moreCount}+`}
            </CustomText>
          </Touch>
        )}
      </View>
    </View>
  );
}

const tileSize = widthPixels(59);

const styles = StyleSheet.create({
  block: { gap: heightPixels(10), paddingVertical: heightPixels(14), paddingHorizontal: commonLayouts.sideMargin },
  heading: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(8) },
  name: { flex: 1 },
  count: {
    overflow: 'hidden',
    paddingVertical: 2,
    paddingLeft: widthPixels(10),
    paddingRight: widthPixels(7),
    borderRadius: 10,
    backgroundColor: colors.searchBackGround,
  },
  products: { flexDirection: 'row', gap: widthPixels(8) },
  product: { gap: heightPixels(4), width: tileSize },
  tile: { width: tileSize, height: tileSize, borderRadius: 6 },
  more: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.searchBackGround },
});
