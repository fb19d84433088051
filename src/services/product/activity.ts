import { notificationTitleConstants as tabs } from '@/constants/options';
import { get, ifSet, post } from '../client';
import type { ApiResponse } from '../envelope';
import { getMeetingHeader } from '../headers';
import { optional, type Shape } from '../shape';

export interface PageQuery {
  page?: number;
  per_page?: number;
}

export interface CallLogRecord {
  co_name?: string;
  username?: string;
  city?: string;
  mobile?: string;
  mask_number?: string;
  pin?: string | number;
  /** Seconds since the epoch. */
  generated_epoch?: number;
}

export interface CallLogPage {
  user_inquiry_call_logs: CallLogRecord[];
  pagination?: { total_count: number };
}

/** What the call was about. */
export interface CallRecord {
  rfi_id?: number | string;
  product_id?: string | number;
  source?: string;
  from_page?: string;
  seller_profile_id?: number;
  seller_userid?: number;
}

export interface NotificationQuery {
  limit: number;
  page_no: number;
  selectedTab?: string;
}

export interface NotificationRecord {
  notification_id: number;
  userid?: number;
  /** Selects the screen to open. If the row has a `data_type`, `type` is used instead. */
  notification_type?: string;
  data_type?: string;
  type?: string;
  msg_data?: string;
  cta_text?: string;
  created_at_date_format?: string;
  generated_epoch?: number;
  lead_id?: number;
  rfi_id?: number;
  connected_seller_id?: number;
  url?: string;
  /** A meeting token, like `sfa_meeting_token_id`. */
  x?: string;
  sfa_meeting_token_id?: string;
}

export interface ReadReceipt {
  notification_id: number | string;
  userid?: number | string | null;
  notification_type?: string;
  read_source: 'Push Notification' | 'App Notification';
  rfi_id?: number | string;
  lead_id?: number | string;
  connected_seller_id?: number | string;
}

export interface IrrelevantInquiry {
  rfi_id: number | string;
  reason: string;
  comment: string;
}

export interface MeetingDetailRecord {
  /** 0 found, 1 failed. */
  STATUS: number;
  msg?: string;
  NOTIFICATION_DATA?: {
    ov_app_approved?: number;
    /** "EXPIRED" once the meeting can't be approved any more. */
    status?: string;
    msg?: string;
    /** The question to the user. */
    body?: string;
    employee_name?: string;
    photo_url?: string;
    salelead_id?: number;
    user_id?: number;
    userid?: number;
  };
}

/** Any other tab shows all notifications. */
const notificationTypes: Record<string, string> = {
  [tabs.inquiries]: 'INQUIRY',
  [tabs.buyLeads]: 'BUYLEAD',
  [tabs.products]: 'PRODUCT',
  [tabs.others]: 'OTHER',
  [tabs.profiles]: 'PROFILE',
};

const callLogShape: Shape<CallLogPage> = {
  user_inquiry_call_logs: [
    { co_name: 'scalar', username: 'string?', city: 'string?', mobile: 'scalar', mask_number: 'scalar', pin: 'scalar' },
  ],
  pagination: optional({ total_count: 'number' }),
};

const notificationsShape: Shape<NotificationRecord[]> = [
  {
    notification_type: 'string?',
    type: 'string?',
    msg_data: 'string?',
    cta_text: 'string?',
    url: 'string?',
    rfi_id: 'scalar',
    lead_id: 'scalar',
  },
];

const meetingShape: Shape<MeetingDetailRecord> = {
  NOTIFICATION_DATA: optional({ msg: 'string?', photo_url: 'string?' }),
};

export const activityCalls = {
  getCallLog: ({ page, per_page }: PageQuery = {}): ApiResponse<CallLogPage> =>
    get('CALL_LOG', ifSet({ page, per_page }), { shape: callLogShape }),

  getContactbook: ({ page, per_page }: PageQuery = {}): ApiResponse<CallLogPage> =>
    get('CONTACT_BOOK', ifSet({ page, per_page }), { shape: callLogShape }),

  addCallLogs: (call: CallRecord): ApiResponse =>
    post(call.rfi_id ? 'ADD_CALL_LOG_NEW' : 'ADD_CALL_LOG', {
      rfi_id: call.rfi_id || undefined,
      product_id: call.product_id || undefined,
      source: call.source || undefined,
      from_page: call.from_page || undefined,
      seller_profile_id: call.seller_profile_id || undefined,
      seller_userid: call.seller_userid || undefined,
    }),

  getNotification: ({
    limit,
    page_no,
    selectedTab = '',
  }: NotificationQuery): ApiResponse<NotificationRecord[] | undefined, { count: number }> =>
    get(
      'NEW_APP_NOTIFICATION_LIST',
      {
        per_page: limit,
        page_no,
        ...ifSet({ notificationType: notificationTypes[selectedTab] }),
      },
      { shape: notificationsShape, bodyShape: { count: 'number' } },
    ),

  postPushNotification: (receipt: ReadReceipt): ApiResponse => post('PUSH_NOTIFICATION', receipt),

  markIrrelevant: (inquiry: IrrelevantInquiry): ApiResponse => post('MARK_IRRELEVANT', inquiry),

  requestMeetingDetail: (mr_id: string): Promise<MeetingDetailRecord | undefined> =>
    post('MEETING_DETAIL', { mr_id }, { headers: getMeetingHeader, bodyShape: meetingShape }),
};
