import { product } from './fields';

export * from './activity';
export * from './catalogue';
export { type BulkAddAnswer, type ListingFilter, product } from './fields';
export * from './listing';
export * from './page';

export const { reducer: productReducer, types } = product;
const { set, clear, reset } = product;

/** The inquiry slice takes the same text. */
export const noData = set('NO_DATA', 'noData', 'msg');
/** So do the inquiry and the account slice, for texts of their own. */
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
