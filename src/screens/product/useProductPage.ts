import { useState } from 'react';

import type { ProductCardRecord } from '@/components/cards/records';
import { AnalyticsEvents } from '@/constants/events';
import { useBlur } from '@/hooks/useFocus';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import type { ProductDetailRecord } from '@/services/product';
import { type AppState, useAppSelector, useAppStore } from '@/state';
import * as product from '@/state/product/slice';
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

/** The product that a page shows: first the one it was opened with, then those chosen on the page itself. */
export function useProductPage(opened: ProductDetailsScreenParams) {
  const { dispatch, getState } = useAppStore();
  const [shown, setShown] = useState(opened);
  const record = useAppSelector(loadedRecord);
  const isMissing = useAppSelector(state => !state.productReducer.productDetail);

  const ask = ({ productId, source }: ProductDetailsScreenParams) => {
    recordClears.forEach(dispatch);
    dispatch(product.requestProductDetail({ product_id: productId, source }));
  };
  const load = () => {
    if (loadedRecord(getState())) return;
    ask(shown);
    analyticsTracker(AnalyticsEvents.OnProductDetailPage, {
      userid: String(getState().authReducer.profileData?.userid),
      product_id: String(shown.productId),
      source: shown.source,
    });
  };
  useFocusLoad(load);
  useBlur(() => leavingClears.forEach(dispatch));

  const showOther = ({ productID, source = '' }: ProductCardRecord) => {
    const other = { productId: productID ?? '', source };
    setShown(other);
    ask(other);
  };

  return { shown, record, isMissing, load, showOther };
}
