import { hoursAgo } from './time';

export interface Call {
  from: number;
  to: number;
  at: number;
  missed: boolean;
  about: string;
}

const wishes = ['the price of GI pipes', 'a delivery to Pune', 'stainless steel samples', 'scaffolding pipes'];

/** Buyers have called the sellers; the demo buyer and the paid seller have called some themselves. */
export const seedCalls = (buyers: number[], paidSeller: number, freeSeller: number, buyer: number): Call[] => {
  const call = (from: number, to: number, index: number): Call => ({
    from,
    to,
    at: hoursAgo(2 + index * 9),
    missed: index % 3 === 0,
    about: `Called about ${wishes[index % wishes.length]}`,
  });
  return [
    ...[...buyers, ...buyers.slice(0, 3)].map((from, index) => call(from, paidSeller, index)),
    ...buyers.slice(4, 8).map((from, index) => call(from, freeSeller, index)),
    ...[paidSeller, freeSeller].map((to, index) => call(buyer, to, index + 1)),
    ...[...buyers, ...buyers.slice(5, 7)].map((to, index) => call(paidSeller, to, index + 2)),
  ].sort((a, b) => b.at - a.at);
};
