/*
 * Answers the invoice, demo payment and order history requests of the marketplace. The payment
 * page's GET and POST use the same lookup of buyer and plan from the query, so the form has to
 * come back to the URL it was shown at. Its POST hands the purchase to `buyPlan`. The invoice and
 * the history both read the world's orders by user id, after their own checks of the caller.
 */
import { createHash } from 'node:crypto';

import { plans } from '../../src/constants/plans';
import { planLabel } from '../../src/utils/planLabel';
import { paymentSettings } from '../data/paymentKeys';
import { buyPlan } from '../model/orders';
import type { World } from '../model/world';
import { escaped, htmlPage, table } from './html';
import { fileRoutes, type MarketRequest, ok, openRoutes, refuse, routes, withRecord } from './route';

/**
 * The parts are hashed in this exact order with "||" between them, so a caller must build the same
 * string. The ids are inserted as text: 5 and "5" give the same token.
 */
const expectedToken = (profileId: unknown, userId: unknown) =>
  createHash('sha256')
    .update(`${paymentSettings.EXPO_PUBLIC_ORDER_HISTORY_KEY}||orvanta||profileID::${profileId}||userID::${userId}`)
    .digest('hex');

/** The payment page knows its buyer and plan from the query only. */
function purchaseOf({ query }: MarketRequest, { accounts }: World) {
  // A strict comparison of texts: an amount of "500.0" doesn't find a plan priced "500".
  const plan = plans.find(({ planRupess }) => planRupess === query.amount);
  const user = accounts.find(({ userid }) => String(userid) === query.userid);
  return plan && user && { plan, user };
}

/**
 * `purchaseOf` yields undefined when either the plan or the user is missing, and both cases get
 * this one refusal, sent as JSON and not as a page.
 */
const withPurchase = withRecord(purchaseOf, 'There is nothing to pay');

/** Shows the response in place: a navigation would add a step to the history of the browser that shows the app. */
const postInPlace = `document.forms[0].onsubmit = async event => {
  event.preventDefault();
  const response = await fetch('', { method: 'POST', body: new FormData(event.target) });
  document.documentElement.innerHTML = await response.text();
}`;

const paymentPage = 'ov-payments/online-payment-action-app.html';

export const paymentRoutes = [
  routes({
    'GET messenger/v_117/deliver_order.html': ({ query, headers, user }, { orders }) => {
      if (query.key !== paymentSettings.EXPO_PUBLIC_INVOICE_KEY) return refuse('Invalid key');
      // Headers arrive as text, so the numeric id is converted before the strict comparison.
      if (headers.auth_id !== String(user.userid)) return refuse('Invalid user');
      // A user who has no list of orders is refused like one whose list lacks this order.
      const order = orders[user.userid]?.find(({ order_id }) => order_id === query.order_id);
      if (!order) return refuse('No such order');
      const rows = [
        ['Order', order.order_id],
        ['Date', order.generated?.slice(0, 10)],
        ['Company', user.co_name],
        ['Amount', `₹ ${order.amount}`],
      ];
      // Only the values are escaped, because the labels are the literals above.
      const cells = rows.map(([label, value]) => `<tr><th align="left">${label}</th><td>${escaped(value)}</td></tr>`);
      return ok({
        RECIEPT: `<meta name="viewport" content="width=device-width"><body style="font: 15px system-ui; color: #2d3840">
          <h2 style="margin: 24px 8px 8px">Orvanta invoice</h2><table cellpadding="8">${cells.join('')}</table></body>`,
      });
    },
  }),

  fileRoutes({
    // The form has no action, so it is posted to the page's own URL.
    [`GET ${paymentPage}`]: withPurchase(({ plan }, { query }, world) =>
      htmlPage(
        'Demo payment',
        'Nothing is charged: "Pay" only tells the local marketplace that you have paid.',
        `${table([
          ['Plan', planLabel(plan)],
          ['Contains', plan.planBuyLead],
          ['Amount', `${query.currency ?? 'INR'} ${plan.planRupess}`],
        ])}<form method="post" enctype="multipart/form-data">
        <input type="hidden" name="order_id" value="OV${++world.lastId}"><button>Pay</button></form>
        <script>${postInPlace}</script>`,
      ),
    ),
    [`POST ${paymentPage}`]: withPurchase(({ plan, user }, { body }, world) => {
      // The order id comes from the form's hidden field. The GET took it from the world's counter:
      // with `lastId` at 41 the page holds "OV42", and that is what arrives here.
      buyPlan(world, user, plan, String(body?.order_id));
      return htmlPage(
        'Thank you',
        `Your ${planLabel(plan)} is active, so leads open at once. The paid home appears after your next sign-in.`,
      );
    }),
  }),

  // The payment service has no envelope and doesn't know the access token.
  openRoutes({
    'POST ov-payments/fetch-all-payment-orders/': ({ body, headers }, { orders }) => {
      // The hash covers both ids, so a token made for one `userID` doesn't fit another.
      if (headers.authorization !== expectedToken(body.profileID, body.userID)) return { status: 'UNAUTHORIZED' };
      return orders[Number(body.userID)] ?? { status: 'FAILED' };
    },
  }),
].flat();
