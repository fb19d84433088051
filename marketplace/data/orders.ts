/*
 * Supplies the order history and the lead balance that a demo account starts with. Both functions
 * build new objects, so changing a result leaves the constants here alone.
 */
import type { OrderRecord } from '../../src/services/orderHistory';
import { dayText } from './time';

const rows: [amount: string, status: string, daysAgo: number, time: string][] = [
  ['3999.00', 'Success', 12, '04:05:31 PM'],
  ['999.00', 'Success', 79, '11:20:08 AM'],
  ['999.00', 'Failure', 79, '11:12:45 AM'],
  ['199.00', 'Success', 180, '06:47:12 PM'],
  ['750.00', 'Success', 410, '10:02:57 AM'],
];

/**
 * Rows run from newest to oldest, and the ids fall with them: the first order is OV52410, the
 * second OV52373.
 */
export const seedOrders = () =>
  rows.map(([amount, order_status, daysAgo, time], index): OrderRecord => ({
    order_id: `OV${52410 - index * 37}`,
    amount,
    order_status,
    tracking_id: String(113094000 - index * 7919),
    generated: `${dayText(-daysAgo)} ${time}`,
    merchant_param5: '334',
  }));

/** The buy trade leads that are left of a plan, in the order in which they are used up. */
export const noLeads = { daily_bonus: 0, weekly_balance: 0, monthly: 0, additional_buyleads: 0 };
export type LeadBalance = typeof noLeads;

export const seedLeadBalance = (): LeadBalance => ({
  daily_bonus: 2,
  weekly_balance: 10,
  monthly: 30,
  additional_buyleads: 5,
});
