import { StyleSheet, View } from 'react-native';

import { CustomFlatList } from '@/components/base/containers';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { wideCardList } from '@/components/cards/cardShapes';
import { CardShimmer } from '@/components/cards/CardShimmer';
import { wishToCard } from '@/components/cards/mappers';
import { ProductCategory } from '@/components/cards/ProductCategory';
import type { ProductCardRecord } from '@/components/cards/records';
import { InquirySubmittedPopup } from '@/components/contact/InquirySubmittedPopup';
import { useWhatsappReply } from '@/components/contact/useWhatsappReply';
import { Header } from '@/components/headers/Header';
import { Loader } from '@/components/placeholders/Loader';
import { LoadView } from '@/components/placeholders/LoadView';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { openProduct, openProfileCompletion, type ScreenProps } from '@/navigation';
import { heightPixels } from '@/theme/scaling';
import { useWishlist } from './useWishlist';

const Placeholders = () => (
  <View aria-label="Loading" style={[styles.list, styles.placeholders]}>
    {[1, 2, 3].map(card => (
      <CardShimmer key={card} />
    ))}
  </View>
);

const onProductPress = ({ productID, source }: ProductCardRecord) => openProduct(productID ?? '', source);

/** The products that the user has saved. */
export function MyWishlistScreen({ navigation }: ScreenProps<'MyWishlistScreen'>) {
  const { rows, load, remove, isRemoving } = useWishlist();
  const requestWhatsapp = useWhatsappReply();
  const onWishListPress = ({ productID, source }: ProductCardRecord) =>
    void remove({ product_id: productID ?? '', source });

  return (
    <ScreenFrame header={<Header title="Wishlist" onBackPress={() => navigation.goBack()} />}>
      <LoadView
        load={load}
        placeholder={<Placeholders />}
        empty={<NoDataFoundComponent screenName="MyWishlistScreen" />}
      >
        <CustomFlatList
          data={rows}
          keyExtractor={(row, index) => row.product_uniq_id || String(index)}
          {...wideCardList}
          renderItem={({ item }) => (
            <ProductCategory
              product={wishToCard(item)}
              onProductPress={onProductPress}
              onWishListPress={onWishListPress}
              onWhatsaapPress={({ productID, source }) => requestWhatsapp(productID, source)}
              onInfoPopPress={openProfileCompletion}
            />
          )}
          contentContainerStyle={styles.list}
        />
      </LoadView>
      <Loader loading={isRemoving} />
      <InquirySubmittedPopup />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  placeholders: { flex: 1, overflow: 'hidden' },
  list: { paddingVertical: heightPixels(8) },
});
