import type { Action } from 'redux';

import { AnalyticsEvents } from '@/constants/events';
import type { LocalFile } from '@/platform/filePart';
import type { ChatHeaderRecord, ChatMessageRecord, ChatPartyRecord, Id } from '@/services/inquiry';
import * as inquiry from '@/state/inquiry/slice';
import { analyticsTracker } from '@/utils/analytics';
import { sameId } from '@/utils/records';
import type { ChatLook } from './conversation/Bubble';
import type { RowTypeOf } from './conversation/messageRows';

export interface ChatIds {
  /** The inquiry id or the lead id. */
  id: Id;
  /** Leads only: the seller's conversation, once there is one. */
  conversationId?: Id | null;
}

export type ChatKey = ChatIds & { userid?: Id };

/** What sets the four chats apart in how they load, send and list messages. */
export interface ChatKind {
  isLead: boolean;
  look: ChatLook;
  header: 'newInquiryHeader' | 'newBuyleadHeader' | 'chatHeaderInquiry' | 'chatHeaderLead';
  messages: 'chatInquiryData' | 'chatLeadData';
  sentFlag: 'chatSendInquiryData' | 'chatSendLeadData';
  clearSentFlag: () => Action;
  clears: (() => Action)[];
  requestHeader: (key: ChatKey) => Action;
  /** Undefined while there is no conversation to fetch. */
  requestMessages: (key: ChatKey) => Action | undefined;
  requestSend: (key: ChatKey, msg: string) => Action;
  /** Called on every load, so also after a token refresh or a retry. */
  logLoad?: (key: ChatKey) => void;
  logFocus?: (key: ChatKey) => void;
  otherParty: (header: ChatHeaderRecord, userid?: Id) => ChatPartyRecord | undefined;
  isUsable: (header: ChatHeaderRecord, party?: ChatPartyRecord) => boolean;
  rowTypeOf: RowTypeOf;
}

/** The newer chats also send files and labels. */
export interface NewerChatKind extends ChatKind {
  requestUpload: (key: ChatKey, attachment: LocalFile) => Action;
  requestLabel: (id: Id, label: string) => Action;
}

export const hasConversation = (id: ChatIds['conversationId']): id is Id => Number(id) > 0;

const counterpart: ChatKind['otherParty'] = ({ buyer_data, seller_data }, userid) =>
  sameId(buyer_data?.user_id, userid) ? seller_data : buyer_data;

const hasProduct: ChatKind['isUsable'] = header => !!header.product_data;
const hasParty: ChatKind['isUsable'] = (_, party) => !!party?.user_id;

function usualRowType({ response_type, message, attachment_file }: ChatMessageRecord) {
  if (response_type === 'MESSAGE' && message) return 'text';
  if (response_type === 'ATTACHMENT' && attachment_file) return 'attachment';
  return response_type === 'CALL' ? 'call' : undefined;
}

const logInquiryChat = ({ id, userid = '' }: ChatKey) =>
  analyticsTracker(AnalyticsEvents.OnChatInquiryScreen, { rfId: String(id), userid: String(userid) });

const aboutInquiry = {
  isLead: false,
  messages: 'chatInquiryData',
  sentFlag: 'chatSendInquiryData',
  clearSentFlag: inquiry.clearInquirySendChat,
  requestMessages: ({ id }) => inquiry.requestGetInquiryChat({ rfi_id: id }),
  requestSend: ({ id }, msg) => inquiry.requestSendInquiryChat({ msg, rfi_id: id }),
  otherParty: counterpart,
} satisfies Partial<ChatKind>;

const aboutLead = {
  isLead: true,
  messages: 'chatLeadData',
  sentFlag: 'chatSendLeadData',
  clearSentFlag: inquiry.clearLeadSendChat,
  requestMessages: ({ id, conversationId }) =>
    hasConversation(conversationId)
      ? inquiry.requestGetLeadChat({ connected_seller_id: conversationId, lead_id: id })
      : undefined,
} satisfies Partial<ChatKind>;

export const inquiryChat: NewerChatKind = {
  ...aboutInquiry,
  look: 'newer',
  header: 'newInquiryHeader',
  clears: [
    inquiry.clearQuickreply,
    inquiry.clearGetInquiryChat,
    inquiry.clearInquiryHeaderNew,
    inquiry.clearAttachement,
  ],
  requestHeader: ({ id }) => inquiry.requestInquiryHeaderNew({ rfi_id: id }),
  requestUpload: ({ id }, attachment) => inquiry.requestAttachement({ rfi_id: id, attachment }),
  requestLabel: (id, label) => inquiry.requestPostAddLabelInquiry({ rfi_id: id, add_label: label }),
  logLoad: logInquiryChat,
  isUsable: hasProduct,
  rowTypeOf: record =>
    record.response_type === 'MESSAGE' || (record.response_type === 'AUTO REPLY' && record.message)
      ? 'text'
      : usualRowType(record),
};

export const leadChat: NewerChatKind = {
  ...aboutLead,
  look: 'newer',
  header: 'newBuyleadHeader',
  clears: [inquiry.clearQuickreply, inquiry.clearGetLeadChat, inquiry.clearBuyleadHeaderNew, inquiry.clearAttachement],
  requestHeader: ({ id }) => inquiry.requestBuyleadHeaderNew(id),
  requestSend: ({ id, conversationId }, msg) =>
    inquiry.requestSendLeadChat({ connected_seller_id: conversationId, lead_id: id, msg }),
  requestUpload: ({ id }, attachment) => inquiry.requestNewBuyleadAttachement({ leadId: id, attachment }),
  requestLabel: (id, label) => inquiry.requestPostAddLabelBuylead({ lead_id: id, label }),
  otherParty: header => header.buyer_data,
  isUsable: hasProduct,
  rowTypeOf: usualRowType,
};

/** A seller's quote on the user's own requirement, which may have several. */
export const ownLeadChat: NewerChatKind = {
  ...leadChat,
  requestUpload: ({ id, conversationId }, attachment) =>
    inquiry.requestNewBuyleadAttachement({
      leadId: id,
      ...(hasConversation(conversationId) && { connected_seller_id: conversationId }),
      attachment,
    }),
};

export const olderInquiryChat: ChatKind = {
  ...aboutInquiry,
  look: 'olderInquiry',
  header: 'chatHeaderInquiry',
  clears: [inquiry.clearGetInquiryChat, inquiry.clearInquiryHeader],
  requestHeader: ({ id }) => inquiry.requestInquiryHeader({ rfi_id: id }),
  logFocus: logInquiryChat,
  isUsable: hasParty,
  rowTypeOf: (record, isOwn) => (isOwn && record.response_type === 'ATTACHMENT' ? undefined : usualRowType(record)),
};

export const olderLeadChat: ChatKind = {
  ...aboutLead,
  look: 'olderLead',
  header: 'chatHeaderLead',
  clears: [inquiry.clearGetLeadChat, inquiry.clearLeadHeader],
  // This endpoint takes the user's id under the conversation id's name.
  requestHeader: ({ id, userid }) => inquiry.requestLeadHeader({ lead_id: id, connected_seller_id: userid }),
  requestSend: ({ id, conversationId }, msg) =>
    inquiry.requestSendLeadChat({
      connected_seller_id: hasConversation(conversationId) ? conversationId : '',
      lead_id: Number(id),
      msg,
    }),
  logFocus: ({ id, userid = '' }) =>
    analyticsTracker(AnalyticsEvents.OnChatLeadScreen, { lead_id: String(id), userid: String(userid) }),
  otherParty: counterpart,
  isUsable: hasParty,
  rowTypeOf: () => 'text',
};
