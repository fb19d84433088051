import { product } from './fields';

export * from './activity';
export * from './catalogue';
export { type BulkAddResponse, type ListingFilter, product } from './fields';
export * from './listing';
export * from './page';

/** @public */
export const { reducer: productReducer, types } = product;
const { set, clear, reset } = product;

/** The inquiry slice handles the same action type. */
export const noData = set('NO_DATA', 'noData', 'msg');
/** The inquiry and account slices clear their own messages on this action type. */
export const clearNoData = clear(
  'CLEAR_NO_DATA',
  'noData',
  'noDataMicroCatList',
  'noDataILCLProduct',
  'wislistNoData',
  'myproductNoData',
  'appproductNoData',
  'calllogNoData',
  'contactbookNoData',
);
export const resetProductReducer = reset('RESET_PRODUCT_REDUCER');
