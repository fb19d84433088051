import { ScreenFrame } from '@/components/base/ScreenFrame';
import { CustomFlatList } from '@/components/base/containers';
import { cardList } from '@/components/cards/cardShapes';
import { homeProductToCard } from '@/components/cards/mappers';
import { ProductCategorySmall } from '@/components/cards/ProductCategorySmall';
import type { ProductCardRecord } from '@/components/cards/records';
import { InquirySubmittedPopup } from '@/components/contact/InquirySubmittedPopup';
import { Header } from '@/components/headers/Header';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { openHome, openProduct, openProfileCompletion, type ScreenProps } from '@/navigation';
import { analyticsTracker } from '@/utils/analytics';
import { ViewAllstyles as styles, ViewAllstaticNumber } from './styles';

/** Analytics event for opening a product, by rail title. */
const events: Partial<Record<string, string>> = {
  'Recently Viewed Products': 'recently_viewed_products',
  'Recommended on Orvanta': 'recommend_products_details',
  'New on Orvanta': 'new_arrival_product',
  'Featured Products': 'Featured_product',
};

/** All products of one of the home's rails. */
export function ViewAllScreen({ navigation, route }: ScreenProps<'viewAllScreen'>) {
  const { title = '', SliderData = [] } = route.params ?? {};
  const cards = SliderData.map(homeProductToCard);

  const onPress = ({ productID, source }: ProductCardRecord) => {
    openProduct(productID!, source);
    const event = events[title];
    if (event) analyticsTracker(event, { product_id: String(productID) });
  };

  return (
    <ScreenFrame
      header={<Header title={title} onBackPress={() => navigation.goBack()} />}
      style={styles.mainContainerStyle}
    >
      {cards.length ? (
        <CustomFlatList
          {...cardList}
          data={cards}
          numColumns={ViewAllstaticNumber.numColumns}
          columnWrapperStyle={styles.flatListColumnWrapStyle}
          initialNumToRender={3}
          maxToRenderPerBatch={2}
          renderItem={({ item }) => (
            <ProductCategorySmall item={item} onPress={onPress} onInfoPopPress={openProfileCompletion} />
          )}
        />
      ) : (
        <NoDataFoundComponent screenName="ViewAllScreen" noDataButton={{ title: 'BACK TO HOME', onPress: openHome }} />
      )}
      <InquirySubmittedPopup />
    </ScreenFrame>
  );
}
