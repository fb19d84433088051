import { useEffect, useState } from 'react';

import { ProductLiveStatusTitles, Source } from '@/constants/options';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { useLoad } from '@/hooks/useLoad';
import { usePagedList } from '@/hooks/usePagedList';
import { useSellerCatalog } from '@/hooks/useSellerCatalog';
import { useAppDispatch, useAppSelector } from '@/state';
import * as product from '@/state/product/slice';

const none: never[] = [];
const clears = [product.clearappProdouct, product.clearmyProdouct, product.clearProductActive];

/** The seller's products of one source, as a paged list or as collections. */
export function useMyProducts(isList: boolean) {
  const dispatch = useAppDispatch();
  const catalogs = useAppSelector(state => state.productReducer.sellerCatalog);
  const products = useAppSelector(state => state.productReducer.appproductData?.products ?? none);
  const byCategory = useAppSelector(state => state.productReducer.myproductData[0]);
  /** Undefined for the featured products. */
  const [catalogId, setCatalogId] = useState<number | undefined>(catalogs[0]?.catalog_id);
  const [tab, setTab] = useState<string>(ProductLiveStatusTitles[0]);
  useSellerCatalog();

  const isCatalog = catalogId !== undefined;
  const query = isCatalog ? { source: Source.catalog, catalog_id: catalogId } : { source: Source.featuredProduct };

  const list = usePagedList({
    rows: products,
    request: pageNo =>
      (pageNo === 1 ? product.appProdouctRequest : product.getMoreAppProductRequest)({ ...query, status: tab, pageNo }),
    clear: product.clearappProdouct,
    pageSize: 30,
    failsOnErrorCode: true,
  });
  const collections = usePagedList({
    rows: Object.entries(byCategory ?? {}).map(([name, { category_products }]) => ({
      name,
      products: category_products,
    })),
    request: () => product.myProdouctRequest({ ...query, status: ProductLiveStatusTitles[0] }),
    clear: product.clearmyProdouct,
    hasMore: false,
    failsOnErrorCode: true,
  });

  const load = () => {
    list.clear();
    collections.clear();
    (isList ? list : collections).reload();
  };
  const key = `${isList} ${catalogId} ${tab}`;
  useLoad({ request: product.productcountRequest, key });
  useFocusLoad(load, undefined, key);
  useEffect(() => () => clears.forEach(clear => dispatch(clear())), [dispatch]);

  return { list, collections, isCatalog, hasCatalogs: catalogs.length > 0, setCatalogId, tab, setTab };
}
