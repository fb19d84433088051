import type { Conversation } from '../model/conversations';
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

const count = 22;

/** Older quotes from sellers to the demo buyer: more than one page of conversations, some of them about her leads. */
export function seedQuotes(products: Product[], leads: Lead[], buyer: number): Conversation[] {
  const own = leads.filter(lead => lead.buyer === buyer);
  const quoting = sellers.slice(-count);

  return quoting.map(({ userid, profile_id }, index) => {
    const offered = products.find(({ seller }) => seller === profile_id)!;
    const lead = index % 4 === 1 ? own[index % own.length] : undefined;
    const sent = hoursAgo(60 + index * 31);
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
}
