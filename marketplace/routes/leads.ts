/*
 * Serves the seller's lead inbox and the chats that grow out of leads. `withLead` finds the lead
 * that a request names, `openChat` finds the user's chat about it, and `replyToLead` creates that
 * chat when a seller first writes. These chats share `world.conversations` with ordinary
 * inquiries, marked by their `lead_id`. Read state lives in two places, the lead's `readBy` list
 * and the chat's unread messages, and `isUnread` combines them.
 */
import type { BusinessKeywordRecord, BuyLeadListItem } from '../../src/services/buyLead';
import type { Account } from '../data/accounts';
import { countries, picture } from '../data/urls';
import { type Lead, leadCategories } from '../data/leads';
import { noLeads } from '../data/orders';
import { accountOf, chatHeader, markRead, messageRecords, startConversation, unread } from '../model/conversations';
import { notify, passes, reply } from '../model/inbox';
import { description, onOfferFor, opensLead } from '../model/leads';
import type { World } from '../model/world';
import { done, type MarketRequest, none, ok, page, refuse, routes, withRecord } from './route';

/**
 * Rupees per dollar, used to compare a minimum given in USD with lead values in rupees: 100 USD
 * becomes 8500, so a lead worth 8000 is left out.
 */
const rupeesToDollar = 85;

/**
 * Accepts the id under three names because the routes' requests differ, with the query first. An
 * absent id becomes `NaN` and finds nothing. Unlike `inConversation`, this doesn't check who is
 * asking, so handlers must tell buyer from seller themselves.
 */
export const withLead = withRecord(({ query, body }, { leads }) => {
  const id = Number(query.lead_id ?? body?.lead_id ?? body?.leadId);
  return leads.find(({ lead_id }) => lead_id === id);
}, 'This buy trade lead is no longer available');

/** A lead names a product that isn't in the catalogue. */
const leadProduct = ({ product_name: name }: Lead) => ({ id: 0, name, source: 'CATALOG' as const });

/**
 * Uses Indian digit grouping, so 150000 reads "1,50,000". A lead without a value gets an empty
 * price, not "0".
 */
const priceOf = ({ value }: Lead) => (value ? value.toLocaleString('en-IN') : '');

/**
 * Expects at most one chat per lead and seller. `replyToLead` keeps it so by starting a chat only
 * when this finds none.
 */
const chatOf = ({ conversations }: World, lead_id: number, seller: number) =>
  conversations.find(chat => chat.lead_id === lead_id && chat.seller === seller);

/** A lead is new until the seller opens it, and again while the buyer's reply is unread. */
function isUnread(world: World, { lead_id, readBy }: Lead, { userid }: Account) {
  // No chat exists before the seller's first message, so until then `readBy` alone decides.
  const chat = chatOf(world, lead_id, userid);
  return !readBy.includes(userid) || (!!chat && unread(chat, userid) > 0);
}

/**
 * Builds the inbox row as this seller sees it: the label, view status and chat fields depend on
 * `user`. `contacted_sender_id` and `message_count` stay undefined until the seller has a chat
 * about the lead.
 */
function listItem(world: World, lead: Lead, user: Account): BuyLeadListItem {
  const { userid } = user;
  const buyer = accountOf(world, lead.buyer);
  const chat = chatOf(world, lead.lead_id, userid);
  return {
    lead_id: lead.lead_id,
    product_name: lead.product_name,
    subject: `Looking for suppliers of ${lead.product_name}`,
    country_url: picture('flags', buyer.country_code_id),
    location: [buyer.city, countries[buyer.country_code_id]].join(', '),
    generated_epoch: lead.posted,
    label: lead.labels[userid] ?? '',
    hasMobile: !!buyer.default_mobile,
    hasEmail: !!buyer.default_email,
    hasAddress: !!buyer.address,
    gst: !!buyer.gst_no,
    purpose: lead.purpose,
    want_to_buy: lead.urgency,
    quantity: lead.quantity,
    view_status: isUnread(world, lead, user) ? 'UNREAD' : 'READ',
    contacted_sender_id: chat?.rfi_id,
    name: buyer.name,
    co_name: buyer.co_name,
    type: 'LEAD',
    price: priceOf(lead),
    currency: 'INR',
    message_count: chat && unread(chat, userid),
    whatsapp_number: buyer.whatsapp_number,
    whatsapp_message: `Hello ${buyer.name}, I can supply ${lead.product_name}.`,
  };
}

/** The seller's own conversation about a lead or, for its buyer, the one named in the request. */
function openChat({ lead_id, buyer }: Lead, { user, query, body }: MarketRequest, world: World) {
  // For a seller, the lead and their own id settle which chat is meant. A buyer may have one chat
  // per interested seller, so the request must pick one.
  if (buyer !== user.userid) return chatOf(world, lead_id, user.userid);
  // Despite its name, `connected_seller_id` holds a chat's `rfi_id`, the same value that
  // `replyToLead` returns and `suggestionsFor` sends.
  const id = Number(query.connected_seller_id ?? body?.connected_seller_id);
  return world.conversations.find(chat => chat.lead_id === lead_id && chat.rfi_id === id);
}

/** Sends a message about a lead; a seller's first message starts the conversation. */
function replyToLead(lead: Lead, request: MarketRequest, world: World, message: Parameters<typeof reply>[3]) {
  const { user } = request;
  let chat = openChat(lead, request, world);
  if (!chat) {
    const { lead_id, buyer, quantity, product_name } = lead;
    // The buyer can't open a chat here, because the request doesn't say which seller it would be
    // with.
    if (buyer === user.userid) return refuse('This requirement has no such chat');
    // A seller can write straight from the popup without fetching the header, and the lead would
    // otherwise stay unread after that.
    markLeadRead(lead, user);
    const product = leadProduct(lead);
    chat = startConversation(world, { lead_id, buyer, seller: user.userid, product, quantity, origin: 'LEAD' });
    notify(world, buyer, 'INQUIRY', 'inquiry', `${product_name} inquiry`, 'See offer', { rfi_id: chat.rfi_id });
  }
  // New and existing chats meet here, so the first message is delivered in the same way as later
  // ones.
  reply(world, chat, user, message);
  return done('Message sent', {}, { connected_seller_id: chat.rfi_id });
}

/**
 * The check keeps each id in `readBy` once, so repeated calls change nothing.
 */
function markLeadRead({ readBy }: Lead, { userid }: Account) {
  if (!readBy.includes(userid)) readBy.push(userid);
}

/** A lead chat's header. Fetching it marks the lead as read. */
const header = withLead((lead, request, world) => {
  const { user } = request;
  markLeadRead(lead, user);
  const { lead_id, buyer, quantity, posted } = lead;
  // The buyer's request doesn't name a conversation.
  const anyChat = world.conversations.find(chat => chat.lead_id === lead_id);
  // A seller is always their own counterpart to the buyer. For the buyer, the first chat about the
  // lead supplies the seller, or `undefined` if nobody has written yet.
  const seller = buyer === user.userid ? anyChat?.seller : user.userid;
  const product = leadProduct(lead);
  // Built from the lead and not from a conversation, so a seller gets a header before sending the
  // first message.
  const top = chatHeader(world, { buyer, seller, quantity, started: posted, product, price: priceOf(lead) }, user);
  // The text goes out as `lead_description`, and the inquiry field from `chatHeader` is cleared so
  // that only one of the two is set.
  return ok({ ...top, inquiry_description: undefined, lead_description: description(lead) });
});

/**
 * Kept apart from the route table because `profile/buylead_balance` calls it when the request
 * names a lead.
 */
const checkLead = withLead((lead, { user }, world) => ok({ is_lead_purchased: opensLead(world, lead, user) }));

export const leadRoutes = routes({
  'GET lead_list': (request, world) => {
    const { query, user } = request;
    // Each filter lets leads through when its parameter is absent. The minimum then falls back to
    // 0, so even a lead without a stated value passes.
    const rows = onOfferFor(world, user).filter(lead => {
      const from = accountOf(world, lead.buyer);
      return (
        passes(
          {
            at: lead.posted,
            from,
            words: [lead.product_name, from.name],
            label: lead.labels[user.userid] ?? '',
            unread: isUnread(world, lead, user),
            responded: !!chatOf(world, lead.lead_id, user.userid),
          },
          query,
          user,
        ) &&
        (!query.business_keywords || lead.category_id === Number(query.business_keywords)) &&
        lead.value >= Number(query.minimum_order_value ?? 0) * (query.currency === 'USD' ? rupeesToDollar : 1)
      );
    });
    const items = page(rows, query.page_no, query.limit).map(lead => listItem(world, lead, user));
    // `data_len` is the number of matches before paging, which lets the app know how many more
    // there are.
    return rows.length ? ok(items, { data_len: rows.length }) : none('No buy trade leads found', { data_len: 0 });
  },

  'GET get_business_kws': () =>
    ok(leadCategories.map(({ id, name }): BusinessKeywordRecord => ({ kw_id: id, keyword: name }))),

  'POST restapi/buylead_popup/': withLead((lead, request, world) =>
    replyToLead(lead, request, world, { text: request.body.message }),
  ),

  'GET lead_header': header,
  'GET restapi/lead_details_for_messagev2/': header,

  'GET get_lead_message/': withLead((lead, request, world) => {
    const chat = openChat(lead, request, world);
    // A lead that the seller hasn't answered is a normal state, so it gives an empty list and no
    // refusal.
    if (!chat) return ok([]);
    // Marks only the chat's messages as read. The lead's own `readBy` is updated by the header
    // request or `mark_lead_as_read`.
    markRead(chat, request.user);
    return ok(messageRecords(chat));
  }),

  'POST post_lead_message/': withLead((lead, request, world) => {
    const text = request.body.msg?.trim();
    return text ? replyToLead(lead, request, world, { text }) : refuse('Please write a message');
  }),

  'POST attachment': withLead((lead, request, world) => {
    const file = request.body.attachment;
    return file?.id ? replyToLead(lead, request, world, { kind: 'ATTACHMENT', file }) : refuse('Please attach a file');
  }),

  'POST buylead/post_add_label/': withLead((lead, { body, user }) => {
    // Labels are stored by user id, since several sellers can hold the same lead and each keeps a
    // label of their own.
    lead.labels[user.userid] = body.label;
    return done('Label added');
  }),

  'GET restapi/mark_lead_as_read': withLead((lead, { user }) => {
    markLeadRead(lead, user);
    // The comparison yields a real boolean even when `ifpaid` is missing.
    return ok({ can_view_buylead: user.ifpaid === true });
  }),

  // Without a lead it returns the balance.
  'GET profile/buylead_balance': (request, world) => {
    // Users without a stored balance share `noLeads`, which is only read here and mustn't be
    // changed.
    const balance = world.leadBalances[request.user.userid] ?? noLeads;
    // `reduce` has no starting value, so the balance needs at least one field; an empty object
    // would throw. Fields of 2 and 3 give a total of 5.
    const total_sum = Object.values(balance).reduce((sum, left) => sum + left);
    return request.query.lead_id ? checkLead(request, world) : ok({ total_sum, ...balance });
  },
});
