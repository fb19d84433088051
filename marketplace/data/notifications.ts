import type { NotificationRecord } from '../../src/services/product/activity';
import { dateText, hoursAgo, timeText } from './time';

export type Group = 'INQUIRY' | 'BUYLEAD' | 'PRODUCT' | 'PROFILE' | 'OTHER';
export type Notification = NotificationRecord & { userid: number; group: Group };

type Row = [
  group: Group,
  notification_type: string,
  msg_data: string,
  cta_text: string,
  more?: Partial<NotificationRecord>,
];

const forSellers: Row[] = [
  ['BUYLEAD', 'buylead_list', 'Six new buy trade leads match your products', 'View leads'],
  ['PRODUCT', 'fp_approved', 'Your product "GI Round Pipe" has been approved', 'My products'],
  ['INQUIRY', 'inquiry_list_page', 'You have unread inquiries from three cities', 'Reply now'],
  [
    'OTHER',
    'Sale interaction verification.',
    'Did Neha Kapoor visit you?',
    'Answer',
    { sfa_meeting_token_id: 'visit-1' },
  ],
  ['PROFILE', 'profile_completion', 'Complete your profile to be found by more buyers', 'Complete now'],
  ['OTHER', 'membership plan', 'Add buy trade leads to your plan', 'See plans'],
  ['INQUIRY', 'inquiry_setting', 'Choose the states you want inquiries from', 'Settings'],
  ['PRODUCT', 'fp_new_page', 'Buyers look for steel tubes. Add yours', 'Add product'],
  ['OTHER', 'manage_keywords', 'Two of your keywords are switched off', 'Manage keywords'],
  ['OTHER', 'slot_feedback_form', 'How was your call with our team?', 'Tell us'],
  ['BUYLEAD', 'buy_lead_new', 'A buyer in Kochi needs kitchen racks', 'View leads'],
  ['PRODUCT', 'fp_updated', 'The price of "MS Square Pipe" has been updated', 'My products'],
];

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

export const seedNotifications = (sellers: number[], buyers: number[]): Notification[] =>
  [
    ...sellers.map(userid => [userid, forSellers] as const),
    ...buyers.map(userid => [userid, forBuyers] as const),
  ].flatMap(([userid, rows], user) =>
    rows.map((row, index) => notification(8000 + user * 100 + index, userid, row, 2 + index * 13)),
  );
