import { useFocusLoad } from '@/hooks/useFocusLoad';
import { useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import type { ProductKey } from '@/services/product';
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

  const removal = useRequest();
  const remove = async (key: ProductKey) => {
    const { status } = await removal.send(product.requestAddRemoveWishList(key));
    if (status !== 'success') return;
    clearIds();
    loadIds();
    load.reload();
  };

  return { rows, load, remove, isRemoving: removal.isPending };
}
