import { useState } from 'react';

import type { ProductCardRecord } from '@/components/cards/records';
import { AnalyticsEvents } from '@/constants/events';
import { useBlur } from '@/hooks/useFocus';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { useRead } from '@/hooks/useRead';
import type { ProductDetailRecord } from '@/services/product';
import { type AppState, useAppSelector, useAppStore } from '@/state';
import * as product from '@/state/product/slice';
import { isOutage } from '@/state/requests';
import { analyticsTracker } from '@/utils/analytics';

export interface ProductDetailsScreenParams {
  productId: string | number;
  source: string;
}

const recordClears = [
  product.cleartProductDetailResponse(),
  product.clearProductSimilarResponse(),
  product.clearMoreFromSeller(),
];
const leavingClears = [...recordClears, product.clearAddRemoveWishListResponse(), product.clearNoData()];

const loadedRecord = ({ productReducer: { productDetail } }: AppState) =>
  productDetail?.product_uniq_id ? (productDetail as ProductDetailRecord) : undefined;

/** The displayed product: the one from the route, until a related one is selected on the page. */
export function useProductPage(opened: ProductDetailsScreenParams) {
  const { dispatch, getState } = useAppStore();
  const [shown, setShown] = useState(opened);
  const record = useAppSelector(loadedRecord);
  const read = useRead();
  const [endedWith, setEndedWith] = useState<'empty' | 'failed'>();

  const request = ({ productId, source }: ProductDetailsScreenParams) => {
    recordClears.forEach(dispatch);
    setEndedWith(undefined);
    read.start(product.requestProductDetail({ product_id: productId, source }), result => {
      if (!loadedRecord(getState()))
        setEndedWith(isOutage(result) || result.status === 'unauthorized' ? 'failed' : 'empty');
    });
  };
  const load = () => {
    if (loadedRecord(getState())) return;
    request(shown);
    analyticsTracker(AnalyticsEvents.OnProductDetailPage, {
      userid: String(getState().authReducer.profileData?.userid),
      product_id: String(shown.productId),
      source: shown.source,
    });
  };
  useFocusLoad(load);
  useBlur(() => {
    read.cancel();
    leavingClears.forEach(dispatch);
  });

  const showOther = ({ productID, source = '' }: ProductCardRecord) => {
    const other = { productId: productID ?? '', source };
    setShown(other);
    request(other);
  };

  return { shown, record, endedWith, load, showOther };
}
