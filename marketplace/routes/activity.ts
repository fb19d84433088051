/*
 * Answers what the app shows as a user's activity: calls made, calls received, notifications and
 * the confirmation of a sales visit. Calls live in one shared list, where a call made by one
 * account is a call received by another, so both logs are filtered views of the same rows. Lists
 * are filtered first and paged afterwards, which lets the counts cover all matches and not just
 * the page. The visit's confirmation is written by the open route and read back by the signed one
 * through `world.meetings`.
 */
import type { MissedCallRecord } from '../../src/services/home';
import type { CallLogRecord, MeetingDetailRecord } from '../../src/services/product/activity';
import { picture } from '../data/urls';
import type { Call } from '../data/calls';
import { expiredVisit } from '../data/notifications';
import { dateText, now, timeText } from '../data/time';
import { findProduct } from '../model/catalogue';
import { accountOf } from '../model/conversations';
import type { World } from '../model/world';
import { done, type Handler, none, ok, openRoutes, page, routes } from './route';

/**
 * Names and numbers are those of the called party, looked up at the time of the request. `log` is
 * spread last, so its fields replace the ones before it.
 */
function callLog(world: World, { to, at, log }: Call): CallLogRecord {
  const { co_name, name, city, default_mobile } = accountOf(world, to);
  return { co_name, username: name, city, mobile: default_mobile, generated_epoch: at, ...log };
}

/** Logs a call that the user is about to make from a chat, a seller's page or a product. */
const saveCall: Handler = ({ body, user }, world) => {
  // An id missing from the body becomes NaN, which equals nothing, so these lookups simply find no
  // row.
  const chat = world.conversations.find(({ rfi_id }) => rfi_id === Number(body.rfi_id));
  const lead = world.leads.find(({ lead_id }) => lead_id === Number(body.lead_id));
  const product = findProduct(world, body.product_id);
  const profile = product?.seller ?? Number(body.seller_profile_id);
  // The first source that yields somebody wins: the lead's buyer, then the other side of the chat,
  // then the account behind the seller profile. In a chat, a user who is the buyer calls the
  // seller, and the other way round.
  const to =
    lead?.buyer ??
    (chat && (chat.buyer === user.userid ? chat.seller : chat.buyer)) ??
    world.accounts.find(({ profile_id }) => profile_id === profile)?.userid;
  // New calls go to the front, and the log relies on that order. When nobody was found nothing is
  // stored, yet the reply is the same.
  if (to) world.calls.unshift({ from: user.userid, to, at: now(), missed: false, about: 'Called from the app' });
  return done('Call saved');
};

export const activityRoutes = [
  routes({
    'GET restapi/show_call_log': ({ query, user }, world) => {
      // For the contact book, a call stays only if it is the first one to that contact. Calls to
      // 5, 7, 5 keep the first two rows, and since saved calls go to the front, a contact's latest
      // saved call is the one shown.
      const made = world.calls.filter(({ from }) => from === user.userid);
      // The contact book lists each contact once.
      const calls =
        query.flag === 'cb' ? made.filter(({ to }, index) => made.findIndex(call => call.to === to) === index) : made;
      const rows = page(calls, query.page, query.per_page).map(call => callLog(world, call));
      const pagination = { total_count: calls.length };
      return rows.length ? ok({ user_inquiry_call_logs: rows, pagination }) : none('No calls yet');
    },
    'POST restapi/save_call_log': saveCall,
    'POST restapi/incoming-outgoing': saveCall,
    'POST incoming-outgoing': saveCall,

    'GET profile/missed_call': ({ query, user }, world) => {
      const filter = query.filter || 'missed';
      // Without a filter only missed calls are listed; "received" gives the others and "all" gives
      // both.
      const calls = world.calls.filter(
        ({ to, missed }) => to === user.userid && (filter === 'all' || filter === (missed ? 'missed' : 'received')),
      );
      const rows = page(calls, query.page_no, query.limit).map(
        ({ from, at, missed, about, alert }): MissedCallRecord => {
          const { name, co_name, city, default_mobile } = accountOf(world, from);
          return {
            sender_name: name,
            sender_co_name: co_name,
            sender_city: city,
            sender_mobile_no: default_mobile,
            generated_date: dateText(at),
            generated_time: timeText(at),
            call_status: missed ? 'Missed' : 'Received',
            message: about,
            ...alert,
          };
        },
      );
      // A page past the end has no rows either and gets the empty answer with a count of 0, even
      // if earlier pages had some.
      return rows.length ? ok(rows, { count: calls.length }) : none('No calls found', { count: 0 });
    },

    'GET mov/app_notification_record_list_v2': ({ query, user }, world) => {
      // Without a `notificationType` the group is compared with itself, so all of the user's
      // groups pass.
      const rows = world.notifications.filter(
        ({ userid, group }) => userid === user.userid && (query.notificationType ?? group) === group,
      );
      const records = page(rows, query.page_no, query.per_page);
      return records.length ? ok(records, { count: rows.length }) : none('No Notifications Found', { count: 0 });
    },
    'POST restapi/notification_mark_read': () => done('Marked as read'),

    'POST sfa_app/api/component/get_notification_meeting_token_detail.html': (
      { body, user },
      world,
    ): MeetingDetailRecord => ({
      STATUS: 0,
      NOTIFICATION_DATA: {
        ...(body.mr_id === expiredVisit
          ? { ov_app_approved: 0, status: 'EXPIRED' }
          : { ov_app_approved: Number(world.meetings.has(user.userid)), status: 'OPEN' }),
        body: 'Neha Kapoor says that she visited you today. Is that right?',
        employee_name: 'Neha Kapoor',
        photo_url: picture('people', 'Neha Kapoor'),
        salelead_id: 610,
        user_id: 77,
        userid: user.userid,
      },
    }),
  }),

  // The field-sales service takes no access token.
  openRoutes({
    'POST sfa_app/api/component/ov_app_customer_approval.html': ({ body }, world) => {
      // The id is made a number because a Map treats "12" and 12 as different keys, and the
      // notification handler looks it up by the numeric `userid`. Only the number 1 is stored as
      // true.
      world.meetings.set(Number(body.userid), body.ov_app_approved === 1);
      return { STATUS: 0 };
    },
  }),
].flat();
