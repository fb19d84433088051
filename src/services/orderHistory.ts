import { settings } from '@/constants/settings';
import { get, post } from './client';
import type { Answer } from './envelope';
import { getInvoiceHeader, orderHistoryHeader } from './headers';

export interface OrderHistoryQuery {
  profileID: number;
  userID: number;
}

export interface OrderRecord {
  order_id: string;
  amount: string;
  /** "Success" has an invoice. */
  order_status: string;
  tracking_id?: string;
  generated?: string;
  /** The product's id. */
  merchant_param5?: string;
}

/** In place of the orders. "FAILED" when there are none. */
export interface NoOrders {
  status: string | number;
  message?: string;
}

export interface InvoiceRecord {
  /** The invoice as HTML. */
  RECIEPT?: string;
}

export const orderHistoryService = {
  /** The payment service answers without an envelope, so only a failed request has one. */
  getOrderHistory: async (user: OrderHistoryQuery, digest: string): Promise<OrderRecord[] | NoOrders | undefined> => {
    if (!settings.orderHistoryKey) return { status: 'UNAVAILABLE', message: 'Order history is not available.' };
    const answer = await post<OrderRecord[] | NoOrders | { status_code: string; msg: string }>(
      'GET_ORDER_HISTORY',
      user,
      { headers: orderHistoryHeader(digest) },
    );
    return answer && 'status_code' in answer ? { status: answer.status_code, message: answer.msg } : answer;
  },

  createInvoice: async (
    order_id: string,
    product_id: string,
    userId: number | string,
  ): Answer<InvoiceRecord, { ERROR?: string }> => {
    const key = settings.invoiceKey;
    if (!key) return { status_code: 0, msg: '', data: {}, ERROR: 'Invoices are not available.' };
    return get('CREATE_INVOICE', { key, order_id, product_id }, { headers: () => getInvoiceHeader(String(userId)) });
  },
};
