import { useRef } from 'react';

import { useFocusLoad } from '@/hooks/useFocusLoad';
import { useResponse } from '@/hooks/useResponse';
import { useAppSelector, useAppStore } from '@/state';
import * as product from '@/state/product/slice';

/** The saved products, fresh whenever the screen comes to the front and after each change. */
export function useWishlist() {
  const { dispatch, getState, subscribe } = useAppStore();
  const stopWaiting = useRef(() => {});

  const load = () => [product.requestWishListID(), product.requestWishList()].forEach(dispatch);
  const clear = () => void dispatch(product.clearWishListIDResponse());

  // While anything else is under way the lists have to wait.
  const loadWhenIdle = () => {
    const tryToLoad = () => {
      if (getState().apiReducer.loading) return;
      stopWaiting.current();
      load();
    };
    stopWaiting.current = subscribe(tryToLoad);
    tryToLoad();
  };
  useFocusLoad(loadWhenIdle, () => {
    stopWaiting.current();
    clear();
  });

  const change = useAppSelector(state => state.productReducer.addRemoveWishList);
  useResponse(change, product.clearAddRemoveWishListResponse, ({ isEnable }) => {
    if (isEnable === undefined) return;
    clear();
    load();
  });

  return {
    rows: useAppSelector(state => state.productReducer.wishtListData),
    isEmpty: useAppSelector(state => !!state.productReducer.wislistNoData),
    isLoading: useAppSelector(state => state.apiReducer.loading),
  };
}
