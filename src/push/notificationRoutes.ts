import { sellerChat, type Target, targets, webPage } from '@/navigation/targets';
import type { ProfileRecord } from '@/services/auth';
import type { NotificationRecord } from '@/services/product';
import { profileSection } from '@/utils/profileSection';

/** What notifications and suggested actions have in common. */
type RoutedRecord = Pick<
  NotificationRecord,
  'msg_data' | 'rfi_id' | 'lead_id' | 'connected_seller_id' | 'url' | 'sfa_meeting_token_id'
>;

/** What a tap does: open screens, then run a step that needs a request. */
interface Destination {
  targets?: Target[];
  /** A lead whose chat opens after the access check. */
  checkLead?: number;
  /** The token of a meeting to verify; empty if the record lacks it. */
  meetingToken?: string;
}

const matchers = {
  trimmed: (type: string, word: string) => type.trim().toLowerCase() === word,
  lowerCased: (type: string, word: string) => type.toLowerCase() === word,
  contained: (type: string, word: string) => type.includes(word),
};

export interface RouteRow {
  words: string[];
  /** How the record's type is compared with the words; "trimmed" by default. */
  match?: keyof typeof matchers;
  to: (record: RoutedRecord, profile?: ProfileRecord | null) => Destination;
}

export const opens =
  (...screens: Target[]) =>
  (): Destination => ({ targets: screens });

/** The rows that every table has. */
export const commonRouteRows: RouteRow[] = [
  {
    words: ['profile_page', 'profile_completion'],
    to: (_record, profile) => ({
      targets: [{ ...targets.profile, params: { categoryName: profileSection(profile) } }],
    }),
  },
  { words: ['product', 'fp_approved', 'fp_updated', 'fp_added', 'fp_deleted'], to: opens(targets.myProducts) },
  { words: ['inquiry_setting'], to: opens(targets.inquirySettings) },
  { words: ['inquiry_list_page'], to: opens(targets.receivedInquiries) },
  { words: ['fp_new_page'], to: opens(targets.addProduct) },
  { words: ['slot_feedback_form'], to: opens(targets.assistance) },
  { words: ['buy_lead_new'], to: opens(targets.buyLeads) },
  { words: ['feedback_info'], to: opens(targets.assistance) },
  {
    words: ['Sale interaction verification.'],
    match: 'contained',
    to: record => ({ meetingToken: record.sfa_meeting_token_id ?? '' }),
  },
  { words: ['plan'], match: 'contained', to: opens(targets.plans) },
  { words: ['manage_keywords'], match: 'lowerCased', to: opens(targets.inquirySettings, targets.keywords) },
];

export const inquiryRouteRow: RouteRow = {
  words: ['inquiry', 'new_inquiry'],
  // A chat without an id could load nothing, so fall back to the inbox.
  to: ({ rfi_id, msg_data }) => ({
    targets: [rfi_id ? sellerChat(rfi_id, msg_data ?? '') : targets.receivedInquiries],
  }),
};

/** For call-to-action notifications, by `type`. */
export const NotificationCtaRouteTable: RouteRow[] = [
  { words: ['buylead_list'], to: ({ lead_id }) => ({ targets: [targets.buyLeads], checkLead: lead_id }) },
  ...commonRouteRows,
];

/** For all other notifications, by `notification_type`. */
export const NotificationTypeRouteTable: RouteRow[] = [
  inquiryRouteRow,
  {
    words: ['buylead_list', 'buylead_chat', 'view_buylead'],
    to: ({ lead_id }) => (lead_id ? { checkLead: lead_id } : { targets: [targets.buyLeads] }),
  },
  { words: ['loan'], match: 'lowerCased', to: ({ url }) => ({ targets: [webPage(url ?? '', 'Kredora ')] }) },
  ...commonRouteRows,
];

/** The destination of the first row that matches `type`; empty if none does. */
export function routeRecord(
  table: RouteRow[],
  type: string | undefined,
  record: RoutedRecord,
  profile?: ProfileRecord | null,
): Destination {
  const row = table.find(({ words, match = 'trimmed' }) => words.some(word => matchers[match](type ?? '', word)));
  return row?.to(record, profile) ?? {};
}
