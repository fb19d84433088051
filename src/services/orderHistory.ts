import type { PlanOption } from '@/constants/plans';
import { settings } from '@/constants/settings';
import { digest } from '@/platform/digest';
import type { ProfileRecord } from './auth';
import { get, post, urlOf } from './client';
import type { ApiResponse } from './envelope';
import { getInvoiceHeader, orderHistoryHeader } from './headers';
import { fit, isRecord, type Shape } from './shape';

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
  /** An ISO date, a time and AM or PM, separated by spaces. */
  generated?: string;
  /** The product's id. */
  merchant_param5?: string;
}

/** Sent instead of the orders; "FAILED" when there are none. */
export interface NoOrders {
  status: string | number;
  message?: string;
}

export interface InvoiceRecord {
  /** The invoice as HTML. */
  RECIEPT?: string;
}

const ordersShape: Shape<OrderRecord[]> = [
  { order_id: 'string', amount: 'string', order_status: 'string', generated: 'string?', merchant_param5: 'string?' },
];

/** Proves to the payment service that a request for this user's orders comes from the app. */
export function orderHistoryToken({ profileID, userID }: OrderHistoryQuery) {
  const { orderHistoryKey, orderHistorySeparator, orderHistoryName, orderHistoryMark: mark } = settings;
  const pieces = [orderHistoryKey, orderHistoryName, `profileID${mark}${profileID}`, `userID${mark}${userID}`];
  return digest(pieces.join(orderHistorySeparator));
}

export const paymentPageUrl = (profile: Partial<ProfileRecord> | null | undefined, plan: PlanOption) =>
  urlOf('PAYMENT_PAGE', {
    query: {
      profile_id: profile?.profile_id,
      userid: profile?.userid,
      amount: plan.planRupess,
      currency: 'INR',
      mail_cc: profile?.default_email,
      source: 'ov_app',
      product_type: 'buylead',
      product_id: plan._id,
      proposal_id: plan.proposalId,
    },
  });

export const orderHistoryService = {
  /** The payment service responds without an envelope, so only a failed request has one. */
  getOrderHistory: async (user: OrderHistoryQuery, token: string): Promise<OrderRecord[] | NoOrders | undefined> => {
    if (!settings.orderHistoryKey) return { status: 'UNAVAILABLE', message: 'Order history is not available.' };
    const body = await post<unknown>('GET_ORDER_HISTORY', user, { headers: orderHistoryHeader(token) });
    if (Array.isArray(body)) return fit(ordersShape, body) as OrderRecord[];
    if (!isRecord(body)) return undefined;
    return { status: body.status ?? body.status_code, message: body.message ?? body.msg } as NoOrders;
  },

  createInvoice: async (
    order_id: string,
    product_id: string,
    userId: number | string,
  ): ApiResponse<InvoiceRecord, { ERROR?: string }> => {
    const key = settings.invoiceKey;
    if (!key) return { status_code: 0, msg: '', data: {}, ERROR: 'Invoices are not available.' };
    const headers = () => getInvoiceHeader(String(userId));
    return get('CREATE_INVOICE', { key, order_id, product_id }, { headers, shape: { RECIEPT: 'string?' } });
  },
};
