import type {
  BusinessKeywordRecord,
  BuyLeadCard,
  BuyLeadDetailRecord,
  BuyLeadListItem,
  BuyLeadSearchResult,
  SuggestedLeadCategories,
} from '@/services/buyLead';
import type { ApiEnvelope } from '@/services/envelope';
import type {
  CatalogProductRecord,
  CatalogUrlRecord,
  ChatHeaderRecord,
  ChatMessageRecord,
  LabelledValue,
  MessageListItem,
  MoqDetailRecord,
  StateRecord,
} from '@/services/inquiry';
import { defineSlice } from '../defineSlice';
import { noOutcome } from '../outcome';

const messages = {
  saved: {
    /** Rows of the whole message list. */
    totalRecord: 0,
    unreadCount: 0,
    myRequirmentData: [] as MessageListItem[],
    myRequirmentNoData: '',
  },
  notSaved: {
    /** Received inquiries or the buyer's requirements, whichever was asked for last. */
    messgaeData: [] as MessageListItem[],
    messageNoData: '',
    inquiryData: [] as unknown[],
    inquiryNoData: '',
    buyleadData: [] as unknown[],
    buyleadNoData: '',
    maskingInquriesListData: [] as unknown[],
    /** The text of the call-alert screen, too, whose rows are the missed calls. */
    maskingInquiriesNoData: '',
    businessKWS: [] as BusinessKeywordRecord[],
    chatType: 'Received Inquiries',
    noData: '',
  },
};

const chat = {
  saved: {
    quickreply: [] as LabelledValue[],
    catalogUrl: [] as CatalogUrlRecord[],
    catalogProduct: [] as CatalogProductRecord[],
    responseMoreCatalogList: [] as CatalogProductRecord[],
    attachementResp: {} as Partial<ApiEnvelope>,
  },
  notSaved: {
    /** Oldest message first. */
    chatInquiryData: [] as ChatMessageRecord[],
    chatLeadData: [] as ChatMessageRecord[],
    /** A message has arrived at the service. The composer lowers it when it has seen it. */
    chatSendInquiryData: false,
    chatSendLeadData: false,
    /** The conversation about the open lead, once its first message has arrived. */
    connectedSellerId: 0 as number | '',
    /** Some chat has changed, so that the lists of chats are out of date. */
    chatUpdated: false,
    // Headers hold a buyer's contacts, so the device never keeps them.
    chatHeaderInquiry: {} as ChatHeaderRecord,
    chatHeaderLead: {} as ChatHeaderRecord,
    newInquiryHeader: {} as ChatHeaderRecord,
    newBuyleadHeader: {} as ChatHeaderRecord,
    addLabelInquiry: undefined as ApiEnvelope | undefined,
    addLabelBuylead: undefined as ApiEnvelope | undefined,
  },
};

const buyLeads = {
  saved: {
    responseLatestBuyLead: [] as BuyLeadCard[],
    responseCategoryData: {} as SuggestedLeadCategories,
    suggestionCatLoadMore: [] as unknown[],
    responseBuyLeadCatListing: [] as BuyLeadCard[],
    responseBuyLeadSearch: {} as BuyLeadSearchResult,
    responseCheckApp: {} as { app_exists?: boolean },
    responseBuyLeadPopup: {} as unknown,
    newBuyLeadNoData: '',
    newBuyLeadCategoryListNoData: '',
  },
  notSaved: {
    isLeadPurchased: null as boolean | null,
    responseBuyLeadDetails: {} as Partial<BuyLeadDetailRecord>,
    newBuyleadList: [] as BuyLeadListItem[],
    /** Rows of the whole inbox; 0 once there is no further page. */
    totalRecordBuylead: 0,
    buyleadListNewNoData: '',
  },
};

const preferences = {
  saved: { stateLists: [] as StateRecord[] },
  notSaved: {
    wrongProductResponseMessage: noOutcome,
    locationUpdateResponseMessage: noOutcome,
    moqMismatch: undefined as MoqDetailRecord | undefined,
    moqMismatchData: {} as MoqDetailRecord,
  },
};

export const inquiry = defineSlice({
  saved: { ...messages.saved, ...chat.saved, ...buyLeads.saved, ...preferences.saved },
  notSaved: { ...messages.notSaved, ...chat.notSaved, ...buyLeads.notSaved, ...preferences.notSaved },
});
