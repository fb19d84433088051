/*
 * Builds the starting notifications of every demo user. For a seller, forSeller turns facts about
 * the account, products, inquiry and leads into short rows, leaving out those that don't apply,
 * while buyers share one fixed pair of rows. The position that a row has after the filtering gives
 * its id and, unless it brings its own date, its age. notification then expands each row into a
 * full record, and seedNotifications sorts the records of all users into one list.
 */
import type { NotificationRecord } from '../../src/services/product/activity';
import { profileSection } from '../../src/utils/profileSection';
import type { Account } from './accounts';
import type { Lead } from './leads';
import type { Product } from './products';
import { dateText, hoursAgo, timeText } from './time';
import { ownHost } from './urls';

/**
 * Kept beside the type because it can't be derived from it: calls to action occur in all five
 * groups and share the type "campaign".
 */
type Group = 'INQUIRY' | 'BUYLEAD' | 'PRODUCT' | 'PROFILE' | 'OTHER';
/**
 * Here generated_epoch is required and in seconds, so sorting can subtract two of them without a
 * check.
 */
export type Notification = NotificationRecord & { userid: number; group: Group; generated_epoch: number };

/**
 * The optional last part is spread over the finished record, so a field in it wins over the same
 * field from the earlier parts.
 */
type Row = [
  group: Group,
  notification_type: string,
  msg_data: string,
  cta_text: string,
  more?: Partial<NotificationRecord>,
];

/**
 * Token of the older of the two visit rows; the other one carries "visit-1", which keeps them
 * apart.
 */
export const expiredVisit = 'visit-0';

/** What a seller's notifications refer to. */
interface Subjects {
  account: Account;
  /** Approved ones. */
  products: Product[];
  /** The one with the latest message. */
  inquiry?: { rfi_id: number; started: number; product: { name: string } };
  hasUnread: boolean;
  /** Leads for the seller's products that the seller hasn't answered. */
  leads: Lead[];
  /**
   * Zero leaves out the row that names this count.
   */
  keywordsOff: number;
  /**
   * Lets in both rows that lead to the feedback form, one direct and one as a call to action.
   */
  hasHadCall: boolean;
}

/** The same row as a call-to-action record, which is routed by `type`. */
const callToAction = (group: Group, type: string, text: string, button: string, more?: Row[4]): Row => [
  group,
  'campaign',
  text,
  button,
  { data_type: 'cta', type, ...more },
];

/**
 * The path is also a key of the pages in html.ts, which holds the title and text for it.
 */
const loanPage = `${ownHost}business-loan`;
/**
 * Serves as notification_type in one row and as the call-to-action type in another. The full stop
 * is part of the value.
 */
const visit = 'Sale interaction verification.';

/** Only what is true of the seller. Rows about an inquiry or a lead are dated after it, the others by their position. */
function forSeller({ account, products, inquiry, hasUnread, leads, keywordsOff, hasHadCall }: Subjects): Row[] {
  const isPaid = account.ifpaid;
  const isComplete = !profileSection(account);
  // True for an empty list as well, which does no harm because the row that reads it needs an
  // approved product.
  const hasPhotos = products.every(({ image }) => image);
  // Dates the row 15 minutes after the lead was posted: 900 is in seconds, like posted.
  const about = ({ lead_id, posted }: Lead) => ({ lead_id, generated_epoch: posted + 900 });
  // The second product feeds only the price row, so a seller with one product doesn't get that
  // row.
  const [approved, updated] = products;
  // Without an approved product all four stay undefined, and every row that names a lead drops
  // out.
  const [first, second, third, fourth] = approved ? leads : [];
  // The order matters: a new entry in the middle changes the ids of the rows after it and makes
  // the undated ones 13 hours older.
  const rows: (Row | false | undefined)[] = [
    inquiry && [
      'INQUIRY',
      'new_inquiry',
      `${inquiry.product.name} inquiry received`,
      'Reply',
      { rfi_id: inquiry.rfi_id, generated_epoch: inquiry.started },
    ],
    first && ['BUYLEAD', 'view_buylead', `A buyer needs ${first.product_name}`, 'View lead', about(first)],
    second &&
      callToAction(
        'BUYLEAD',
        'buylead_list',
        `Be the first to quote for ${second.product_name}`,
        'Quote now',
        about(second),
      ),
    isPaid && ['OTHER', visit, 'Did Neha Kapoor visit you?', 'Answer', { sfa_meeting_token_id: 'visit-1' }],
    approved && ['PRODUCT', 'fp_approved', `Your product "${approved.name}" has been approved`, 'My products'],
    approved &&
      callToAction(
        'PRODUCT',
        'product',
        'Products with photos get three times the inquiries',
        hasPhotos ? 'My products' : 'Add photos',
      ),
    keywordsOff > 0 && [
      'OTHER',
      'manage_keywords',
      `${keywordsOff} of your keywords are switched off`,
      'Manage keywords',
    ],
    first && ['BUYLEAD', 'buylead_list', 'New buy trade leads match your products', 'View leads'],
    !account.gst_no &&
      callToAction('PROFILE', 'profile_page', 'Add your GST number to earn the verified badge', 'Update profile'),
    hasUnread && ['INQUIRY', 'inquiry_list_page', 'You have unread inquiries', 'Reply now'],
    !isComplete && [
      'PROFILE',
      'profile_completion',
      'Complete your profile to be found by more buyers',
      'Complete now',
    ],
    approved && callToAction('INQUIRY', 'inquiry_setting', 'Set a minimum order to avoid small inquiries', 'Settings'),
    [
      'OTHER',
      'membership plan',
      isPaid ? 'Add buy trade leads to your plan' : 'Get buy trade leads with a plan',
      'See plans',
    ],
    ['INQUIRY', 'inquiry_setting', 'Choose the states you want inquiries from', 'Settings'],
    hasUnread && callToAction('INQUIRY', 'inquiry_list_page', 'Buyers are waiting for your reply', 'Open inbox'),
    [
      'PRODUCT',
      'fp_new_page',
      approved ? 'Buyers like a choice. Add a product' : 'Add your first product',
      'Add product',
    ],
    hasHadCall && ['OTHER', 'slot_feedback_form', 'How was your call with our team?', 'Tell us'],
    approved && callToAction('PRODUCT', 'fp_new_page', 'List one more product this week', 'Add product'),
    third && [
      'BUYLEAD',
      'buy_lead_new',
      `Wanted: ${third.product_name}, ${third.quantity}`,
      'View leads',
      about(third),
    ],
    updated && ['PRODUCT', 'fp_updated', `The price of "${updated.name}" has been updated`, ''],
    hasHadCall && callToAction('OTHER', 'slot_feedback_form', 'Rate your last appointment', 'Rate it'),
    fourth && ['BUYLEAD', 'buylead_chat', `Offers are still open for ${fourth.product_name}`, 'Chat', about(fourth)],
    ['OTHER', 'loan', 'You may be eligible for a business loan', 'Check eligibility', { url: loanPage }],
    callToAction('BUYLEAD', 'buy_lead_new', 'Fresh leads were posted this morning', 'View leads'),
    ['OTHER', 'feedback_info', 'Tell us how we can serve you better', 'Write to us'],
    ['OTHER', 'announcement', 'Our helpdesk is now open on Saturdays', ''],
    callToAction('OTHER', 'feedback_info', 'Something not working? Let us know', 'Report an issue'),
    isPaid &&
      callToAction('OTHER', visit, 'Please confirm the visit of last week', 'Confirm', {
        sfa_meeting_token_id: expiredVisit,
      }),
    callToAction('OTHER', 'upgrade plan', 'Premium sellers appear first in searches', 'See plans'),
    approved && callToAction('OTHER', 'manage_keywords', 'Review the keywords that buyers find you by', 'Review'),
  ];
  // Filtering before the rows are numbered leaves no gaps: undated rows at positions 0, 1 and 2
  // are 2, 15 and 28 hours old, however many were dropped.
  return rows.filter(row => !!row);
}

/**
 * All buyers can share these rows, since notification copies them into a new object for each user.
 */
const forBuyers: Row[] = [
  ['PROFILE', 'profile_page', 'Add your company so that sellers can send offers', 'Add company'],
  ['OTHER', 'feedback_info', 'Tell us what you are looking for', 'Write to us'],
];

export const notification = (
  notification_id: number,
  userid: number,
  [group, notification_type, msg_data, cta_text, more]: Row,
  hours = 0,
): Notification => {
  // The row's own date wins; the age in hours counts only where there is none.
  const { generated_epoch = hoursAgo(hours) } = more ?? {};
  const created_at_date_format = `${dateText(generated_epoch)}, ${timeText(generated_epoch)}`;
  // The date is repeated after the spread so that the number and the formatted text above come
  // from the same moment.
  return {
    notification_id,
    userid,
    group,
    notification_type,
    msg_data,
    cta_text,
    created_at_date_format,
    ...more,
    generated_epoch,
  };
};

/** Newest first. */
export const seedNotifications = (sellers: Subjects[], buyers: number[]) =>
  [
    ...sellers.map(seller => [seller.account.userid, forSeller(seller)] as const),
    ...buyers.map(userid => [userid, forBuyers] as const),
  ]
    .flatMap(([userid, rows], user) =>
      rows.map((row, index) => notification(8000 + user * 100 + index, userid, row, 2 + index * 13)),
    )
    .sort((one, other) => other.generated_epoch - one.generated_epoch);
