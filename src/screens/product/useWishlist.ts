import { useFocusLoad } from '@/hooks/useFocusLoad';
import { useLoad } from '@/hooks/useLoad';
import { useResponse } from '@/hooks/useResponse';
import { useAppDispatch, useAppSelector } from '@/state';
import * as product from '@/state/product/slice';

/** The saved products, requested on focus and after each change. */
export function useWishlist() {
  const dispatch = useAppDispatch();
  const rows = useAppSelector(state => state.productReducer.wishtListData);

  const loadIds = () => void dispatch(product.requestWishListID());
  const clearIds = () => void dispatch(product.clearWishListIDResponse());
  useFocusLoad(loadIds, clearIds);
  const load = useLoad({ request: product.requestWishList, isEmpty: rows.length === 0 });

  const change = useAppSelector(state => state.productReducer.addRemoveWishList);
  useResponse(change, product.clearAddRemoveWishListResponse, ({ isEnable }) => {
    if (isEnable === undefined) return;
    clearIds();
    loadIds();
    load.reload();
  });

  return { rows, load };
}
