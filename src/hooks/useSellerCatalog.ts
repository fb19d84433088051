import { useEffect, useEffectEvent } from 'react';

import { type AppState, useAppSelector, useAppStore } from '@/state';
import { getSellerCatalog } from '@/state/product/slice';

/** A paid seller's catalogue, asked for once while none is stored: an empty answer starts no further request. */
export function useSellerCatalog() {
  const { dispatch, getState } = useAppStore();
  const isPaid = useAppSelector(state => state.authReducer.profileData?.ifpaid === true);
  const load = useEffectEvent(() => {
    if (!getState().productReducer.sellerCatalog.length) dispatch(getSellerCatalog());
  });
  useEffect(() => {
    if (isPaid) load();
  }, [isPaid]);
}

/** What the product form is opened with, from every place but the side drawer. */
export const catalogParams = ({ productReducer }: AppState) => ({
  source: '',
  ...(productReducer.sellerCatalog.length > 0 && { isCatalog: true }),
});
