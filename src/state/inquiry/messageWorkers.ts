import { inquiryServices } from '@/services/inquiry';
import { firstPage, withAlert } from '../firstPage';
import { ignore, latest, report } from '../worker';
import * as inquiry from './slice';

const messageHandlers = withAlert(firstPage(inquiry.setMessageData, inquiry.messageNoData));

export const messageWorkers = {
  workGetMessage: latest(inquiry.requestMessage, {
    call: a => inquiryServices.getMessage(a.requestData),
    ...messageHandlers,
    done: r => [
      ...messageHandlers.done(r),
      inquiry.totalRecord(r.total_count),
      inquiry.unreadCount(r.unread_message_count),
    ],
  }),
  workGetMessageMoreData: latest(inquiry.requestMessageMore, {
    call: a => inquiryServices.getMessage(a.requestData),
    done: r => inquiry.addToMessageList(r.data),
    noData: ignore,
    other: r => [inquiry.totalRecord(0), report(r)],
    cancelOn: [inquiry.requestMessage, inquiry.clearMessageList, inquiry.resetInquiryReducer],
  }),
  workGetMYRequirment: latest(inquiry.requestMyRequirment, {
    call: a => inquiryServices.getMessage(a.requestData),
    ...withAlert(firstPage(inquiry.setMyRequirment, inquiry.noDataMyRequirment)),
  }),
  workGetBusinessKWS: latest(inquiry.requestGetBusinessKWS, {
    call: inquiryServices.getBusinessKWS,
    done: r => inquiry.setBusinessKWS(r.data),
  }),

  workGetInquiry: latest(inquiry.requestInquiry, {
    call: a => inquiryServices.getInquiry(a.requestData),
    done: r => inquiry.setInquiryData(r.data),
    noData: r => inquiry.inquiryNoData(r.msg),
  }),
  workGetInquiryMoreData: latest(inquiry.requestInquiryMore, {
    call: a => inquiryServices.getInquiry(a.requestData),
    done: r => inquiry.addToInquiryList(r.data),
    cancelOn: [inquiry.requestInquiry, inquiry.clearInquiryList, inquiry.resetInquiryReducer],
  }),
  workGetBuylead: latest(inquiry.requestBuylead, {
    call: a => inquiryServices.getBuylead(a.requestData),
    done: r => inquiry.setBuyleadData(r.data),
    noData: r => inquiry.buyleadnoData(r.msg || 'no data'),
    busy: false,
  }),
  workGetBuyleadMoreData: latest(inquiry.requestBuyleadMore, {
    call: a => inquiryServices.getBuylead(a.requestData),
    done: r => inquiry.addToBuyleadList(r.data),
    noData: r => inquiry.buyleadnoData(r.msg),
    cancelOn: [inquiry.requestBuylead, inquiry.clearBuyleadlistList, inquiry.resetInquiryReducer],
  }),
  workGetMaskingInquiries: latest(inquiry.requestMaskingInquiriesList, {
    call: a => inquiryServices.getMaskingInquiries(a.requestData),
    done: r => inquiry.responseMaskingInquiriesList(r.data),
    noData: r => inquiry.maskingInquiriesNoData(r.msg),
  }),
  workGetMoreMaskingInquiries: latest(inquiry.requestMoreMaskingInquiriesList, {
    call: a => inquiryServices.getMaskingInquiries(a.requestData),
    done: r => inquiry.responseMoreMaskingInquiriesList(r.data),
    cancelOn: [inquiry.requestMaskingInquiriesList, inquiry.clearMaskingInquiriesList, inquiry.resetInquiryReducer],
  }),
};
