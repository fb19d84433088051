/*
 * Builds the whole starting state of the demo marketplace and links the records that depend on one
 * another. createWorld works in order of need: accounts and products first, then leads, then the
 * conversations that refer to leads, and last the notifications, which draw on all of these.
 * resetWorld assigns a fresh state onto the same object, so code that holds it sees the change,
 * and issued tokens go with the old maps.
 */
import { type Account, demoPassword, seedAccounts } from '../data/accounts';
import { seedAppointments } from '../data/appointments';
import { seedUploads } from '../data/attachments';
import { buyers as buyerRecords } from '../data/buyers';
import { seedCalls } from '../data/calls';
import { seedConversations } from '../data/inquiries';
import { leadCategoriesOf, seedLeads } from '../data/leads';
import { seedNotifications } from '../data/notifications';
import { seedLeadBalance, seedOrders } from '../data/orders';
import { type Product, seedProducts } from '../data/products';
import { seedQuotes } from '../data/quotes';
import { now } from '../data/time';
import { unread } from './conversations';
import type { World } from './world';

/** Ids of other sellers' products, spread across the catalogue. */
function someOf(products: Product[], { profile_id }: Account, count: number, step: number) {
  const others = products.filter(({ seller }) => seller !== profile_id);
  // Wraps round at the end of the list: with 120 others and a step of 50, the positions are 50,
  // 100 and 30. At least one other product must exist, because a remainder by zero is NaN and
  // reading the id would throw.
  return Array.from({ length: count }, (_, index) => others[((index + 1) * step) % others.length].id);
}

export function createWorld(): World {
  const accounts = seedAccounts();
  // Relies on the order of the seeded accounts. accounts[0], accounts[1] and slice(0, 3) below
  // count on the same order.
  const [paidSeller, freeSeller, buyer, ...others] = accounts.map(({ userid }) => userid);
  const buyers = others.slice(0, buyerRecords.length);
  const products = seedProducts();
  // Products refer to their seller by profile_id, while conversations and appointments use userid.
  const productsOf = ({ profile_id }: Account) => products.filter(({ seller }) => seller === profile_id);
  // The free seller still lacks some photos.
  for (const product of productsOf(accounts[1]).slice(-3)) product.image = '';

  const leads = seedLeads(buyers, [buyer, paidSeller]);
  // Sorted only after both sources are merged, to keep the newest first. Every conversation needs
  // at least one message here.
  const conversations = [
    ...seedConversations({ accounts, products, leads }, [paidSeller, buyer], buyers),
    ...seedQuotes(products, leads, buyer),
  ].sort((one, other) => other.messages[0].sent - one.messages[0].sent);
  // Whoever has answered a lead has read it.
  for (const { lead_id, seller } of conversations) leads.find(lead => lead.lead_id === lead_id)?.readBy.push(seller);
  const appointments = seedAppointments(paidSeller);
  const keywordsOff: World['keywordsOff'] = { [paidSeller]: ['Copper Pipes', 'Brass Rods'] };

  // Gathers what one account's notifications can be about. It reads the finished conversations,
  // leads and appointments, so it must run after them.
  const subjectsOf = (account: Account) => {
    const { userid, profile_id } = account;
    const trade = leadCategoriesOf(products, profile_id).map(({ id }) => id);
    const inquiries = conversations.filter(({ seller, lead_id }) => seller === userid && !lead_id);
    // The inquiry is undefined for an account without any. A lead counts only if someone else
    // posted it, it falls in a category the account sells in, and no seller has a conversation
    // about it yet.
    return {
      account,
      products: productsOf(account).filter(({ status }) => status === 'Approved'),
      inquiry: inquiries[0],
      hasUnread: inquiries.some(chat => unread(chat, userid)),
      leads: leads.filter(
        ({ buyer: from, category_id, lead_id }) =>
          from !== userid && trade.includes(category_id) && !conversations.some(chat => chat.lead_id === lead_id),
      ),
      keywordsOff: keywordsOff[userid]?.length ?? 0,
      hasHadCall: appointments.some(({ user_id, status }) => user_id === userid && status === 'DONE'),
    };
  };
  return {
    started: now(),
    accounts,
    passwords: new Map(accounts.map(({ userid }) => [userid, demoPassword])),
    passwordResets: new Set(),
    tokens: new Map(),
    refreshTokens: new Map(),
    refreshRefused: false,
    uploads: seedUploads(),
    lastId: 90000,

    conversations,
    leads,
    notifications: seedNotifications([accounts[0], accounts[1], accounts.at(-1)!].map(subjectsOf), [buyer]),
    calls: seedCalls(buyers, paidSeller, freeSeller, buyer),
    appointments,
    meetings: new Map(),
    keywordsOff,
    orders: { [paidSeller]: seedOrders() },
    leadBalances: Object.fromEntries(
      accounts.filter(({ ifpaid }) => ifpaid).map(({ userid }) => [userid, seedLeadBalance()]),
    ),

    products,
    wishlists: { [paidSeller]: someOf(products, accounts[0], 3, 50) },
    searches: {},
    viewed: Object.fromEntries(
      accounts.slice(0, 3).map(account => [account.userid, someOf(products, account, 12, 119)]),
    ),
  };
}

/** Restores the seed data. */
export const resetWorld = (world: World) => void Object.assign(world, createWorld());
