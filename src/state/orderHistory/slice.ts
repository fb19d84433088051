import type { InvoiceRecord, NoOrders, OrderHistoryQuery, OrderRecord } from '@/services/orderHistory';
import { defineSlice } from '../defineSlice';

export const orderHistory = defineSlice({
  saved: {},
  notSaved: {
    orderHistoryResponse: [] as OrderRecord[] | NoOrders,
    invoice: {} as InvoiceRecord,
  },
});
/** @public */
export const { reducer: orderHistoryReducer, types } = orderHistory;
const { trigger, on, set, clear, reset } = orderHistory;

/** `token` is the digest that the payment service requires. */
export const getOrderHistory = trigger(
  'GET_ORDER_HISTORY',
  (orderHistoryRequest: OrderHistoryQuery, token: string) => ({
    orderHistoryRequest,
    token,
  }),
);
export const setOrderHistory = on(
  'SET_ORDER_HISTORY',
  (orderHistoryResponse: OrderRecord[] | NoOrders) => ({ orderHistoryResponse }),
  payload => payload,
);
/** Also clears the invoice. */
export const clearOrderHistory = reset('CLEAR_ORDER_HISTORY');

export const createInvoiceRequest = trigger(
  'CREATE_INVOICE',
  (orderId: string, productId: string, userId: number | string) => ({ orderId, productId, userId }),
);
export const setCreateInvoice = set('SET_CREATE_INVOICE', 'invoice');
export const clearInvoice = clear('CLEAR_INVOICE', 'invoice');
