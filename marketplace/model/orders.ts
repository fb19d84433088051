/*
 * Records the purchase of a plan as a successful order, adds its leads to the user's monthly
 * balance and makes the user a paying member.
 */
import dayjs from 'dayjs';

import type { PlanOption } from '../../src/constants/plans';
import type { Account } from '../data/accounts';
import { noLeads } from '../data/orders';
import { now } from '../data/time';
import type { World } from './world';

/** Ignores an order that exists already, so that a second press buys nothing. */
export function buyPlan(world: World, user: Account, { _id, planRupess, planBuyLead }: PlanOption, order_id: string) {
  const orders = (world.orders[user.userid] ??= []);
  if (orders.some(order => order.order_id === order_id)) return;
  orders.unshift({
    order_id,
    amount: `${planRupess}.00`,
    order_status: 'Success',
    tracking_id: String(now()),
    generated: dayjs().format('YYYY-MM-DD hh:mm:ss A'),
    merchant_param5: String(_id),
  });
  // The first purchase starts from a copy, as adding to noLeads itself would give the leads to
  // every user without a balance.
  (world.leadBalances[user.userid] ??= { ...noLeads }).monthly += parseInt(planBuyLead, 10);
  user.ifpaid = true;
}
