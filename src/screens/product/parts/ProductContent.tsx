import { View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import type { ProductCardRecord } from '@/components/cards/records';
import { ContactButtons } from '@/components/contact/ContactButtons';
import { InquirySubmittedPopup } from '@/components/contact/InquirySubmittedPopup';
import { useSellerContact } from '@/components/contact/useSellerContact';
import { useWhatsappReply } from '@/components/contact/useWhatsappReply';
import { openProfileCompletion, openSeller } from '@/navigation';
import type { ProductDetailRecord } from '@/services/product';
import { dialNumber } from '@/utils/dialNumber';
import { ProductDetailstyles as styles } from '../styles';
import type { ProductDetailsScreenParams } from '../useProductPage';
import { ProductFacts } from './ProductFacts';
import { ProductHead } from './ProductHead';
import { ProductRails } from './ProductRails';
import { SupplierDetails } from './SupplierDetails';

interface ProductContentProps {
  shown: ProductDetailsScreenParams;
  record: ProductDetailRecord;
  leave: () => void;
  onProductPress: (product: ProductCardRecord) => void;
}

/** The product's details and the contact bar. */
export function ProductContent({ shown, record, leave, onProductPress }: ProductContentProps) {
  const { data } = record.product_data;
  const { call, inquire, overlays } = useSellerContact(
    {
      productID: shown.productId,
      source: shown.source,
      number: dialNumber(data),
      title: `Get Best Price For ${data.product_name ?? ''}`,
      mText: data.moq,
    },
    {
      withoutNumber: 'log',
      onInfoPopPress: () => openProfileCompletion({ leaveFirst: { goBack: leave } }),
      onInfoPopCancel: leave,
    },
  );
  const requestWhatsapp = useWhatsappReply();
  const viewSupplier = () => openSeller(String(data.profile_id), shown);

  return (
    <>
      <CustomScrollView contentContainerStyle={styles.content}>
        <ProductHead product={data} shown={shown} onCompanyPress={viewSupplier} />
        <ProductFacts record={record} />
        <SupplierDetails record={record} onPress={viewSupplier} />
        <ProductRails onProductPress={onProductPress} />
      </CustomScrollView>
      <View role="toolbar" style={styles.bar}>
        <ContactButtons
          isPageBar
          onCall={call}
          onInquire={inquire}
          onWhatsapp={() => requestWhatsapp(data.product_id, data.source)}
        />
      </View>
      {overlays}
      <InquirySubmittedPopup {...shown} />
    </>
  );
}
