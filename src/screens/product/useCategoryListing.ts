import { useEffect, useRef } from 'react';

import { useFocusLoad } from '@/hooks/useFocusLoad';
import { useLoad } from '@/hooks/useLoad';
import { usePagedList } from '@/hooks/usePagedList';
import { useAppSelector, useAppStore } from '@/state';
import * as product from '@/state/product/slice';
import { cardOf, getRequestData, pageSize } from './categoryRequest';

interface Category {
  title: string;
  catId?: string | number;
}

/** A category's filtered products and suppliers, with its leaders and banner. */
export function useCategoryListing({ title, catId = '' }: Category) {
  const { dispatch, getState } = useAppStore();
  const rows = useAppSelector(state => state.productReducer.productListData);
  const filters = useAppSelector(state => state.productReducer.filters);

  const list = usePagedList({
    rows,
    request: page => {
      const request = getRequestData(catId, title, (page - 1) * pageSize, filters);
      return page === 1 ? product.requestProductList(request) : product.loadMore(request);
    },
    clear: product.clearProductListData,
    pageSize,
    hasMore: rows.length >= pageSize,
  });

  const search = JSON.stringify(filters);
  useLoad({ request: () => product.requestILCLProduct({ keyword: title, cat_id: catId }), key: search });

  // Keep the list when returning from a product, unless leaving the stack has cleared it.
  const loaded = useRef('');
  const keepFresh = () => {
    if (loaded.current !== search || !getState().productReducer.productListData.length) list.load();
    else list.retryPage();
    loaded.current = search;
  };
  useFocusLoad(keepFresh, undefined, search);

  useEffect(() => {
    const { banner_link } = getState().productReducer.productBanerData;
    if (rows.length && !banner_link) dispatch(product.requestBanerData({ sfid: 18, keyword: title, postionId: 1 }));
  }, [rows, title, dispatch, getState]);

  useEffect(() => () => [product.clearSupplierResponse(), product.clearILCLProduct()].forEach(dispatch), [dispatch]);

  return { ...list, rows: list.rows.map(cardOf) };
}
