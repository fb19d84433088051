import type { Account } from '../data/accounts';
import type { Conversation } from '../data/inquiries';
import { notification } from '../data/notifications';
import { dayText, now } from '../data/time';
import { addMessage, unread } from './conversations';
import type { Query } from './search';
import type { World } from './world';

/** The filterable fields of an inquiry or lead. */
interface Entry {
  /** Seconds since 1970. */
  at: number;
  from: Account;
  words: (string | undefined)[];
  label: string;
  unread: boolean;
  responded: boolean;
}

const isNear = (location: string, from: Account, user: Account) =>
  ({
    all: true,
    local: from.city === user.city,
    domestic: from.country_code_id === 'IN',
    foreign: from.country_code_id !== 'IN',
  })[location] ?? from.city.toLowerCase() === location;

const dayOf = (seconds: number) => dayText((seconds - now()) / 86400);

/** Whether an entry passes the filters; the two inboxes name some of them differently. */
export function passes({ at, from, words, label, unread, responded }: Entry, query: Query, user: Account): boolean {
  const first = query.start_date ?? query.date_from;
  const last = query.end_date ?? query.date_to;
  const term = (query.search_term ?? query.keyword ?? '').trim().toLowerCase();
  const state = query.read_unread ?? query.view_status;
  return (
    (!first || dayOf(at) >= first) &&
    (!last || dayOf(at) <= last) &&
    words.join(' ').toLowerCase().includes(term) &&
    (!query.location || isNear(query.location, from, user)) &&
    (!query.label || query.label === label.toLowerCase()) &&
    (!state || (state === 'UNREAD') === unread) &&
    (!query.responded_filter || responded)
  );
}

/** Adds a notification for a user. */
export const notify = (world: World, userid: number, ...row: Parameters<typeof notification>[2]) =>
  void world.notifications.unshift(notification(++world.lastId, userid, row));

/** Adds a message to a chat. A seller is notified of a buyer's reply about a lead, once until it is read. */
export function reply(world: World, chat: Conversation, user: Account, message: Parameters<typeof addMessage>[3]) {
  const { rfi_id, lead_id, buyer, seller, product } = chat;
  if (lead_id && user.userid === buyer && !unread(chat, seller)) {
    const text = `${user.name} has replied about ${product.name}`;
    // The app opens a lead's notification as a lead without messages yet.
    notify(world, seller, 'BUYLEAD', 'inquiry', text, 'Reply', { rfi_id });
  }
  addMessage(world, chat, user.userid, message);
}
