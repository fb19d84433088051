import { useRef, useState } from 'react';
import { View } from 'react-native';

import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Header } from '@/components/headers/Header';
import { TextTabs } from '@/components/buttons/TextTabs';
import { ProductLiveStatusTitles } from '@/constants/options';
import type { ScreenProps } from '@/navigation';
import { SellerImage } from '@/resources/SellerImage';
import type { CatalogProductRow } from '@/services/product';
import { ProductTypeSheet } from '../ProductTypeSheet';
import { staticNumber as numbers, MyProductstyles as styles } from '../styles/MyProduct';
import { AddProductButton } from './parts/AddProductButton';
import { CategoryProductDataServices, type Collection } from './parts/CategoryProductData';
import { ProductActivation } from './parts/ProductActivation';
import { ProductCollectionList } from './parts/ProductCollectionList';
import { ProductOpenRbSheet, type ProductSheetHandle } from './parts/ProductOpenRbSheet';
import { ReciverInquieryService } from './parts/ReciverInquieryService';
import { useMyProducts } from './useMyProducts';

const titles = {
  list: { featured: 'My Featured Products', catalog: 'My Catalog Products' },
  collections: { featured: 'My Featured Product Collections', catalog: 'My Catalog Product Collections' },
};

export function MyProductScreen({ route, navigation }: ScreenProps<'MyProductScreen'>) {
  const isList = (route.params?.title ?? 'My Products') === 'My Products';
  const { list, collections, isCatalog, hasCatalogs, setCatalogId, tab, setTab } = useMyProducts(isList);
  const [isChoosingType, setIsChoosingType] = useState(false);
  const productSheet = useRef<ProductSheetHandle>(null);
  const navigateToEditProduct = (product: CatalogProductRow) => productSheet.current?.open(product);
  const navigateToCollection = ({ name, products }: Collection) =>
    navigation.navigate('NewCollectionScreen', { data: products, headerTitle: name });

  return (
    <ScreenFrame>
      <View style={styles.artwork}>
        <SellerImage width={numbers.sellerImageWidth} height={numbers.sellerImageHeight} />
      </View>
      <Header
        isOverArtwork
        titleLines={2}
        title={titles[isList ? 'list' : 'collections'][isCatalog ? 'catalog' : 'featured']}
        onBackPress={() => navigation.goBack()}
        filterTitle="Change"
        onFeatureProductFilterPress={hasCatalogs ? () => setIsChoosingType(true) : undefined}
      />
      <ProductCollectionList hasList={list.status !== 'loading'} />
      {isList ? (
        <>
          <TextTabs card tabs={ProductLiveStatusTitles} selected={tab} onSelect={setTab} style={styles.tabs} />
          <ReciverInquieryService list={list} onOptionsPress={navigateToEditProduct} />
        </>
      ) : (
        <CategoryProductDataServices
          collections={collections}
          onProductPress={navigateToEditProduct}
          onMorePress={navigateToCollection}
        />
      )}
      <AddProductButton isCatalog={isCatalog} />
      <ProductOpenRbSheet refRBSheet={productSheet} />
      <ProductActivation />
      <ProductTypeSheet
        visible={isChoosingType}
        featured="first"
        catalogTitle=" Catalog Products"
        urlLabel=" Catalog URL :  "
        onChoose={setCatalogId}
        onClose={() => setIsChoosingType(false)}
      />
    </ScreenFrame>
  );
}
