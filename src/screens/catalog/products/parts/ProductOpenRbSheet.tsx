import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Line } from '@/components/base/Line';
import { Picture, type PictureSource } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import { images } from '@/constants/images';
import { Source } from '@/constants/options';
import { settings } from '@/constants/settings';
import { openProductEditor } from '@/navigation';
import type { CatalogProductRow } from '@/services/product';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { onShare } from '@/utils/handOff';

export interface ProductSheetHandle {
  open: (product: CatalogProductRow) => void;
}

const share = ({ product_name, prod_url, product_image }: CatalogProductRow) =>
  onShare(`Checkout our product ${product_name} click here- ${prod_url || settings.siteHost}`, product_image);

/** One for a whole list. It holds the product itself, so opening it re-renders no row. */
export function ProductOpenRbSheet({ refRBSheet }: { refRBSheet: Ref<ProductSheetHandle> }) {
  const sheet = useRef<SheetHandle>(null);
  const [product, setProduct] = useState<CatalogProductRow>();
  useImperativeHandle(refRBSheet, () => ({
    open: row => {
      setProduct(row);
      sheet.current?.open();
    },
  }));

  const edit = ({ product_id, source, catalog_id }: CatalogProductRow) => {
    openProductEditor({ productId: product_id, source, catalogId: catalog_id, isCatalog: source === Source.catalog });
    sheet.current?.close();
  };

  return (
    <Sheet ref={sheet} label={`Options for ${product?.product_name}`} height={heightPixels(133)} style={styles.sheet}>
      {product && (
        <>
          <Action title="Edit Product Details" icon={images.WritenImage} onPress={() => edit(product)} />
          <Line style={styles.line} />
          <Action title="Share Product" icon={images.ShareProduct} onPress={() => void share(product)} />
        </>
      )}
    </Sheet>
  );
}

const Action = ({ title, icon, onPress }: { title: string; icon: PictureSource; onPress: () => void }) => (
  <Touch style={styles.action} onPress={onPress}>
    <Picture source={icon} size={widthPixels(22)} />
    <CustomText size={14} weight="Medium" color={colors.darkBlue}>
      {title}
    </CustomText>
  </Touch>
);

const styles = StyleSheet.create({
  sheet: { paddingVertical: heightPixels(10), paddingHorizontal: commonLayouts.sideMargin },
  action: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: widthPixels(14) },
  line: { backgroundColor: colors.searchBackGround },
});
