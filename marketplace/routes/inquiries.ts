import type { CatalogUrlRecord, LabelledValue } from '../../src/services/inquiry';
import {
  accountOf,
  chatHeader,
  type Conversation,
  listItem,
  markRead,
  messageRecords,
  start,
  takesPart,
  write,
} from '../conversations';
import type { Account } from '../data/accounts';
import { notify, passes } from '../inbox';
import { done, type Handler, type MarketRequest, none, ok, page, refuse, routes } from '../route';
import type { World } from '../world';

/** Answers with a conversation of the user's own, found by the id in the query or the body. */
const inConversation =
  (handler: (conversation: Conversation, request: MarketRequest, world: World) => object): Handler =>
  (request, world) => {
    const id = Number(request.query.rfi_id ?? request.body?.rfi_id);
    const found = world.conversations.find(({ rfi_id }) => rfi_id === id);
    return found && takesPart(found, request.user) ? handler(found, request, world) : refuse('No such inquiry');
  };

const received = ({ conversations }: World, { userid }: Account) =>
  conversations.filter(({ seller, lead_id, irrelevant }) => seller === userid && !lead_id && !irrelevant);

const hasWritten = ({ messages }: Conversation, userid: number) =>
  messages.some(({ from, kind }) => from === userid && kind !== 'AUTO REPLY');

export function quickReplies(product = 'this product'): LabelledValue[] {
  return [
    { label: 'Share price', value: `We can offer you a good price for ${product}. How many do you need?` },
    { label: 'Ask for quantity', value: 'What quantity do you need, and by when?' },
    { label: 'Call me', value: 'Please call me so that we can discuss the details.' },
    { label: 'In stock', value: `${product} is in stock and can leave within two days.` },
  ];
}

const reasons = ['Wrong product', 'MOQ Mismatch', 'Location issue', 'Bulk Requirement', 'Other'];

export const inquiryRoutes = routes({
  'GET rfi_list': (request, world) => {
    const { query, user } = request;
    const all = received(world, user).map(conversation => ({
      conversation,
      item: listItem(world, conversation, user),
    }));
    const rows = all
      .filter(({ conversation, item }) =>
        passes(
          {
            at: item.generated_epoch!,
            from: accountOf(world, conversation.buyer),
            words: [item.product_name, item.name, item.co_name],
            label: conversation.label,
            unread: item.view_status === 'UNREAD',
            responded: hasWritten(conversation, user.userid),
          },
          request,
        ),
      )
      .filter(({ conversation }) => !query.source || query.source === conversation.origin)
      .map(({ item }) => item);
    const counts = {
      total_count: rows.length,
      unread_message_count: all.filter(({ item }) => item.view_status === 'UNREAD').length,
    };
    return rows.length ? ok(page(rows, query.page_no, query.limit), counts) : none('No inquiries found', counts);
  },

  // What sellers have written to the user as a buyer.
  'GET restapi/message_listiing_api_new': ({ query, user }, world) => {
    const rows = world.conversations.filter(({ buyer }) => buyer === user.userid);
    const items = rows.map(conversation => listItem(world, conversation, user));
    const counts = {
      total_count: rows.length,
      unread_message_count: items.filter(({ view_status }) => view_status === 'UNREAD').length,
    };
    return rows.length ? ok(page(items, query.page_no, query.limit), counts) : none('No messages found', counts);
  },

  'GET restapi/rfi_details_messagev2': inConversation((found, _, world) => ok(chatHeader(world, found))),
  'GET restapi/rfi_details_messagev3': inConversation((found, _, world) => ok(chatHeader(world, found))),

  'GET get_rfi_message': inConversation((found, { user }) => {
    markRead(found, user);
    return ok(messageRecords(found));
  }),

  // A product shared in a chat about a lead comes here too.
  'POST post_rfi_message': (request, world) => {
    const { body, user } = request;
    const found = world.conversations.find(
      chat =>
        takesPart(chat, user) && (body.rfi_id ? chat.rfi_id === Number(body.rfi_id) : chat.lead_id === body.lead_id),
    );
    if (!found) return refuse('No such inquiry');
    if (!body.msg?.trim()) return refuse('Please write a message');
    write(world, found, user.userid, { text: body.msg });
    return done('Message sent');
  },

  'POST restapi/upload_attachments': inConversation((found, { body, user }, world) => {
    if (!body.attachment?.id) return refuse('Please attach a file');
    write(world, found, user.userid, { kind: 'ATTACHMENT', file: body.attachment });
    return done('File sent');
  }),

  'GET get_quick_reply': ({ query }) => ok(quickReplies(query.product_name)),

  'GET restapi/catalog_urls_list': ({ user }) =>
    ok(
      user.url.map(({ url = '' }, index): CatalogUrlRecord => ({
        catalog_id: user.profile_id * 10 + index,
        domain: url,
        show_domain: new URL(url).host,
      })),
    ),

  'POST inquiries/add-label-inquiry': inConversation((found, { body }) => {
    found.label = body.add_label;
    return done('Label added');
  }),

  'GET restapi/reasons_marked_irrelevant': () => ok(reasons),

  'POST restapi/mark-irrelevant-inquiry': inConversation((found, { body }) => {
    if (found.irrelevant) return refuse('Already marked irrelevant');
    found.irrelevant = body.reason;
    return done('Marked irrelevant');
  }),

  'POST restapi/v2/mark_keywords_negativev2': inConversation(() => done('You will get fewer inquiries like this one')),
});

/** Opens a conversation with a seller, who answers by itself until somebody reads it. */
export function inquire(
  world: World,
  buyer: Account,
  seller: Account,
  { product, quantity, text }: { product: Conversation['product']; quantity: string; text: string },
) {
  const about = { buyer: buyer.userid, seller: seller.userid, product, quantity, origin: 'WEB_INQ' };
  const conversation = start(world, about);
  write(world, conversation, buyer.userid, { text });
  const thanks = `Thank you for your interest in ${product.name}. We will reply within a working day.`;
  write(world, conversation, seller.userid, { kind: 'AUTO REPLY', text: thanks });
  notify(world, seller.userid, 'INQUIRY', 'new_inquiry', `${product.name} inquiry`, 'Reply now', {
    rfi_id: conversation.rfi_id,
  });
}
