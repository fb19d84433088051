/*
 * Serves the messages between buyers and sellers: sending an inquiry, listing it for either side,
 * reading, answering, labelling and marking it irrelevant. `sendInquiry` creates a conversation in
 * `world.conversations`, and later requests find it by `rfi_id` and change that same object, so
 * both sides see one record. Handlers wrapped in `inConversation` receive a conversation in which
 * the user takes part. Conversations about leads live in the same array and are told apart by
 * their `lead_id`.
 */
import type { CatalogProductRecord, CatalogUrlRecord, LabelledValue } from '../../src/services/inquiry';
import type { Account } from '../data/accounts';
import type { Conversation } from '../data/inquiries';
import { findProduct, pageOf, productsOf } from '../model/catalogue';
import {
  accountOf,
  addMessage,
  chatHeader,
  listItem,
  markRead,
  messageRecords,
  startConversation,
  takesPart,
} from '../model/conversations';
import { notify, passes, reply } from '../model/inbox';
import { catalogueId } from '../model/ownProducts';
import type { World } from '../model/world';
import { done, type Handler, none, ok, page, refuse, routes, withRecord } from './route';

/**
 * Someone else's conversation is treated just like one that doesn't exist. The id may come from
 * the query or the body, with the query first; if both lack it, `Number(undefined)` is `NaN`,
 * which equals no id.
 */
const inConversation = withRecord(({ query, body, user }, { conversations }) => {
  const id = Number(query.rfi_id ?? body?.rfi_id);
  return conversations.find(chat => chat.rfi_id === id && takesPart(chat, user));
}, 'No such inquiry');

/**
 * Keeps to the seller's side and leaves out lead chats. Marking an inquiry irrelevant thus removes
 * it from `rfi_list` and from the unread count there.
 */
const received = ({ conversations }: World, { userid }: Account) =>
  conversations.filter(({ seller, lead_id, irrelevant }) => seller === userid && !lead_id && !irrelevant);

/**
 * `sendInquiry` stores the automatic thanks under the seller's id. Without the `kind` test, each
 * new inquiry would count as answered at once.
 */
const hasWritten = ({ messages }: Conversation, userid: number) =>
  messages.some(({ from, kind }) => from === userid && kind !== 'AUTO REPLY');

const header = inConversation((found, { user }, world) => ok(chatHeader(world, found, user)));

function quickReplies(product = 'this product'): LabelledValue[] {
  return [
    { label: 'Share price', value: `We can offer you a good price for ${product}. How many do you need?` },
    { label: 'Ask for quantity', value: 'What quantity do you need, and by when?' },
    { label: 'Call me', value: 'Please call me so that we can discuss the details.' },
    { label: 'In stock', value: `${product} is in stock and can leave within two days.` },
  ];
}

const reasons = ['Wrong product', 'MOQ Mismatch', 'Location issue', 'Bulk Requirement', 'Other'];

/** Starts a conversation with a product's seller or a company, including the seller's auto-reply. */
const sendInquiry: Handler = ({ body, user }, world) => {
  // A product found by id decides the seller, and `seller_profile_id` counts only without one.
  // Either way the value is a `profile_id`, so the account is searched by that field and not by
  // `userid`.
  const product = findProduct(world, body.product_id);
  const profile = product?.seller ?? Number(body.seller_profile_id);
  const seller = world.accounts.find(({ profile_id }) => profile_id === profile);
  if (!seller) return refuse('This seller is no longer available');
  // This compares objects, not ids, so it depends on the request's `user` being the same object as
  // the entry in `world.accounts`.
  if (seller === user) return refuse('You cannot send an inquiry to yourself');

  const name = product?.name ?? `Products of ${seller.co_name}`;
  // Empty parts are dropped before joining: "500" and " kg " give "500 kg", while neither gives an
  // empty string, which also removes the quantity sentence from the message below.
  const quantity = [body.quantity, body.unit?.trim()].filter(Boolean).join(' ');
  // An inquiry to a company as a whole has no catalogue product, so it carries id 0 and a name
  // such as "Products of" plus the company.
  const chat = startConversation(world, {
    buyer: user.userid,
    seller: seller.userid,
    product: product ?? { id: 0, name, source: 'CATALOG' },
    quantity,
    origin: 'WEB_INQ',
  });
  const text = `I am interested in ${name}. ${quantity && `Quantity: ${quantity}. `}Please send your best price.`;
  addMessage(world, chat, user.userid, { text });
  const thanks = `Thank you for your interest in ${name}. We will reply within a working day.`;
  // Must follow the buyer's message, because the thanks answer it and the chat should read in that
  // order.
  addMessage(world, chat, seller.userid, { kind: 'AUTO REPLY', text: thanks });
  const { rfi_id } = chat;
  notify(world, seller.userid, 'INQUIRY', 'new_inquiry', `${name} inquiry`, 'Reply now', { rfi_id });
  return done(`${seller.co_name} has received your inquiry`, { seller_profile_id: seller.profile_id });
};

export const inquiryRoutes = routes({
  'POST restapi/send_inquiry': sendInquiry,

  'POST restapi/whatsapp_redirection_url': ({ body }, world) => {
    const product = findProduct(world, body.product_id);
    const seller = world.accounts.find(({ profile_id }) => profile_id === product?.seller);
    if (!product || !seller) return refuse('This product is no longer available');
    // The names can contain spaces, `&` or `#`, which would cut the link's `text` parameter short
    // if they weren't encoded.
    const text = encodeURIComponent(`Hello ${seller.name}, I am interested in ${product.name}.`);
    // A `wa.me` link takes the phone number in international form without the plus sign.
    return ok({ redirectUrl: `https://wa.me/${seller.whatsapp_number.replace('+', '')}?text=${text}` });
  },

  'GET rfi_list': (request, world) => {
    const { query, user } = request;
    // Each item stays paired with its conversation, because the filters need both: the date and
    // view status come from the item, the buyer, label and origin from the conversation.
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
          query,
          user,
        ),
      )
      .filter(({ conversation }) => !query.source || query.source === conversation.origin)
      .map(({ item }) => item);
    // The total follows the filters, but the unread number covers everything received. With 12
    // inquiries, 3 of them unread, and a filter that passes 5, the counts are 5 and 3. Both are
    // taken before paging.
    const counts = {
      total_count: rows.length,
      unread_message_count: all.filter(({ item }) => item.view_status === 'UNREAD').length,
    };
    // Tests the filtered rows and not the page, so asking for a page past the end is still
    // answered with `ok`.
    return rows.length ? ok(page(rows, query.page_no, query.limit), counts) : none('No inquiries found', counts);
  },

  // The user's conversations as a buyer.
  'GET restapi/message_listiing_api_new': ({ query, user }, world) => {
    // Unlike `received`, this keeps chats about leads and those that the seller has marked
    // irrelevant, so the buyer doesn't lose them.
    const rows = world.conversations.filter(({ buyer }) => buyer === user.userid);
    const items = rows.map(conversation => listItem(world, conversation, user));
    const counts = {
      total_count: rows.length,
      unread_message_count: items.filter(({ view_status }) => view_status === 'UNREAD').length,
    };
    return rows.length ? ok(page(items, query.page_no, query.limit), counts) : none('No messages found', counts);
  },

  'GET restapi/rfi_details_messagev2/': header,
  'GET restapi/rfi_details_messagev3/': header,

  'GET get_rfi_message/': inConversation((found, { user }) => {
    // Despite being a GET, this changes state: fetching the messages marks the conversation as
    // read for this user.
    markRead(found, user);
    return ok(messageRecords(found));
  }),

  // A product shared in a chat about a lead comes here too.
  'POST post_rfi_message/': (request, world) => {
    const { body, user } = request;
    // An `rfi_id` takes precedence and is converted to a number. A `lead_id` is compared as it
    // arrives, so it must have the same type as the stored one.
    const found = world.conversations.find(
      chat =>
        takesPart(chat, user) && (body.rfi_id ? chat.rfi_id === Number(body.rfi_id) : chat.lead_id === body.lead_id),
    );
    if (!found) return refuse('No such inquiry');
    // Trimming serves only to detect a blank message; the text is passed on with its spaces.
    if (!body.msg?.trim()) return refuse('Please write a message');
    reply(world, found, user, { text: body.msg });
    return done('Message sent');
  },

  'POST restapi/upload_attachments/': inConversation((found, { body, user }, world) => {
    if (!body.attachment?.id) return refuse('Please attach a file');
    reply(world, found, user, { kind: 'ATTACHMENT', file: body.attachment });
    return done('File sent');
  }),

  'GET get_quick_reply': ({ query }) => ok(quickReplies(query.product_name)),

  'GET restapi/catalog_urls_list': ({ user }) =>
    ok(
      user.url.map(({ url = '' }, index): CatalogUrlRecord => ({
        catalog_id: catalogueId(user, index),
        domain: url,
        show_domain: new URL(url).host,
      })),
    ),

  'GET restapi/catalog_products_list': ({ query, user }, world) => {
    // Filtering comes before paging. The other way round, pages would have fewer than 20 products
    // wherever unapproved ones were removed.
    const own = productsOf(world, user.profile_id).filter(({ status }) => status === 'Approved');
    const rows = page(own, query.page_no, 20).map((product): CatalogProductRecord => ({
      prod_id: product.id,
      prod_name: product.name,
      prod_img: product.image,
      prod_url: pageOf(product),
    }));
    // Here the page itself is tested, so a page past the end gives `none`, in contrast to the
    // inquiry lists above.
    return rows.length ? ok(rows) : none('No products found');
  },

  'POST inquiries/add-label-inquiry': inConversation((found, { body }) => {
    // A conversation holds a single label, so a new one replaces the old. The label filter of
    // `rfi_list` reads this field.
    found.label = body.add_label;
    return done('Label added');
  }),

  'GET restapi/reasons_marked_irrelevant': () => ok(reasons),

  'POST restapi/mark-irrelevant-inquiry': inConversation((found, { body }) => {
    // The stored reason doubles as the flag: this check and `received` only ask whether it is
    // truthy.
    if (found.irrelevant) return refuse('Already marked irrelevant');
    found.irrelevant = body.reason;
    return done('Marked irrelevant');
  }),

  'POST restapi/v2/mark_keywords_negativev2': inConversation(() => done('You will get fewer inquiries like this one')),
});
