import { isAccepted } from '@/services/envelope';
import { type MeetingDetailRecord, productListServices } from '@/services/product';
import { setError } from '../api/slice';
import { requestRefreshToken } from '../auth/slice';
import { firstPage, withAlert } from '../firstPage';
import { ignore, latest, submitUnjudged } from '../worker';
import * as product from './slice';

const silent = { other: ignore, noResponse: ignore, busy: false };
const failedNotifications = () => product.notificationNoData('api error');
const refuseMeeting = ({ STATUS, msg }: MeetingDetailRecord) => setError(STATUS === 1 ? '' : msg);

export const activityWorkers = {
  workGetCallLogs: latest(product.requestCalllog, {
    call: () => productListServices.getCallLog(),
    ...firstPage(product.setCalllogListData, product.callLogNoData, log => log.user_inquiry_call_logs),
  }),
  workGetMoreCallLogs: latest(product.requestMoreCalllog, {
    call: a => productListServices.getCallLog(a.data),
    done: r => product.setMoreCalllogListData(r.data),
    noData: r => product.callLogNoData(r.msg),
    other: ignore,
    cancelOn: [product.requestCalllog, product.clearCalllogResponse, product.resetProductReducer],
  }),
  workGetContactbook: latest(product.requestContactbook, {
    call: () => productListServices.getContactbook(),
    ...withAlert(firstPage(product.setContactbookData, product.contactBookNoData, book => book.user_inquiry_call_logs)),
  }),
  workGetMoreContactbook: latest(product.requestMoreContactbook, {
    call: a => productListServices.getContactbook(a.contactBookRequest),
    done: r => product.setMoreContactbookData(r.data),
    noData: r => product.contactBookNoData(r.msg),
    cancelOn: [product.requestContactbook, product.clearContactbookResponse, product.resetProductReducer],
  }),
  workAddCallLogRequest: latest(product.addCallLogsRequest, {
    ...silent,
    call: a => productListServices.addCallLogs(a.requestData),
    refused: ignore,
  }),

  workGetNotification: latest(product.notificationRequest, {
    call: a => productListServices.getNotification(a.requestData),
    done: r =>
      r.data?.length
        ? [product.setNotification(r.data), product.setNotificationCount(r.count)]
        : [product.setNotification([]), product.setNotificationCount('0'), product.notificationNoData('No data found')],
    noData: r => product.notificationNoData(r.msg || 'No data found'),
    other: failedNotifications,
    noResponse: failedNotifications,
  }),
  workGetMoreNotification: latest(product.moreNotificationRequest, {
    call: a => productListServices.getNotification(a.requestData),
    done: r => product.setMoreNotification(r.data ?? []),
    other: r => product.notificationLoadMoreNoData(r.msg),
    busy: false,
    cancelOn: [product.notificationRequest, product.clearNotification, product.resetProductReducer],
  }),
  workPushNotificationRequest: latest(product.requestPushNotification, {
    ...silent,
    call: a => productListServices.postPushNotification(a.pushRequestJson),
    refused: requestRefreshToken,
  }),

  workRequestMeetingDetail: latest(product.requestMeetingDetail, {
    call: a => productListServices.requestMeetingDetail(a.id),
    accept: meeting => meeting.STATUS === 0,
    done: r => product.responseMeetingDetail(r),
    refused: refuseMeeting,
    other: refuseMeeting,
    noResponse: ignore,
    busy: false,
  }),
  workMarkIrrevantRequest: submitUnjudged(product.requestMarkIrrelevant, {
    call: a => productListServices.markIrrelevant(a.requestJson),
    accept: r => isAccepted(r) || /already marked irrelevant/i.test(r.msg),
    done: r => product.responseMarkIrrelevant(isAccepted(r) ? 'Marked Irrelevant Succesfully!' : r.msg),
  }),
};
