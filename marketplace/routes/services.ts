/*
 * Serves a fixed set of sample orders, once as an HTML invoice and once as a payment list. Both
 * handlers rebuild the records through `orderRecords` on each call, so dates move with the clock
 * while ids stay the same, and an id taken from the list still finds its invoice later.
 */
import type { OrderRecord } from '../../src/services/orderHistory';
import { dateText, hoursAgo, timeText } from '../data/time';
import { escaped } from '../html';
import { ok, openRoutes, refuse, routes } from '../route';

const orders = [
  ['2499.00', 'Success', 300],
  ['1000.00', 'Success', 1900],
  ['750.00', 'Failure', 1901],
  ['750.00', 'Success', 4300],
] as const;
/**
 * Ids depend on position only: index 0 gives OV52410 and index 1 gives OV52373. Reordering
 * `orders` therefore gives existing ids to different orders.
 */
const orderRecords = () =>
  orders.map(([amount, order_status, hours], index): OrderRecord => {
    const at = hoursAgo(hours);
    return {
      order_id: `OV${52410 - index * 37}`,
      amount,
      order_status,
      tracking_id: String(113094000 - index * 7919),
      generated: `${dateText(at).replaceAll(' ', '-')} ${timeText(at)}`,
      merchant_param5: '334',
    };
  });

export const serviceRoutes = [
  routes({
    'GET messenger/v_117/deliver_order.html': ({ query, user }) => {
      const order = orderRecords().find(({ order_id }) => order_id === query.order_id);
      if (!order) return refuse('No such order');
      const rows = [
        ['Order', order.order_id],
        ['Date', order.generated],
        ['Company', user.co_name],
        ['Amount', `₹ ${order.amount}`],
      ];
      const cells = rows.map(([label, value]) => `<tr><th align="left">${label}</th><td>${escaped(value)}</td></tr>`);
      return ok({ RECIEPT: `<h2>Orvanta invoice</h2><table cellpadding="8">${cells.join('')}</table>` });
    },
  }),

  // The payment service has no envelope and doesn't know the access token.
  openRoutes({
    'POST ov-payments/fetch-all-payment-orders': ({ body, headers }, { accounts }) => {
      if (!headers.authorization) return { status: 'FAILED' };
      // A missing `userID` becomes NaN, which equals no id, so it ends in the same FAILED reply as
      // an unpaid user.
      const user = accounts.find(({ userid }) => userid === Number(body.userID));
      return user?.ifpaid ? orderRecords() : { status: 'FAILED' };
    },
  }),
].flat();
