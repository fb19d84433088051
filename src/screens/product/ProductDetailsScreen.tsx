import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Header } from '@/components/headers/Header';
import { LoadFailed } from '@/components/placeholders/NoDataFoundComponent';
import type { ScreenProps } from '@/navigation';
import { ProductContent } from './parts/ProductContent';
import { ProductPlaceholder } from './parts/ProductPlaceholder';
import { type ProductDetailsScreenParams, useProductPage } from './useProductPage';

type Props = ScreenProps<'ProductDetailsScreen'>;

/** Keyed by product, so that new params reset the page's state. */
export function ProductDetailsScreen({ navigation, route }: Props) {
  const { productId, source = '' } = route.params;
  return <ProductPage key={`${productId} ${source}`} opened={{ productId, source }} navigation={navigation} />;
}

function ProductPage({ opened, navigation }: Pick<Props, 'navigation'> & { opened: ProductDetailsScreenParams }) {
  const { shown, record, endedWith, load, showOther } = useProductPage(opened);
  const leave = () => navigation.goBack();

  return (
    <ScreenFrame header={<Header title={record?.product_data.data.product_name ?? ''} onBackPress={leave} />}>
      {record ? (
        <ProductContent shown={shown} record={record} leave={leave} onProductPress={showOther} />
      ) : endedWith ? (
        <LoadFailed screenName={endedWith === 'failed' ? 'Failed' : 'ProductDetailsScreen'} onRetry={load} />
      ) : (
        <ProductPlaceholder />
      )}
    </ScreenFrame>
  );
}
