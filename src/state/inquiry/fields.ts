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
    /** Total rows of the message list. */
    totalRecord: 0,
    unreadCount: 0,
    myRequirmentData: [] as MessageListItem[],
    myRequirmentNoData: '',
  },
  notSaved: {
    /** Received inquiries or the buyer's requirements, whichever was requested last. */
    messgaeData: [] as MessageListItem[],
    messageNoData: '',
    inquiryData: [] as unknown[],
    inquiryNoData: '',
    buyleadData: [] as unknown[],
    buyleadNoData: '',
    maskingInquriesListData: [] as unknown[],
    /** Also used by the call alerts screen, whose rows are the missed calls. */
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
    /** True once the service has accepted a message; the composer resets it. */
    chatSendInquiryData: false,
    chatSendLeadData: false,
    /** The open lead's conversation id, known once its first message is sent. */
    connectedSellerId: 0 as number | '',
    /** A chat has changed, so the conversation lists are stale. */
    chatUpdated: false,
    // Headers contain a buyer's contact details, so they are never persisted.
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
    /** Total rows of the inbox; 0 once there are no more pages. */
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
  ownTypesOnly: true,
});
