/*
 * Decides which leads a seller sees, whether the seller may open one, and how a lead is shown in a
 * list. Opening is the only step that changes state: it uses up one lead of the user's balance and
 * records the user on the lead, so that opening it again costs nothing.
 */
import type { BuyLeadCard } from '../../src/services/buyLead';
import type { Account } from '../data/accounts';
import { countries, picture } from '../data/urls';
import { type Lead, leadCategoriesOf } from '../data/leads';
import { type LeadBalance, noLeads } from '../data/orders';
import { dateText } from '../data/time';
import { accountOf } from './conversations';
import type { World } from './world';

export const onOffer = ({ leads }: World, { userid }: Account) =>
  leads.filter(({ buyer, status }) => buyer !== userid && status === 'APPROVED');

/** The leads for a seller's products; all of them if none match. One that was just posted is offered to every seller. */
export function onOfferFor(world: World, user: Account) {
  const all = onOffer(world, user);
  // Without any category of their own, sellers see every lead on offer. With some, a lead from
  // another category still passes if it was posted since the world started.
  const trade = leadCategoriesOf(world.products, user.profile_id).map(({ id }) => id);
  return trade.length
    ? all.filter(({ category_id, posted }) => trade.includes(category_id) || posted >= world.started)
    : all;
}

/** Whether a user may open a lead. The first time, it is taken off the balance. */
export function opensLead({ conversations, leadBalances }: World, lead: Lead, { userid }: Account) {
  // The array is the lead's own, so the push below is remembered by the lead.
  const { lead_id, buyer, openedBy } = lead;
  const isOpen =
    [buyer, ...openedBy].includes(userid) ||
    conversations.some(chat => chat.lead_id === lead_id && chat.seller === userid);
  // Buyers open their own leads for nothing, as do sellers who opened the lead before or already
  // chat about it.
  if (isOpen) return true;
  const balance = leadBalances[userid] ?? noLeads;
  // Takes the first period, in key order, that has leads left. Only that one is charged: counts of
  // 0, 3 and 10 become 0, 2 and 10.
  const period = (Object.keys(balance) as (keyof LeadBalance)[]).find(name => balance[name] > 0);
  if (!period) return false;
  balance[period]--;
  openedBy.push(userid);
  return true;
}

export const description = ({ product_name, quantity, purpose, urgency }: Lead) =>
  `We are looking for suppliers of ${product_name}. Quantity: ${quantity}. For: ${purpose.toLowerCase()}. ` +
  `Needed: ${urgency.toLowerCase()}. Please send your best price with delivery time and payment terms.`;

/**
 * Shows where the buyer is but no name or contact details, as a card is visible before the lead is
 * opened.
 */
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
