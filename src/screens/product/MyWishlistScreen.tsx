import { StyleSheet, View } from 'react-native';

import { CustomFlatList } from '@/components/base/containers';
import { wideCardList } from '@/components/cards/cardShapes';
import { CardShimmer } from '@/components/cards/CardShimmer';
import { wishToCard } from '@/components/cards/mappers';
import { ProductCategory } from '@/components/cards/ProductCategory';
import type { ProductCardRecord } from '@/components/cards/records';
import { InquirySubmittedPopup } from '@/components/contact/InquirySubmittedPopup';
import { useWhatsappReply } from '@/components/contact/useWhatsappReply';
import { Header } from '@/components/headers/Header';
import { Loader } from '@/components/placeholders/Loader';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { openProduct, openProfileCompletion, type ScreenProps } from '@/navigation';
import { useAppDispatch } from '@/state';
import { requestAddRemoveWishList } from '@/state/product/slice';
import { colors } from '@/theme/colors';
import { heightPixels } from '@/theme/scaling';
import { useWishlist } from './useWishlist';

const Placeholders = () => [1, 2, 3].map(card => <CardShimmer key={card} />);

const onProductPress = ({ productID, source }: ProductCardRecord) => openProduct(productID ?? '', source);

/** The products that the user has saved. */
export function MyWishlistScreen({ navigation }: ScreenProps<'MyWishlistScreen'>) {
  const dispatch = useAppDispatch();
  const { rows, isEmpty, isLoading } = useWishlist();
  const askForWhatsapp = useWhatsappReply();
  const onWishListPress = ({ productID, source }: ProductCardRecord) =>
    void dispatch(requestAddRemoveWishList({ product_id: productID ?? '', source }));

  return (
    <View style={styles.page}>
      <Header title="Wishlist" onBackPress={() => navigation.goBack()} />
      {isEmpty ? (
        <NoDataFoundComponent screenName="MyWishlistScreen" />
      ) : (
        <CustomFlatList
          data={rows}
          keyExtractor={row => row.product_uniq_id}
          {...wideCardList}
          renderItem={({ item }) => (
            <ProductCategory
              product={wishToCard(item)}
              onProductPress={onProductPress}
              onWishListPress={onWishListPress}
              onWhatsaapPress={({ productID, source }) => askForWhatsapp(productID, source)}
              onInfoPopPress={openProfileCompletion}
            />
          )}
          ListEmptyComponent={isLoading ? Placeholders : null}
          contentContainerStyle={styles.list}
        />
      )}
      <Loader loading={isLoading} />
      <InquirySubmittedPopup />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { paddingVertical: heightPixels(8) },
});
