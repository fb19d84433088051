import type { Account } from '../data/accounts';
import { notification } from '../data/notifications';
import { dayText, now } from '../data/time';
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
