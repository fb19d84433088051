import { takeEvery } from 'redux-saga/effects';

import type { ApiResponse } from '@/services/envelope';
import { inquiryServices } from '@/services/inquiry';
import { setError } from '../api/slice';
import { ignore, latest, report, showGenericError, submit } from '../worker';
import * as inquiry from './slice';

const oldestFirst = <Row>(rows: Row[]) => [...rows].reverse();

const inquiryChat = {
  workGetChatData: latest(inquiry.requestGetInquiryChat, {
    call: a => inquiryServices.getInquiryChats(a.requestData),
    done: r => (r.data.length > 0 ? inquiry.responseGetInquiryChat(oldestFirst(r.data)) : setError(r.msg)),
    noData: ignore,
    noResponse: showGenericError,
    cancelOn: [inquiry.clearGetInquiryChat],
  }),
  workSendChat: submit(inquiry.requestSendInquiryChat, {
    call: a => inquiryServices.sendInquiryChats(a.requestData),
    done: inquiry.responseSendInquiryChat,
    busy: false,
  }),
  workAttachement: submit(inquiry.requestAttachement, {
    call: a => inquiryServices.attachement(a.requestData),
    done: inquiry.responseSendInquiryChat,
  }),
  workPostAddLabelInquiry: submit(inquiry.requestPostAddLabelInquiry, {
    call: a => inquiryServices.postInquiryAddLabel(a.request),
    done: r => [inquiry.setAddLabelInquiry(r), inquiry.chatUpdated(true)],
  }),
  workRequestNewInquiryChatHeader: latest(inquiry.requestInquiryHeaderNew, {
    call: a => inquiryServices.getNewInquiryChatHeader(a.requestData),
    done: ({ data }, a) => [
      inquiry.responseInquiryHeaderNew(data),
      inquiry.requestQuickReply({ rfi_id: a.requestData.rfi_id, product_name: data.product_data?.product_name }),
      inquiry.requestCatalogUrlList(),
    ],
    cancelOn: [inquiry.clearInquiryHeaderNew],
  }),
  workRequestInquiryChatHeader: latest(inquiry.requestInquiryHeader, {
    call: a => inquiryServices.getInquiryChatHeader(a.requestData),
    done: r => inquiry.responseInquiryHeader(r.data),
    other: ignore,
    cancelOn: [inquiry.clearInquiryHeader],
  }),
};

/** Counts how often the open lead chat has changed. */
let leadChatChanges = 0;

/** Drops the conversation id if the chat has closed meanwhile: the next lead's chat would use it. */
async function sendToLead(post: () => ApiResponse<unknown, { connected_seller_id?: number }>) {
  const changesBefore = leadChatChanges;
  const response = await post();
  return response && leadChatChanges !== changesBefore ? { ...response, connected_seller_id: 0 } : response;
}

const showSentMessage = ({ connected_seller_id }: { connected_seller_id?: number }) => [
  connected_seller_id && inquiry.responseSendLeadChatSetConnectedSellerId({ connected_seller_id }),
  inquiry.responseSendLeadChat(),
];

const leadChat = {
  workCountLeadChatChanges: takeEvery(inquiry.responseSendLeadChatClearConnectedSellerId.type, () => leadChatChanges++),
  workGetChatLeadData: latest(inquiry.requestGetLeadChat, {
    call: a => inquiryServices.getLeadChats(a.requestData),
    done: r => inquiry.responseGetLeadChat(oldestFirst(r.data)),
    other: r => setError(r.message || r.msg),
    noResponse: showGenericError,
    cancelOn: [inquiry.clearGetLeadChat],
  }),
  workSendLeadChat: submit(inquiry.requestSendLeadChat, {
    call: a => sendToLead(() => inquiryServices.sendLeadChats(a.requestData)),
    done: showSentMessage,
    busy: false,
  }),
  workNewBuyleadAttachement: submit(inquiry.requestNewBuyleadAttachement, {
    call: a => sendToLead(() => inquiryServices.buyleadAttachement(a.requestData)),
    done: showSentMessage,
  }),
  workPostAddLabelBuylead: submit(inquiry.requestPostAddLabelBuylead, {
    call: a => inquiryServices.postBuyLeadAddLabel(a.request),
    done: r => [inquiry.setAddLabelBuylead(r), inquiry.chatUpdated(true)],
  }),
  workGetNewBuyLeadHeader: latest(inquiry.requestBuyleadHeaderNew, {
    call: a => inquiryServices.getNewBuyleadHeader(a.requestData),
    done: ({ data }, a) => [
      inquiry.responseBuyleadeaderNew(data),
      inquiry.requestQuickReply({ lead_id: a.requestData, product_name: data.product_data?.product_name }),
    ],
    noData: ignore,
    cancelOn: [inquiry.clearBuyleadHeaderNew],
  }),
  workRequestLeadChatHeader: latest(inquiry.requestLeadHeader, {
    call: a => inquiryServices.getLeadChatHeader(a.requestData),
    done: r => inquiry.responseLeadHeader(r.data),
    cancelOn: [inquiry.clearLeadHeader],
  }),
};

const suggestions = {
  workRequestQuickreply: latest(inquiry.requestQuickReply, {
    call: a => inquiryServices.getQuickReply(a.requestData),
    done: r => inquiry.responseQuickreply(r.data),
    other: r => [inquiry.responseQuickreply([]), report(r)],
    cancelOn: [inquiry.clearQuickreply],
  }),
  workRequestCatalogUrlListing: latest(inquiry.requestCatalogUrlList, {
    call: inquiryServices.getCatalogUrlList,
    done: r => inquiry.responseCatalogUrlList(r.data),
    noData: ignore,
    other: r => [inquiry.clearCatalogUrlList(), report(r)],
  }),
  workCatalogProductListing: latest(inquiry.requestCatalogProductList, {
    call: a => inquiryServices.getCatalogProduct(a.requestData),
    done: r => inquiry.responseCatalogProductList(r.data),
    other: r => [inquiry.responseCatalogProductList([]), report(r)],
    cancelOn: [inquiry.clearCatalogProductList],
  }),
  workMoreCatalogProductListing: latest(inquiry.requestMoreCatalogProductListing, {
    call: a => inquiryServices.getCatalogProduct(a.requestData),
    done: r => inquiry.responseMoreCatalogProductListing(r.data),
    noData: ignore,
    cancelOn: [inquiry.requestCatalogProductList, inquiry.clearCatalogProductList, inquiry.resetInquiryReducer],
  }),
};

export const chatWorkers = { ...inquiryChat, ...leadChat, ...suggestions };
