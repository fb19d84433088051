import type { OrderRecord } from '../../src/services/orderHistory';
import { type Account, demoPassword, seedAccounts } from '../data/accounts';
import { seedAppointments } from '../data/appointments';
import { seedUploads } from '../data/attachments';
import { buyers as buyerRecords } from '../data/buyers';
import { seedCalls } from '../data/calls';
import { seedConversations } from '../data/inquiries';
import { leadCategoriesOf, seedLeads } from '../data/leads';
import { seedNotifications } from '../data/notifications';
import { seedOrders } from '../data/orders';
import { type Product, seedProducts } from '../data/products';
import { seedQuotes } from '../data/quotes';
import { now } from '../data/time';
import { unread } from './conversations';
import { type LeadBalance, seedLeadBalance } from './orders';

/** Ids of other sellers' products, spread across the catalogue. */
function someOf(products: Product[], { profile_id }: Account, count: number, step: number) {
  const others = products.filter(({ seller }) => seller !== profile_id);
  return Array.from({ length: count }, (_, index) => others[((index + 1) * step) % others.length].id);
}

/** The marketplace's whole state. Each service group adds its fields here. */
export function createWorld() {
  const accounts = seedAccounts();
  const [paidSeller, freeSeller, buyer, ...others] = accounts.map(({ userid }) => userid);
  const buyers = others.slice(0, buyerRecords.length);
  const products = seedProducts();
  const productsOf = ({ profile_id }: Account) => products.filter(({ seller }) => seller === profile_id);
  // The free seller still lacks some photos.
  for (const product of productsOf(accounts[1]).slice(-3)) product.image = '';

  const leads = seedLeads(buyers, [buyer, paidSeller]);
  const conversations = [
    ...seedConversations({ accounts, products, leads }, [paidSeller, buyer], buyers),
    ...seedQuotes(products, leads, buyer),
  ].sort((one, other) => other.messages[0].sent - one.messages[0].sent);
  const appointments = seedAppointments(paidSeller);
  const keywordsOff: Record<number, string[] | undefined> = { [paidSeller]: ['Copper Pipes', 'Brass Rods'] };

  const subjectsOf = (account: Account) => {
    const { userid, profile_id } = account;
    const trade = leadCategoriesOf(products, profile_id).map(({ id }) => id);
    const inquiries = conversations.filter(({ seller, lead_id }) => seller === userid && !lead_id);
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
    /** Users who have verified a password reset code. */
    passwordResets: new Set<number>(),
    /** User ids by token. */
    tokens: new Map<string, number>(),
    /** Sessions by refresh token. */
    refreshTokens: new Map<string, { userid: number; access_token: string }>(),
    refreshRefused: false,
    uploads: seedUploads(),
    /** The last id issued, shared by all kinds of record. */
    lastId: 90000,

    conversations,
    /** Newest first, like all the lists here. */
    leads,
    notifications: seedNotifications([accounts[0], accounts[1], accounts.at(-1)!].map(subjectsOf), [buyer]),
    calls: seedCalls(buyers, paidSeller, freeSeller, buyer),
    appointments,
    /** Meetings with our staff that a user has confirmed or denied. */
    meetings: new Map<number, boolean>(),
    /** The inquiry keywords that each seller has switched off. */
    keywordsOff,
    /** Each user's orders of plans. */
    orders: { [paidSeller]: seedOrders() } as Record<number, OrderRecord[] | undefined>,
    /** The buy trade leads that are left of each seller's plan. */
    leadBalances: Object.fromEntries(
      accounts.filter(({ ifpaid }) => ifpaid).map(({ userid }) => [userid, seedLeadBalance()]),
    ) as Record<number, LeadBalance | undefined>,

    products,
    /** The ids of the products that each user has saved, newest first. */
    wishlists: { [paidSeller]: someOf(products, accounts[0], 3, 50) } as Record<number, number[] | undefined>,
    /** What each user has searched for, newest first. */
    searches: {} as Record<number, string[] | undefined>,
    /** The ids of the products that each user has opened, newest first. */
    viewed: Object.fromEntries(
      accounts.slice(0, 3).map(account => [account.userid, someOf(products, account, 12, 119)]),
    ) as Record<number, number[] | undefined>,
  };
}

export type World = ReturnType<typeof createWorld>;

/** Restores the seed data. */
export const resetWorld = (world: World) => void Object.assign(world, createWorld());

export const userOfToken = ({ accounts, tokens }: World, token: unknown): Account | undefined =>
  accounts.find(({ userid }) => userid === tokens.get(String(token)));
