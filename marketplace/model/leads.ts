import type { BuyLeadCard } from '../../src/services/buyLead';
import type { Account } from '../data/accounts';
import { countries, picture } from '../data/urls';
import type { Lead } from '../data/leads';
import { dateText } from '../data/time';
import { type Handler, type MarketRequest, refuse } from '../route';
import { accountOf } from './conversations';
import type { World } from './world';

export const onOffer = ({ leads }: World, { userid }: Account) =>
  leads.filter(({ buyer, status }) => buyer !== userid && status === 'APPROVED');

export const description = ({ product_name, quantity, purpose, urgency }: Lead) =>
  `We are looking for suppliers of ${product_name}. Quantity: ${quantity}. For: ${purpose.toLowerCase()}. ` +
  `Needed: ${urgency.toLowerCase()}. Please send your best price with delivery time and payment terms.`;

export function card(world: World, lead: Lead): BuyLeadCard {
  const { city, country_code_id } = accountOf(world, lead.buyer);
  return {
    lead_id: lead.lead_id,
    title: lead.product_name,
    country: countries[country_code_id],
    country_flag: picture('flags', country_code_id),
    city,
    date: dateText(lead.posted),
    description: description(lead),
  };
}

/** Wraps a handler with the lookup of the lead named in the query or body. */
export const withLead =
  (handler: (lead: Lead, request: MarketRequest, world: World) => object): Handler =>
  (request, world) => {
    const id = Number(request.query.lead_id ?? request.body?.lead_id ?? request.body?.leadId);
    const lead = world.leads.find(({ lead_id }) => lead_id === id);
    return lead ? handler(lead, request, world) : refuse('This buy trade lead is no longer available');
  };
