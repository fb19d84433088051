import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { images } from '@/constants/images';
import { Source } from '@/constants/options';
import { useLoad } from '@/hooks/useLoad';
import { catalogParams } from '@/hooks/useSellerCatalog';
import { open, openProductEditor, targets } from '@/navigation';
import type { CatalogProductRow } from '@/services/product';
import { useAppSelector, useAppStore } from '@/state';
import { appProdouctRequest } from '@/state/product/slice';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { useIsPending } from '../HomeRequests';
import { HomeSection } from '../HomeSection';
import { sellerHomeStyles as shared } from '../styles';

export const firstProducts = { status: 'All', pageNo: 1, limit: 4 };

export function FeaturedProducts() {
  return <ManageProductsSection isCatalog={false} isPending={useIsPending(appProdouctRequest)} />;
}

/** Loads the products of the first catalogue, as soon as that is known. */
export function CatalogProducts() {
  const catalog_id = useAppSelector(state => state.productReducer.sellerCatalog[0]?.catalog_id);
  const { status } = useLoad({
    request: () => !!catalog_id && appProdouctRequest({ source: Source.catalog, catalog_id, ...firstProducts }),
    key: catalog_id,
  });
  return <ManageProductsSection isCatalog isPending={!!catalog_id && status === 'loading'} />;
}

function ManageProductsSection({ isCatalog, isPending }: { isCatalog: boolean; isPending: boolean }) {
  const { getState } = useAppStore();
  // The product list screen fills the same field with longer pages.
  const products = useAppSelector(state => state.productReducer.appproductData?.products)?.slice(0, 4);
  const noData = useAppSelector(state => state.productReducer.appproductNoData);
  if (!products) return null;

  const editProduct = ({ product_id, source, catalog_id }: CatalogProductRow) =>
    openProductEditor({ productId: product_id, source, isCatalog, ...(isCatalog && { catalogId: catalog_id }) });
  const addProduct = () =>
    open({ ...targets.addProduct, params: isCatalog ? catalogParams(getState()) : { source: '' } });

  return (
    <HomeSection
      title="Manage Products"
      count={`${products.length} Products`}
      loading={isPending && products.length === 0 && !noData}
      viewAllIn="heading"
      onViewAll={() => open(targets.myProducts)}
    >
      {products.length > 0 && (
        <View style={styles.grid}>
          {products.map((product, index) => (
            <ProductTile key={index} product={product} onPress={() => editProduct(product)} />
          ))}
        </View>
      )}
      <CustomGradientButton
        title="ADD NEW PRODUCT"
        LeftImage={<Picture source={images.AddWhiteImage} size={widthPixels(18)} />}
        style={styles.add}
        textStyle={shared.buttonText}
        onPress={addProduct}
      />
    </HomeSection>
  );
}

function ProductTile({ product, onPress }: { product: CatalogProductRow; onPress: () => void }) {
  const { product_image: uri, product_name } = product;
  const placeholder = <Picture source={images.FileImage} size={widthPixels(50)} />;

  return (
    <Touch label={product_name || 'Product'} style={styles.tile} onPress={onPress}>
      <View style={[shared.fill, shared.centred]}>
        <Picture
          source={uri?.includes('http') ? { uri } : null}
          contentFit="cover"
          drawing={placeholder}
          style={styles.photo}
        />
      </View>
      <CustomText size={12} weight="Medium" color={colors.darkBlue} numberOfLines={1} style={styles.name}>
        {product_name}
      </CustomText>
    </Touch>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: widthPixels(12),
    marginTop: heightPixels(12),
    marginHorizontal: commonLayouts.sideMargin,
    padding: widthPixels(11),
    borderRadius: 22,
    backgroundColor: tones.homeEnd,
  },
  tile: {
    width: widthPixels(147),
    height: heightPixels(123),
    overflow: 'hidden',
    borderRadius: 14,
    backgroundColor: colors.white,
    boxShadow: `0 2px 8px ${tones.cardShadow}1a`,
  },
  photo: { position: 'absolute', width: '100%', height: '100%' },
  name: { marginVertical: heightPixels(5), marginHorizontal: widthPixels(8), textAlign: 'center' },
  add: { alignSelf: 'center', width: widthPixels(328), height: heightPixels(48), marginTop: heightPixels(12) },
});
