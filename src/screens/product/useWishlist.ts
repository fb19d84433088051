import { useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import type { ProductKey } from '@/services/product';
import { useAppSelector } from '@/state';
import * as product from '@/state/product/slice';

/** The saved products, requested on focus and after each change. */
export function useWishlist() {
  const rows = useAppSelector(state => state.productReducer.wishtListData);

  const hearts = useLoad({ request: product.requestWishListID, clear: product.clearWishListIDResponse });
  const load = useLoad({ request: product.requestWishList, isEmpty: rows.length === 0 });

  const removal = useRequest();
  const remove = async (key: ProductKey) => {
    const { status } = await removal.send(product.requestAddRemoveWishList(key));
    if (status !== 'success') return;
    hearts.reload();
    load.reload();
  };

  return { rows, load, remove, isRemoving: removal.isPending };
}
