import { useRef } from 'react';

import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Header } from '@/components/headers/Header';
import { Sheet } from '@/components/overlays/Sheet';
import type { ScreenProps } from '@/navigation';
import type { CatalogProductRow } from '@/services/product';
import { screenHeight } from '@/theme/scaling';
import { ProductActivation } from './parts/ProductActivation';
import { ProductOpenRbSheet, type ProductSheetHandle } from './parts/ProductOpenRbSheet';
import { ReciverInquieryService } from './parts/ReciverInquieryService';

/** All products of one collection, as they were passed in. */
export function NewCollectionScreen({ route, navigation }: ScreenProps<'NewCollectionScreen'>) {
  const { data, headerTitle = '' } = route.params;
  const productSheet = useRef<ProductSheetHandle>(null);
  const openProductSheet = (product: CatalogProductRow) => productSheet.current?.open(product);

  return (
    <ScreenFrame header={<Header title={headerTitle} onBackPress={() => navigation.goBack()} />}>
      <ReciverInquieryService list={data} onOptionsPress={openProductSheet} />
      <ProductOpenRbSheet refRBSheet={productSheet} />
      <ProductActivation />
      {/* Reserved; nothing opens it yet. */}
      <Sheet height={screenHeight / 2}>{null}</Sheet>
    </ScreenFrame>
  );
}
