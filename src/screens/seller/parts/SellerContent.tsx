import type { ReactElement } from 'react';

import { CustomFlatList } from '@/components/base/containers';
import { Heading } from '@/components/base/Heading';
import { wideCardList } from '@/components/cards/cardShapes';
import { sellerProductToCard } from '@/components/cards/mappers';
import { ProductCategory } from '@/components/cards/ProductCategory';
import type { ProductCardRecord } from '@/components/cards/records';
import { useWhatsappReply } from '@/components/contact/useWhatsappReply';
import { LoadView } from '@/components/placeholders/LoadView';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { type Load, useLoad } from '@/hooks/useLoad';
import { openProduct } from '@/navigation';
import type { SellerDetailRecord } from '@/services/seller';
import { useAppSelector } from '@/state';
import { requestSellerProducts } from '@/state/seller/slice';
import { analyticsTracker } from '@/utils/analytics';
import { dialNumber } from '@/utils/dialNumber';
import { Sellerdtailstyles as styles } from '../styles';
import { AboutUs } from './AboutUs';
import { AboutUsPlaceholder, ProductsPlaceholder } from './placeholders';

interface SellerContentProps {
  /** Placeholders are shown without it. */
  seller?: SellerDetailRecord;
  profileId: string | number;
  /** The company's header and the tabs, which scroll with the content. */
  top: ReactElement;
  showsProducts: boolean;
}

const openCard = ({ productID, source }: ProductCardRecord) => productID && openProduct(productID, source);

/**
 * One list, so that only the visible ones of up to 200 cards are rendered. It is there before the record: if the tabs
 * were mounted again with it, a press on one of them would be lost.
 */
export function SellerContent({ seller, profileId, top, showsProducts }: SellerContentProps) {
  const products = useAppSelector(state => state.sellerReducer.sellerProductData);
  const load = useLoad({
    request: () => {
      if (!seller) return;
      analyticsTracker('view_seller_product_details', { page_name: 'Seller Detail Page' });
      return requestSellerProducts({ profileId, limit: 200, offset: 0 });
    },
    key: seller && profileId,
    isEmpty: !products.length,
  });
  const requestWhatsapp = useWhatsappReply();
  const onWhatsaapPress = ({ productID, source }: ProductCardRecord) => requestWhatsapp(productID, source);
  const number = seller ? dialNumber(seller) : '';
  const cards = products.map(row => sellerProductToCard(row, number));

  return (
    <CustomFlatList
      {...wideCardList}
      initialNumToRender={2}
      data={showsProducts && load.status === 'loaded' ? cards : []}
      keyExtractor={({ _id }, index) => `${_id} ${index}`}
      contentContainerStyle={styles.page}
      ListHeaderComponent={
        <>
          {top}
          {showsProducts ? (
            <ProductServices load={load} />
          ) : seller ? (
            <AboutUs seller={seller} />
          ) : (
            <AboutUsPlaceholder />
          )}
        </>
      }
      renderItem={({ item }) => (
        <ProductCategory product={item} onProductPress={openCard} onWhatsaapPress={onWhatsaapPress} />
      )}
    />
  );
}

/** The top of the product tab. The cards follow as the list's rows. */
const ProductServices = ({ load }: { load: Load }) => (
  <LoadView
    load={load}
    placeholder={<ProductsPlaceholder />}
    empty={<NoDataFoundComponent screenName="MyProductScreen" />}
  >
    <Heading style={styles.productsHeading}>Top Products & Services</Heading>
  </LoadView>
);
