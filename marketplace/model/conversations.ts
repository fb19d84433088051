/*
 * Keeps the chats between buyers and sellers in the world's state and turns them into the records
 * that the app's inquiry screens read. A chat refers to its two parties by user id, and their
 * names and numbers are looked up in the accounts whenever a record is built. A chat holds its
 * messages newest first, and adding one also moves the chat to the front of the world's list. The
 * functions that build records change nothing, so reading a chat doesn't mark it as read; that
 * takes a separate call.
 */
import type { ChatHeaderRecord, ChatMessageRecord, ChatPartyRecord, MessageListItem } from '../../src/services/inquiry';
import type { Account } from '../data/accounts';
import type { SentFile } from '../data/attachments';
import type { Conversation, Message } from '../data/inquiries';
import { dateText, now, timeText } from '../data/time';
import type { World } from './world';

/**
 * The id must belong to an account. For an unknown one the result is undefined despite its type,
 * and callers that read its fields at once would throw.
 */
export const accountOf = ({ accounts }: World, userid: number) => accounts.find(user => user.userid === userid)!;

export const takesPart = ({ buyer, seller }: Conversation, { userid }: Account) => [buyer, seller].includes(userid);

export function addMessage(
  world: World,
  conversation: Conversation,
  from: number,
  { text = '', file, kind = 'MESSAGE' }: { text?: string; file?: SentFile; kind?: Message['kind'] },
) {
  // Ids come from the counter that conversations also use, so a message never shares its id with
  // one of them. The read flag is about the recipient: it starts as false even though the sender
  // knows the text.
  const message = { id: ++world.lastId, from, kind, text, file, sent: now(), read: false };
  // Newest first is what lets latestMessage take the first match as the latest.
  conversation.messages.unshift(message);
  // Conversations are listed by their last message.
  world.conversations = [conversation, ...world.conversations.filter(other => other !== conversation)];
}

/**
 * Creates a chat without messages, so callers follow up with addMessage. They get the stored
 * object itself, not a copy, which addMessage needs because it finds the chat in the list by
 * identity.
 */
export function startConversation(
  world: World,
  about: Omit<Conversation, 'rfi_id' | 'label' | 'started' | 'messages'>,
) {
  const conversation = { ...about, rfi_id: ++world.lastId, label: '', started: now(), messages: [] };
  world.conversations.unshift(conversation);
  return conversation;
}

/** The latest message, apart from the seller's automatic reply. */
export const latestMessage = ({ messages }: Conversation) => messages.find(({ kind }) => kind !== 'AUTO REPLY');

/** How many messages are new to a user. An automatic reply isn't news. */
export const unread = ({ messages }: Conversation, userid: number) =>
  messages.filter(({ from, kind, read }) => from !== userid && kind !== 'AUTO REPLY' && !read).length;

/**
 * A user's own messages are skipped, since their flag says whether the other party has read them.
 * Automatic replies are marked too, although unread doesn't count them.
 */
export function markRead({ messages }: Conversation, { userid }: Account) {
  for (const message of messages) if (message.from !== userid) message.read = true;
}

/**
 * Keeps the order of newest first. The receiver is whichever party didn't send: with buyer 5 and
 * seller 8, a message from 8 has receiver 5. Times are stored in seconds, hence the factor of 1000
 * for Date.
 */
export const messageRecords = ({ messages, buyer, seller }: Conversation): ChatMessageRecord[] =>
  messages.map(({ id, from, kind, text, file, sent, read }) => ({
    response_id: id,
    response_type: kind,
    message: text,
    attachment_id: file?.id,
    attachment_file: file?.name,
    timestamp: new Date(sent * 1000).toISOString(),
    sender_uid: from,
    receiver_uid: from === buyer ? seller : buyer,
    view_status: read ? 'READ' : 'UNREAD',
  }));

/**
 * The set avoids naming a city twice when its state has the same name: Delhi in Delhi gives
 * "Delhi", Pune in Maharashtra "Pune, Maharashtra". Empty parts leave no stray comma.
 */
const place = ({ city, state }: Account) => [...new Set([city, state])].filter(Boolean).join(', ');

const greeting = (name: string, product: string) => `Hello ${name}, I am writing about ${product}.`;

/** An inbox row, describing the other party. */
export function listItem(world: World, conversation: Conversation, { userid }: Account): MessageListItem {
  const { rfi_id, lead_id, buyer, seller, product, quantity, price, label, started } = conversation;
  // Anyone but the buyer is taken for the seller, so the user must be one of the two parties.
  const other = accountOf(world, userid === buyer ? seller : buyer);
  const count = unread(conversation, userid);
  // Undefined for a chat that is empty or holds only an automatic reply. The row then has no
  // message text and is dated by the start of the chat.
  const latest = latestMessage(conversation);
  return {
    type: lead_id ? 'LEAD' : 'INQUIRY',
    rfi_id,
    lead_id,
    contacted_sender_id: lead_id && rfi_id,
    subject: `${product.name} inquiry`,
    name: other.name,
    co_name: other.co_name,
    product_name: product.name,
    message: latest?.text || latest?.file?.name,
    message_count: count,
    generated_epoch: latest?.sent ?? started,
    label,
    location: place(other),
    mobile_number: other.default_mobile,
    whatsapp_number: other.whatsapp_number,
    whatsapp_message: greeting(other.name, product.name),
    price,
    currency: other.country_code_id === 'IN' ? 'INR' : 'USD',
    quantity,
    view_status: count ? 'UNREAD' : 'READ',
  };
}

const party = (account: Account): ChatPartyRecord => ({
  user_id: account.userid,
  username: account.name,
  email: account.default_email,
  mobile: account.default_mobile,
  // Paying members also list an office line.
  all_mobile: [account.default_mobile, ...(account.ifpaid ? [`+91200000${account.userid}`] : [])],
  whatsapp_number: account.whatsapp_number,
  location: place(account),
  company_name: account.co_name,
});

/** A chat, or a lead without a reply yet. */
type ChatSubject = Pick<Conversation, 'buyer' | 'product' | 'quantity' | 'price' | 'started'> & {
  seller?: number;
};

/**
 * Works for either party of a chat and for a lead that has no seller yet, in which case
 * seller_data is undefined.
 */
export function chatHeader(world: World, conversation: ChatSubject, { userid }: Account): ChatHeaderRecord {
  const { buyer, seller, product, quantity, price, started } = conversation;
  const sender = accountOf(world, buyer);
  // The WhatsApp greeting is addressed to this account: the seller if the buyer is looking,
  // otherwise the buyer. The seller is only looked up if there is one, as accountOf needs an
  // existing id.
  const other = seller && userid === buyer ? accountOf(world, seller) : sender;
  const text = `I am interested in ${product.name}.<br>Please send your best price for delivery to ${sender.city}.`;
  return {
    buyer_data: party(sender),
    seller_data: seller ? party(accountOf(world, seller)) : undefined,
    product_data: {
      product_id: product.id,
      product_name: product.name,
      prod_source: product.source,
      price_range: price,
      quantity,
      message: text,
      whatsapp_message: greeting(other.name, product.name),
      location: sender.city,
    },
    message_data: [
      { label: 'Product', value: product.name },
      { label: 'Quantity', value: quantity },
      { label: 'Approximate order value', value: price ?? '' },
      { label: 'Delivery to', value: place(sender) },
    ],
    details_of_the_sender: [
      { label: 'Name', value: sender.name },
      { label: 'Company', value: sender.co_name },
      { label: 'Mobile', value: sender.default_mobile },
      { label: 'E-mail', value: sender.default_email },
    ],
    inquiry_description: text,
    message_date: dateText(started),
    message_time: timeText(started),
  };
}
