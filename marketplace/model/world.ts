import type { OrderRecord } from '../../src/services/orderHistory';
import { type Account, demoPassword, seedAccounts } from '../data/accounts';
import { seedAppointments } from '../data/appointments';
import { seedUploads } from '../data/attachments';
import { buyers as buyerRecords } from '../data/buyers';
import { seedCalls } from '../data/calls';
import { seedConversations } from '../data/inquiries';
import { seedLeads } from '../data/leads';
import { seedNotifications } from '../data/notifications';
import { seedOrders } from '../data/orders';
import { type Product, seedProducts } from '../data/products';
import { seedQuotes } from '../data/quotes';
import { type LeadBalance, seedLeadBalance } from './orders';

/** Product ids spread across the catalogue. */
const someOf = (products: Product[], count: number, step: number) =>
  Array.from({ length: count }, (_, index) => products[((index + 1) * step) % products.length].id);

/** The marketplace's whole state. Each service group adds its fields here. */
export function createWorld() {
  const accounts = seedAccounts();
  const [paidSeller, freeSeller, buyer, ...others] = accounts.map(({ userid }) => userid);
  const buyers = others.slice(0, buyerRecords.length);
  const products = seedProducts();
  const leads = seedLeads(buyers, [buyer, paidSeller]);
  const conversations = [
    ...seedConversations({ accounts, products, leads }, [paidSeller, buyer], buyers),
    ...seedQuotes(products, leads, buyer),
  ];
  const subjectsOf = (userid: number) => ({
    inquiry: conversations.find(({ seller, lead_id }) => seller === userid && !lead_id),
    leads: leads.filter(
      lead =>
        lead.status === 'APPROVED' &&
        lead.buyer !== userid &&
        !conversations.some(({ lead_id }) => lead_id === lead.lead_id),
    ),
  });
  return {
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
    notifications: seedNotifications([paidSeller, freeSeller], [buyer], subjectsOf),
    calls: seedCalls(buyers, paidSeller, freeSeller, buyer),
    appointments: seedAppointments(paidSeller),
    /** Meetings with our staff that a user has confirmed or denied. */
    meetings: new Map<number, boolean>(),
    /** The inquiry keywords that each seller has switched off. */
    keywordsOff: {} as Record<number, string[] | undefined>,
    /** Each user's orders of plans. */
    orders: { [paidSeller]: seedOrders() } as Record<number, OrderRecord[] | undefined>,
    /** The buy trade leads that are left of each seller's plan. */
    leadBalances: Object.fromEntries(
      accounts.filter(({ ifpaid }) => ifpaid).map(({ userid }) => [userid, seedLeadBalance()]),
    ) as Record<number, LeadBalance | undefined>,

    products,
    /** The ids of the products that each user has saved, newest first. */
    wishlists: { [paidSeller]: someOf(products, 3, 50) } as Record<number, number[] | undefined>,
    /** What each user has searched for, newest first. */
    searches: {} as Record<number, string[] | undefined>,
    /** The ids of the products that each user has opened, newest first. */
    viewed: Object.fromEntries(
      [paidSeller, freeSeller, buyer].map(userid => [userid, someOf(products, 12, 119)]),
    ) as Record<number, number[] | undefined>,
  };
}

export type World = ReturnType<typeof createWorld>;

/** Restores the seed data. */
export const resetWorld = (world: World) => void Object.assign(world, createWorld());

export const userOfToken = ({ accounts, tokens }: World, token: unknown): Account | undefined =>
  accounts.find(({ userid }) => userid === tokens.get(String(token)));
