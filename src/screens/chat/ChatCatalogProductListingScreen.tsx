import Share2 from 'lucide-react-native/icons/share-2';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { IconButton } from '@/components/buttons/IconButton';
import { Header } from '@/components/headers/Header';
import { PagedList } from '@/components/lists/PagedList';
import { Loader } from '@/components/placeholders/Loader';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { images } from '@/constants/images';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { usePagedList } from '@/hooks/usePagedList';
import type { ScreenProps } from '@/navigation/routes';
import type { CatalogProductRecord } from '@/services/inquiry';
import { useAppDispatch, useAppSelector } from '@/state';
import {
  chatUpdated,
  clearCatalogProductList,
  requestCatalogProductList,
  requestMoreCatalogProductListing,
  requestSendInquiryChat,
} from '@/state/inquiry/slice';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { SendButton } from './parts/SendButton';

export function ChatCatalogProductListingScreen({ route, navigation }: ScreenProps<'ChatCatalogProductListingScreen'>) {
  const { catalogId, domain, show_domain, rfID } = route.params;
  const dispatch = useAppDispatch();
  const list = usePagedList({
    rows: useAppSelector(state => state.inquiryReducer.catalogProduct),
    request: page_no =>
      (page_no === 1 ? requestCatalogProductList : requestMoreCatalogProductListing)({
        catalog_id: catalogId,
        domain,
        page_no,
      }),
    clear: clearCatalogProductList,
    pageSize: 20,
  });
  useFocusLoad(list.load, list.clear, catalogId);

  // The chat shows the outcome: it refetches on a success, and the worker alerts on a failure.
  const send = (msg: string) => {
    if (!navigation.isFocused()) return;
    dispatch(chatUpdated(true));
    dispatch(requestSendInquiryChat({ msg, rfi_id: rfID.rfId }));
    navigation.goBack();
  };

  return (
    <ScreenFrame header={<Header title="Select Product to share" onBackPress={() => navigation.goBack()} />}>
      <View style={styles.row}>
        <Picture source={images.ChatCatalogImage} style={styles.image} />
        <CustomText numberOfLines={2} size={14} weight="SemiBold" color={colors.darkBlue} style={styles.name}>
          {show_domain}
        </CustomText>
        <IconButton label="Share catalog" source={images.NewShare} FallbackIcon={Share2} onPress={() => send(domain)} />
      </View>
      <Line style={styles.divider} />
      <PagedList
        list={list}
        keyExtractor={(product, index) => String(product.prod_id ?? index)}
        placeholder={<Loader loading />}
        empty={<NoDataFoundComponent screenName="ManageMoqScreen" />}
        renderItem={({ item }) => <ProductRow product={item} onSend={send} />}
      />
    </ScreenFrame>
  );
}

function ProductRow({ product, onSend }: { product: CatalogProductRecord; onSend: (message: string) => void }) {
  const { prod_name, prod_img, prod_url } = product;
  return (
    <View style={styles.row}>
      <Picture source={{ uri: prod_img }} fallback={images.ChatCatalogImage} style={styles.image} />
      <CustomText numberOfLines={2} size={14} weight="Regular" color={colors.darkBlue} style={styles.name}>
        {prod_name}
      </CustomText>
      <SendButton
        label={`Send ${prod_name}`}
        onPress={() => onSend([prod_name, prod_url].filter(Boolean).join('\n'))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(12),
    paddingHorizontal: commonLayouts.sideMargin,
    paddingVertical: heightPixels(10),
  },
  image: { width: widthPixels(52), height: widthPixels(52), borderRadius: 8 },
  name: { flex: 1 },
  divider: { backgroundColor: colors.borderGrey },
});
