import { type AppState, useAppSelector, useAppStore } from '@/state';
import { getSellerCatalog } from '@/state/product/slice';
import { useLoad } from './useLoad';

/** Fetches a paid seller's catalogues, unless they are stored. */
export function useSellerCatalog() {
  const { getState } = useAppStore();
  const isPaid = useAppSelector(state => state.authReducer.profileData?.ifpaid === true);
  useLoad({
    request: () => isPaid && !getState().productReducer.sellerCatalog.length && getSellerCatalog(),
    key: String(isPaid),
    once: true,
  });
}

/** Params for the new-product form, from everywhere but the side drawer. */
export const catalogParams = ({ productReducer }: AppState) => ({
  source: '',
  ...(productReducer.sellerCatalog.length > 0 && { isCatalog: true }),
});
