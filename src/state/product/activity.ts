import type { CallRecord, IrrelevantInquiry, NotificationQuery, PageQuery, ReadReceipt } from '@/services/product';
import { requestData, requestJson } from '../defineSlice';
import { appendTo, product, withoutNoData } from './fields';

const { trigger, set, append, clear } = product;

// Calls

export const requestCalllog = trigger('REQUEST_GET_ALL_CALLLOG');
export const setCalllogListData = set('RESPONSE_CALLLOG_LIST', 'calllogData', 'calllogData', { calllogNoData: '' });
export const requestMoreCalllog = trigger('REQUEST_MORE_GET_ALL_CALLLOG', (data: PageQuery) => ({ data }));
export const setMoreCalllogListData = appendTo(
  'RESPONSE_MORE_CALLLOG_LIST',
  'calllogData',
  'user_inquiry_call_logs',
  'calllogMoreData',
  { calllogNoData: '' },
);
export const clearCalllogResponse = clear('CLEAR_RESPONSE_CALLLOG', 'calllogData', 'calllogNoData');
export const callLogNoData = set('CALL_LOG_NO_DATA', 'calllogNoData', 'msg');

export const requestContactbook = trigger('REQUEST_GET_CONTACT_BOOK');
export const setContactbookData = set('RESPONSE_CONTACTBOOK_LIST', 'userInquiryContacts', 'userInquiryContacts', {
  contactbookNoData: '',
});
export const requestMoreContactbook = trigger('REQUEST_GET_MORE_CONTACT_BOOK', (contactBookRequest: PageQuery) => ({
  contactBookRequest,
}));
export const setMoreContactbookData = appendTo(
  'RESPONSE_MORE_CONTACTBOOK_LIST',
  'userInquiryContacts',
  'user_inquiry_call_logs',
  'userInquiryMoreContacts',
  { contactbookNoData: '' },
);
export const clearContactbookResponse = clear('CLEAR_RESPONSE_CONTACTBOOK', 'userInquiryContacts', 'contactbookNoData');
export const contactBookNoData = set('CONTACT_BOOK_NO_DATA', 'contactbookNoData', 'msg');

export const addCallLogsRequest = trigger('REQUEST_ADD_CALLLOGS', requestData<CallRecord>);
/** @public */
export const setCallLogsRequest = set('RESPONSE_ADD_CALLLOGS', 'callLogResponse', 'addCallLogResponse', withoutNoData);
/** @public */
export const clearCallLogs = clear('CLEAR_RESPONSE_ADD_CALLLOGS', 'callLogResponse', 'noData');

// Notifications

export const notificationRequest = trigger('REQUEST_NOTIFICATION', requestData<NotificationQuery>);
export const setNotification = set('RESPONSE_NOTIFICATION', 'notificationData', 'notificationResponse', withoutNoData);
export const setNotificationCount = set('NOTIFICATION_COUNT', 'notificationCount');
export const notificationNoData = set('NOTIFICATIO_NO_DATA', 'notificatioNoData', 'msg');
export const moreNotificationRequest = trigger('REQUEST_MORE_NOTIFICATION', requestData<NotificationQuery>);
export const setMoreNotification = append(
  'RESPONSE_MORE_NOTIFICATION',
  'notificationData',
  'notificationResponse',
  withoutNoData,
);
export const notificationLoadMoreNoData = set(
  'NOTIFICATIO_LOAD_MORE_NO_DATA',
  'notificatioLoadMoreNoData',
  'loadMoreMsg',
);
export const clearNotification = clear(
  'CLEAR_NOTIFICATION',
  'notificationData',
  'notificatioNoData',
  'notificatioLoadMoreNoData',
);

export const requestPushNotification = trigger('REQUEST_PUSH_NOTIFICATION', (pushRequestJson: ReadReceipt) => ({
  pushRequestJson,
}));
/** @public */
export const responsePushNotification = set('RESPONSE_PUSH_NOTIFICATION', 'pushResponseData');
/** @public */
export const clearPushNotification = clear('CLEAR_PUSH_NOTIFICATION', 'pushResponseData');

// Meeting approval and marking an inquiry irrelevant

export const requestMeetingDetail = trigger('REQUEST_MEETING_DETAIL', (id: string) => ({ id }));
export const responseMeetingDetail = set('RESPONSE_MEETING_DETAIL', 'meetingResponse');
export const clearMeetingDetail = clear('CLEAR_MEETING_DETAIL', 'meetingResponse');

export const requestMarkIrrelevant = trigger('REQUEST_MARK_IRRELEVANT', requestJson<IrrelevantInquiry>);
export const responseMarkIrrelevant = set('RESPONSE_MARK_IRRELEVANT', 'markIrrelevantResponse');
export const clearMarkIrrelevant = clear('CLEAR_RESPONSE_MARK_IRRELEVANT', 'markIrrelevantResponse');
