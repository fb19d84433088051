import { only200 } from '@/services/envelope';
import { sellerDetailServices } from '@/services/seller';
import { readProfileAgain } from '../auth/readProfileAgain';
import { firstPage } from '../firstPage';
import { ignore, latest, submit } from '../worker';
import * as seller from './slice';

export const sellerWatchers = Object.values({
  workGetSellerDetail: latest(seller.requestSellerData, {
    call: a => sellerDetailServices.sellerDetail(a.requestData),
    accept: only200,
    done: r => seller.setSellerData(r.data),
  }),
  workGetSellerProductData: latest(seller.requestSellerProducts, {
    call: a => sellerDetailServices.getSellerProducts(a.requestData),
    accept: only200,
    ...firstPage(seller.setSellerProductData, seller.noSellerProductData),
    cancelOn: [seller.clearSellerProductData],
  }),
  workLoadMoreSellerProduct: latest(seller.loadMoreSellerData, {
    call: a => sellerDetailServices.getSellerProducts(a.requestData),
    accept: only200,
    done: r => seller.setLoadMoreSellerData(r.data),
    other: ignore,
    cancelOn: [seller.requestSellerProducts, seller.clearSellerProductData, seller.resetSellerReducer],
  }),
  // Refetch the profile, which now marks the user as a seller.
  workGetSellerRegistraion: submit(seller.requestSellerRgistration, {
    call: a => sellerDetailServices.sellerRegistration(a.requestData),
    done: (r, a) => [seller.setSellerRegData(r), readProfileAgain(a.requestData)],
  }),
});
