import dayjs from 'dayjs';

import type { PlanOption } from '../../src/constants/plans';
import type { Account } from '../data/accounts';
import { now } from '../data/time';
import type { World } from './world';

/** The buy trade leads that are left of a plan, in the order in which they are used up. */
export const noLeads = { daily_bonus: 0, weekly_balance: 0, monthly: 0, additional_buyleads: 0 };
export type LeadBalance = typeof noLeads;

export const seedLeadBalance = (): LeadBalance => ({
  daily_bonus: 2,
  weekly_balance: 10,
  monthly: 30,
  additional_buyleads: 5,
});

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
  (world.leadBalances[user.userid] ??= { ...noLeads }).monthly += parseInt(planBuyLead, 10);
  user.ifpaid = true;
}
