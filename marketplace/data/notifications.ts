import type { NotificationRecord } from '../../src/services/product/activity';
import { ownHost } from '../route';
import { dateText, hoursAgo, timeText } from './time';

type Group = 'INQUIRY' | 'BUYLEAD' | 'PRODUCT' | 'PROFILE' | 'OTHER';
type Notification = NotificationRecord & { userid: number; group: Group };

type Row = [
  group: Group,
  notification_type: string,
  msg_data: string,
  cta_text: string,
  more?: Partial<NotificationRecord>,
];

export const expiredVisit = 'visit-0';

/** What a seller's notifications refer to. */
interface Subjects {
  inquiry?: { rfi_id: number; product: { name: string } };
  leads: { lead_id: number; product_name: string }[];
}

/** The same row as a call-to-action record, which is routed by `type`. */
const callToAction = ([group, type, text, button, more]: Row): Row => [
  group,
  'campaign',
  text,
  button,
  { data_type: 'cta', type, ...more },
];

const loanPage = `${ownHost}business-loan`;
const visit = 'Sale interaction verification.';

const plainRows = ({ inquiry, leads: [first, second] }: Subjects): Row[] => [
  ['INQUIRY', 'new_inquiry', `${inquiry?.product.name} inquiry received`, 'Reply', { rfi_id: inquiry?.rfi_id }],
  ['BUYLEAD', 'view_buylead', `A buyer needs ${first.product_name}`, 'View lead', { lead_id: first.lead_id }],
  ['OTHER', visit, 'Did Neha Kapoor visit you?', 'Answer', { sfa_meeting_token_id: 'visit-1' }],
  ['PRODUCT', 'fp_approved', 'Your product "GI Round Pipe" has been approved', 'My products'],
  ['OTHER', 'manage_keywords', 'Two of your keywords are switched off', 'Manage keywords'],
  ['BUYLEAD', 'buylead_list', 'Six new buy trade leads match your products', 'View leads'],
  ['INQUIRY', 'inquiry_list_page', 'You have unread inquiries from three cities', 'Reply now'],
  ['PROFILE', 'profile_completion', 'Complete your profile to be found by more buyers', 'Complete now'],
  ['OTHER', 'membership plan', 'Add buy trade leads to your plan', 'See plans'],
  ['INQUIRY', 'inquiry_setting', 'Choose the states you want inquiries from', 'Settings'],
  ['PRODUCT', 'fp_new_page', 'Buyers look for steel tubes. Add yours', 'Add product'],
  ['OTHER', 'slot_feedback_form', 'How was your call with our team?', 'Tell us'],
  ['BUYLEAD', 'buy_lead_new', 'A buyer in Kochi needs kitchen racks', 'View leads'],
  ['PRODUCT', 'fp_updated', 'The price of "MS Square Pipe" has been updated', ''],
  ['BUYLEAD', 'buylead_chat', `Offers are still open for ${second.product_name}`, 'Chat', { lead_id: second.lead_id }],
  ['OTHER', 'loan', 'You may be eligible for a business loan', 'Check eligibility', { url: loanPage }],
  ['OTHER', 'feedback_info', 'Tell us how we can serve you better', 'Write to us'],
  ['OTHER', 'announcement', 'Our helpdesk is now open on Saturdays', ''],
];

const callToActionRows = ({ leads: [, , lead] }: Subjects): Row[] => [
  ['BUYLEAD', 'buylead_list', `Be the first to quote for ${lead.product_name}`, 'Quote now', { lead_id: lead.lead_id }],
  ['PRODUCT', 'product', 'Products with photos get three times the inquiries', 'Add photos'],
  ['PROFILE', 'profile_page', 'Add your GST number to earn the verified badge', 'Update profile'],
  ['INQUIRY', 'inquiry_setting', 'Set a minimum order to avoid small inquiries', 'Settings'],
  ['INQUIRY', 'inquiry_list_page', 'Buyers are waiting for your reply', 'Open inbox'],
  ['PRODUCT', 'fp_new_page', 'List one more product this week', 'Add product'],
  ['OTHER', 'slot_feedback_form', 'Rate your last appointment', 'Rate it'],
  ['BUYLEAD', 'buy_lead_new', 'Fresh leads were posted this morning', 'View leads'],
  ['OTHER', 'feedback_info', 'Something not working? Let us know', 'Report an issue'],
  ['OTHER', visit, 'Please confirm the visit of last week', 'Confirm', { sfa_meeting_token_id: expiredVisit }],
  ['OTHER', 'upgrade plan', 'Premium sellers appear first in searches', 'See plans'],
  ['OTHER', 'manage_keywords', 'Review the keywords that buyers find you by', 'Review'],
];

/** Two plain records, then a call to action, and so on. */
function forSeller(subjects: Subjects): Row[] {
  const plain = plainRows(subjects);
  return callToActionRows(subjects).flatMap((row, index) => [
    ...plain.slice(2 * index, 2 * index + 2),
    callToAction(row),
  ]);
}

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
  const generated_epoch = hoursAgo(hours);
  const created_at_date_format = `${dateText(generated_epoch)}, ${timeText(generated_epoch)}`;
  return {
    notification_id,
    userid,
    group,
    notification_type,
    msg_data,
    cta_text,
    generated_epoch,
    created_at_date_format,
    ...more,
  };
};

export const seedNotifications = (
  sellers: number[],
  buyers: number[],
  subjectsOf: (seller: number) => Subjects,
): Notification[] =>
  [
    ...sellers.map(userid => [userid, forSeller(subjectsOf(userid))] as const),
    ...buyers.map(userid => [userid, forBuyers] as const),
  ].flatMap(([userid, rows], user) =>
    rows.map((row, index) => notification(8000 + user * 100 + index, userid, row, 2 + index * 13)),
  );
