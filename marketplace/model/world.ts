import type { AppointmentRecord } from '../../src/services/appointment';
import type { OrderRecord } from '../../src/services/orderHistory';
import type { Account } from '../data/accounts';
import type { Upload } from '../data/attachments';
import type { Call } from '../data/calls';
import type { Conversation } from '../data/inquiries';
import type { Lead } from '../data/leads';
import type { Notification } from '../data/notifications';
import type { LeadBalance } from '../data/orders';
import type { Product } from '../data/products';

type ByUser<Value> = Record<number, Value | undefined>;

/** The marketplace's whole state. Each service group adds its fields here. Lists are newest first. */
export interface World {
  started: number;
  accounts: Account[];
  passwords: Map<number, string>;
  /** Users who have verified a password reset code. */
  passwordResets: Set<number>;
  /** User ids by token. */
  tokens: Map<string, number>;
  /** Sessions by refresh token. */
  refreshTokens: Map<string, { userid: number; access_token: string }>;
  refreshRefused: boolean;
  uploads: Upload[];
  /** The last id issued, shared by all kinds of record. */
  lastId: number;

  conversations: Conversation[];
  leads: Lead[];
  notifications: Notification[];
  calls: Call[];
  appointments: AppointmentRecord[];
  /** Meetings with our staff that a user has confirmed or denied. */
  meetings: Map<number, boolean>;
  /** The inquiry keywords that each seller has switched off. */
  keywordsOff: ByUser<string[]>;
  /** Each user's orders of plans. */
  orders: ByUser<OrderRecord[]>;
  /** The buy trade leads that are left of each seller's plan. */
  leadBalances: ByUser<LeadBalance>;

  products: Product[];
  /** The ids of the products that each user has saved. */
  wishlists: ByUser<number[]>;
  /** What each user has searched for. */
  searches: ByUser<string[]>;
  /** The ids of the products that each user has opened. */
  viewed: ByUser<number[]>;
}

export const userOfToken = ({ accounts, tokens }: World, token: unknown): Account | undefined =>
  accounts.find(({ userid }) => userid === tokens.get(String(token)));
