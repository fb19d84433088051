/*
 * Creates one conversation with a single message for each of 22 sellers, either about a lead of
 * the buyer or about a product of the seller. Conversation ids are even and message ids odd, and
 * the first three messages are unread.
 */
import type { Conversation } from './inquiries';
import type { Lead } from './leads';
import type { Product } from './products';
import { sellers } from './sellers';
import { hoursAgo } from './time';

const replies = [
  'We have it in stock and can dispatch within two days.',
  'Please share your delivery address for a quotation with transport.',
  'For this quantity we can take off 4 percent.',
  'Samples are on their way to you by courier.',
  'May I call you tomorrow morning about the details?',
];

/** Sellers who have replied to one of her leads; the others quote for a product of their own. */
const leadReplies: Record<string, string> = {
  'Jignesh Gear Works': 'Ball Bearings',
  'Verma Machine Works': 'Pouch Packing Machine',
  'Iyer Machine Builders': 'Pouch Packing Machine',
  'Kurian Spices & Nuts': 'Cold Pressed Groundnut Oil',
};

/** Quotes from 22 sellers to the demo buyer, so that her conversations fill more than one page. */
export function seedQuotes(products: Product[], leads: Lead[], buyer: number): Conversation[] {
  const quotes = sellers.slice(8, 30).map(({ userid, profile_id, company }, index): Conversation => {
    // A seller without a matching lead must have a product in the list, because its minimum order
    // is read below.
    const offered = products.find(({ seller }) => seller === profile_id)!;
    // Companies that leadReplies doesn't name look for undefined and so find no lead.
    const lead = leads.find(one => one.buyer === buyer && one.product_name === leadReplies[company]);
    // A reply to a lead is dated halfway between its posting and now, less a minute per position,
    // which separates two sellers who answer the same lead. A lead from 10 hours ago gives about 5
    // hours ago. Other quotes are 60, 91, 122 hours old and so on, by position.
    const sent = lead ? Math.round((lead.posted + hoursAgo(0)) / 2) - index * 60 : hoursAgo(60 + index * 31);
    const text = replies[index % replies.length];
    return {
      rfi_id: 46000 + index * 2,
      lead_id: lead?.lead_id,
      buyer,
      seller: userid,
      product: lead ? { ...offered, name: lead.product_name } : offered,
      quantity: lead?.quantity ?? offered.moq,
      origin: lead ? 'LEAD' : 'WEB_INQ',
      label: '',
      started: sent,
      messages: [{ id: 46001 + index * 2, from: userid, kind: 'MESSAGE', text, sent, read: index > 2 }],
    };
  });
  return quotes.sort((one, other) => other.started - one.started);
}
