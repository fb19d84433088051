import { only200 } from '@/services/envelope';
import { orderHistoryService } from '@/services/orderHistory';
import { setError } from '../api/slice';
import { latest } from '../worker';
import * as orderHistory from './slice';

export const orderHistoryWatchers = Object.values({
  workGetOrderHistory: latest(orderHistory.getOrderHistory, {
    call: a => orderHistoryService.getOrderHistory(a.orderHistoryRequest, a.token),
    accept: r => Array.isArray(r) || r.status === 'FAILED',
    done: r => orderHistory.setOrderHistory(r),
    other: r => orderHistory.setOrderHistory(r),
  }),
  workCreateIvoice: latest(orderHistory.createInvoiceRequest, {
    call: a => orderHistoryService.createInvoice(a.orderId, a.productId, a.userId),
    accept: only200,
    done: r => orderHistory.setCreateInvoice(r.data),
    other: r => setError(r.ERROR || r.msg),
  }),
});
