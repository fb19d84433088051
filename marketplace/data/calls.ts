import type { MissedCallRecord } from '../../src/services/home';
import type { CallLogRecord } from '../../src/services/product/activity';
import { hoursAgo } from './time';

export interface Call {
  from: number;
  to: number;
  at: number;
  missed: boolean;
  about: string;
  /** Overrides fields of the record that the called seller sees, and of the caller's. */
  alert?: MissedCallRecord;
  log?: CallLogRecord;
}

const topics = ['the price of GI pipes', 'a delivery to Pune', 'stainless steel samples', 'scaffolding pipes'];

const unknownCaller = { sender_name: undefined, sender_co_name: undefined, sender_city: undefined };

/** Masked and incomplete records, by their position in a user's list. */
const alertVariants: Record<number, MissedCallRecord> = {
  3: { call_status: 'MISSED CALL' },
  5: { sender_mobile_no: '' },
  7: { call_status: undefined },
  11: unknownCaller,
};
const logVariants: Record<number, CallLogRecord> = {
  3: { mask_number: '08045550100', pin: 4821 },
  4: { mask_number: '08045550100', pin: 0 },
  6: { mobile: undefined, mask_number: '08045550101', pin: '7305' },
  8: { co_name: undefined },
  9: { city: '' },
  12: { username: undefined },
};

/** Buyers have called the sellers; the demo buyer and the paid seller have called some themselves. */
export const seedCalls = (buyers: number[], paidSeller: number, freeSeller: number, buyer: number): Call[] => {
  const call = (from: number, to: number, index: number): Call => ({
    from,
    to,
    at: hoursAgo(2 + index * 9),
    missed: index % 3 === 0,
    about: `Called about ${topics[index % topics.length]}`,
    alert: alertVariants[index],
    log: logVariants[index],
  });
  return [
    ...[...buyers, ...buyers.slice(0, 3)].map((from, index) => call(from, paidSeller, index)),
    ...buyers.slice(4, 8).map((from, index) => call(from, freeSeller, index)),
    ...[paidSeller, freeSeller].map((to, index) => call(buyer, to, index + 1)),
    ...[...buyers, ...buyers.slice(5, 7)].map((to, index) => call(paidSeller, to, index + 2)),
  ].sort((a, b) => b.at - a.at);
};
