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
    done: r => inquiry.setAddLabelInquiry(r),
  }),
  workRequestNewInquiryChatHeader: latest(inquiry.requestInquiryHeaderNew, {
    call: a => inquiryServices.getNewInquiryChatHeader(a.requestData),
    done: ({ data }, a) => [
      inquiry.responseInquiryHeaderNew(data),
      inquiry.requestQuickReply({ rfi_id: a.requestData.rfi_id, product_name: data.product_data?.product_name }),
      inquiry.requestCatalogUrlList(),
    ],
  }),
  workRequestInquiryChatHeader: latest(inquiry.requestInquiryHeader, {
    call: a => inquiryServices.getInquiryChatHeader(a.requestData),
    done: r => inquiry.responseInquiryHeader(r.data),
    other: ignore,
  }),
};

const leadChat = {
  workGetChatLeadData: latest(inquiry.requestGetLeadChat, {
    call: a => inquiryServices.getLeadChats(a.requestData),
    done: r => inquiry.responseGetLeadChat(oldestFirst(r.data)),
    other: r => setError(r.message || r.msg),
  }),
  workSendLeadChat: submit(inquiry.requestSendLeadChat, {
    call: a => inquiryServices.sendLeadChats(a.requestData),
    done: r => [inquiry.responseSendLeadChatSetConnectedSellerId(r), inquiry.responseSendLeadChat()],
    busy: false,
    // Its conversation is of no use to the next lead's chat.
    cancelOn: [inquiry.responseSendLeadChatClearConnectedSellerId],
  }),
  workNewBuyleadAttachement: submit(inquiry.requestNewBuyleadAttachement, {
    call: a => inquiryServices.buyleadAttachement(a.requestData),
    done: inquiry.responseSendLeadChat,
  }),
  workPostAddLabelBuylead: submit(inquiry.requestPostAddLabelBuylead, {
    call: a => inquiryServices.postBuyLeadAddLabel(a.request),
    done: r => inquiry.setAddLabelBuylead(r),
  }),
  workGetNewBuyLeadHeader: latest(inquiry.requestBuyleadHeaderNew, {
    call: a => inquiryServices.getNewBuyleadHeader(a.requestData),
    done: ({ data }, a) => [
      inquiry.responseBuyleadeaderNew(data),
      inquiry.requestQuickReply({ lead_id: a.requestData, product_name: data.product_data?.product_name }),
    ],
    noData: ignore,
  }),
  workRequestLeadChatHeader: latest(inquiry.requestLeadHeader, {
    call: a => inquiryServices.getLeadChatHeader(a.requestData),
    done: r => inquiry.responseLeadHeader(r.data),
  }),
};

const suggestions = {
  workRequestQuickreply: latest(inquiry.requestQuickReply, {
    call: a => inquiryServices.getQuickReply(a.requestData),
    done: r => inquiry.responseQuickreply(r.data),
    other: r => [inquiry.clearQuickreply(), report(r)],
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
    other: r => [inquiry.clearCatalogProductList(), report(r)],
  }),
  workMoreCatalogProductListing: latest(inquiry.requestMoreCatalogProductListing, {
    call: a => inquiryServices.getCatalogProduct(a.requestData),
    done: r => inquiry.responseMoreCatalogProductListing(r.data),
    noData: ignore,
    cancelOn: [inquiry.requestCatalogProductList, inquiry.clearCatalogProductList, inquiry.resetInquiryReducer],
  }),
};

export const chatWorkers = { ...inquiryChat, ...leadChat, ...suggestions };
