import { createHash } from 'node:crypto';

import type { OrderRecord } from '../../src/services/orderHistory';
import { paymentSettings } from '../data/paymentKeys';
import { dayText } from '../data/time';
import { escaped } from '../html';
import { ok, openRoutes, refuse, routes } from '../route';

const orders: [amount: string, status: string, daysAgo: number, time: string][] = [
  ['3999.00', 'Success', 12, '04:05:31 PM'],
  ['999.00', 'Success', 79, '11:20:08 AM'],
  ['999.00', 'Failure', 79, '11:12:45 AM'],
  ['199.00', 'Success', 180, '06:47:12 PM'],
  ['750.00', 'Success', 410, '10:02:57 AM'],
];

const orderRecords = () =>
  orders.map(([amount, order_status, daysAgo, time], index): OrderRecord => ({
    order_id: `OV${52410 - index * 37}`,
    amount,
    order_status,
    tracking_id: String(113094000 - index * 7919),
    generated: `${dayText(-daysAgo)} ${time}`,
    merchant_param5: '334',
  }));

const expectedToken = (profileId: unknown, userId: unknown) =>
  createHash('sha256')
    .update(`${paymentSettings.EXPO_PUBLIC_ORDER_HISTORY_KEY}||orvanta||profileID::${profileId}||userID::${userId}`)
    .digest('hex');

export const paymentRoutes = [
  routes({
    'GET messenger/v_117/deliver_order.html': ({ query, user }) => {
      if (query.key !== paymentSettings.EXPO_PUBLIC_INVOICE_KEY) return refuse('Invalid key');
      const order = orderRecords().find(({ order_id }) => order_id === query.order_id);
      if (!order) return refuse('No such order');
      const rows = [
        ['Order', order.order_id],
        ['Date', order.generated?.slice(0, 10)],
        ['Company', user.co_name],
        ['Amount', `₹ ${order.amount}`],
      ];
      const cells = rows.map(([label, value]) => `<tr><th align="left">${label}</th><td>${escaped(value)}</td></tr>`);
      return ok({
        RECIEPT: `<meta name="viewport" content="width=device-width"><body style="font: 15px system-ui; color: #2d3840">
          <h2 style="margin: 24px 8px 8px">Orvanta invoice</h2><table cellpadding="8">${cells.join('')}</table></body>`,
      });
    },
  }),

  // The payment service has no envelope and doesn't know the access token.
  openRoutes({
    'POST ov-payments/fetch-all-payment-orders/': ({ body, headers }, { accounts }) => {
      if (headers.authorization !== expectedToken(body.profileID, body.userID)) return { status: 'UNAUTHORIZED' };
      const user = accounts.find(({ userid }) => userid === Number(body.userID));
      return user?.ifpaid ? orderRecords() : { status: 'FAILED' };
    },
  }),
].flat();
