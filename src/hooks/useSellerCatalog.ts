import { useEffect, useEffectEvent } from 'react';

import { type AppState, useAppSelector, useAppStore } from '@/state';
import { getSellerCatalog } from '@/state/product/slice';

/** Fetches a paid seller's catalogues while none are stored: on mount and after a token refresh. */
export function useSellerCatalog() {
  const { dispatch, getState } = useAppStore();
  const isPaid = useAppSelector(state => state.authReducer.profileData?.ifpaid === true);
  const renewed = useAppSelector(state => state.authReducer.refressTimeStamp);
  const load = useEffectEvent(() => {
    if (!getState().productReducer.sellerCatalog.length) dispatch(getSellerCatalog());
  });
  useEffect(() => {
    if (isPaid) load();
  }, [isPaid, renewed]);
}

/** Params for the new-product form, from everywhere but the side drawer. */
export const catalogParams = ({ productReducer }: AppState) => ({
  source: '',
  ...(productReducer.sellerCatalog.length > 0 && { isCatalog: true }),
});
