import type {
  BusinessKeywordRecord,
  BuyLeadCard,
  BuyLeadDetailRecord,
  BuyLeadListItem,
  SuggestedLeadCategories,
} from '../../src/services/buyLead';
import type { LeadCategoryTile } from '../../src/services/home';
import { accountOf, chatHeader, markRead, messageRecords, start, write } from '../conversations';
import type { Account } from '../data/accounts';
import { countries, picture } from '../data/addresses';
import { type Lead, leadCategories, leadGroups } from '../data/leads';
import { dateText, now } from '../data/time';
import { notify, passes } from '../inbox';
import { done, type Handler, type MarketRequest, none, ok, page, refuse, routes } from '../route';
import type { World } from '../world';

const onOffer = ({ leads }: World, { userid }: Account) =>
  leads.filter(({ buyer, status }) => buyer !== userid && status === 'APPROVED');

const description = ({ product_name, quantity, purpose, urgency }: Lead) =>
  `We are looking for suppliers of ${product_name}. Quantity: ${quantity}. For: ${purpose.toLowerCase()}. ` +
  `Needed: ${urgency.toLowerCase()}. Please send your best price with delivery time and payment terms.`;

function card(world: World, lead: Lead): BuyLeadCard {
  const { city, country_code_id } = accountOf(world, lead.buyer);
  return {
    lead_id: lead.lead_id,
    title: `${lead.product_name} wanted`,
    country: countries[country_code_id],
    country_flag: picture('flags', country_code_id),
    city,
    date: dateText(lead.posted),
    description: description(lead),
  };
}

const chatOf = ({ conversations }: World, lead_id: number, seller: number) =>
  conversations.find(chat => chat.lead_id === lead_id && chat.seller === seller);

function listItem(world: World, lead: Lead, { userid }: Account): BuyLeadListItem {
  const buyer = accountOf(world, lead.buyer);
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
    view_status: lead.readBy.includes(userid) ? 'READ' : 'UNREAD',
    contacted_sender_id: chatOf(world, lead.lead_id, userid) && userid,
    whatsapp_number: buyer.whatsapp_number,
    whatsapp_message: `Hello ${buyer.name}, I can supply ${lead.product_name}.`,
  };
}

/** Answers about one lead, found by the id in the query or the body. */
const withLead =
  (handler: (lead: Lead, request: MarketRequest, world: World) => object): Handler =>
  (request, world) => {
    const id = Number(request.query.lead_id ?? request.body?.lead_id ?? request.body?.leadId);
    const lead = world.leads.find(({ lead_id }) => lead_id === id);
    return lead ? handler(lead, request, world) : refuse('This buy trade lead is no longer available');
  };

/** The seller's own conversation about a lead, or the one that its buyer names. */
const openChat = ({ lead_id, buyer }: Lead, { user, query, body }: MarketRequest, world: World) =>
  chatOf(
    world,
    lead_id,
    buyer === user.userid ? Number(query.connected_seller_id ?? body?.connected_seller_id) : user.userid,
  );

/** Writes about a lead; a seller's first message opens the conversation. */
function answerLead(lead: Lead, request: MarketRequest, world: World, message: Parameters<typeof write>[3]) {
  const { userid } = request.user;
  let chat = openChat(lead, request, world);
  if (!chat) {
    const { lead_id, buyer, quantity, product_name: name } = lead;
    if (buyer === userid) return refuse('Nobody has answered this requirement yet');
    const product = { id: 0, name, source: 'CATALOG' };
    chat = start(world, { lead_id, buyer, seller: userid, product, quantity, origin: 'LEAD' });
    notify(world, buyer, 'INQUIRY', 'inquiry', `${name} inquiry`, 'See offer', { rfi_id: chat.rfi_id });
  }
  write(world, chat, userid, message);
  return done('Message sent', {}, { connected_seller_id: chat.seller });
}

/** The top of a lead's chat; opening it marks the lead as read. */
const header = withLead((lead, { user }, world) => {
  if (!lead.readBy.includes(user.userid)) lead.readBy.push(user.userid);
  const { buyer, quantity, posted } = lead;
  const about = { buyer, quantity, started: posted, seller: lead.buyer === user.userid ? undefined : user.userid };
  const product = { id: 0, name: lead.product_name, source: 'CATALOG' };
  const top = chatHeader(world, { ...about, product, price: lead.value.toLocaleString('en-IN'), messages: [] });
  return ok({ ...top, lead_description: description(lead) });
});

export const leadRoutes = routes({
  'GET lead_list': (request, world) => {
    const { query, user } = request;
    const rows = onOffer(world, user).filter(lead => {
      const from = accountOf(world, lead.buyer);
      return (
        passes(
          {
            at: lead.posted,
            from,
            words: [lead.product_name, from.name],
            label: lead.labels[user.userid] ?? '',
            unread: !lead.readBy.includes(user.userid),
            responded: !!chatOf(world, lead.lead_id, user.userid),
          },
          request,
        ) &&
        (!query.business_keywords || lead.category_id === Number(query.business_keywords)) &&
        (!query.minimum_order_value ||
          (lead.value >= Number(query.minimum_order_value) &&
            (query.currency === 'USD') === (from.country_code_id !== 'IN')))
      );
    });
    const items = page(rows, query.page_no, query.limit).map(lead => listItem(world, lead, user));
    return rows.length ? ok(items, { data_len: rows.length }) : none('No buy trade leads found', { data_len: 0 });
  },

  'GET get_business_kws': () =>
    ok(leadCategories.map(({ id, name }): BusinessKeywordRecord => ({ kw_id: id, keyword: name }))),

  'GET restapi/latest_buylead': ({ user }, world) =>
    ok(
      onOffer(world, user)
        .slice(0, 10)
        .map(lead => card(world, lead)),
    ),

  'GET restapi/buylead_categories': ({ query, user }, world) => {
    const count = (id: number) => onOffer(world, user).filter(({ category_id }) => category_id === id).length;
    const groups = page(leadGroups, query.page, query.limit).map(({ name, categories }) => {
      const sub_cat_data = categories.map(category => ({
        sub_cat_id: category.id,
        sub_cat: category.name,
        sub_cat_count: count(category.id),
        sub_cat_img: picture('products', category.name),
      }));
      return [name, { sub_cat_data }];
    });
    return groups.length ? ok<SuggestedLeadCategories>(Object.fromEntries(groups)) : none('No more categories');
  },

  'GET restapi/buylead_search': ({ query, user }, world) => {
    const words = (query.keyword ?? '').toLowerCase().split(' ');
    const found = onOffer(world, user).filter(lead => {
      const { country_code_id } = accountOf(world, lead.buyer);
      const group = leadCategories.find(({ id }) => id === lead.category_id)!.name;
      const text = `${lead.product_name} ${group}`.toLowerCase();
      return (
        words.some(word => text.includes(word)) &&
        (!query.country || query.country === country_code_id) &&
        (!query.duration || lead.posted >= now() - Number(query.duration) * 86400)
      );
    });
    const city_data: Record<string, number> = {};
    for (const { buyer } of found) {
      const { city } = accountOf(world, buyer);
      city_data[city] = (city_data[city] ?? 0) + 1;
    }
    const rows = found.filter(({ buyer }) => !query.city || accountOf(world, buyer).city === query.city);
    const listing_data = page(rows, query.page, 10).map(lead => card(world, lead));
    return listing_data.length ? ok({ listing_data, city_data }) : none('No buy trade leads found');
  },

  'GET restapi/category_buylead_listing': ({ query, user }, world) => {
    const rows = onOffer(world, user).filter(({ category_id }) => category_id === Number(query.category_id));
    const cards = page(rows, query.page, query.limit).map(lead => card(world, lead));
    return cards.length ? ok(cards) : none('No buy trade leads found');
  },

  'GET restapi/buylead_details': withLead((lead, _, world) => {
    const { name, co_name, address, city, default_mobile } = accountOf(world, lead.buyer);
    return ok<BuyLeadDetailRecord>({
      ...card(world, lead),
      username: name,
      co_name,
      address: [address, city].filter(Boolean).join(', '),
      mobile: default_mobile,
      category_id: lead.category_id,
    });
  }),

  'GET restapi/check_app': withLead(() => ok({ app_exists: true })),

  'POST restapi/buylead_popup': withLead((lead, request, world) =>
    answerLead(lead, request, world, { text: request.body.message }),
  ),

  'GET lead_header': header,
  'GET restapi/lead_details_for_messagev2': header,

  'GET get_lead_message': withLead((lead, request, world) => {
    const chat = openChat(lead, request, world);
    if (!chat) return ok([]);
    markRead(chat, request.user);
    return ok(messageRecords(chat));
  }),

  'POST post_lead_message': withLead((lead, request, world) => {
    const text = request.body.msg?.trim();
    return text ? answerLead(lead, request, world, { text }) : refuse('Please write a message');
  }),

  'POST attachment': withLead((lead, request, world) => {
    const file = request.body.attachment;
    return file?.id ? answerLead(lead, request, world, { kind: 'ATTACHMENT', file }) : refuse('Please attach a file');
  }),

  'POST buylead/post_add_label': withLead((lead, { body, user }) => {
    lead.labels[user.userid] = body.label;
    return done('Label added');
  }),

  'GET restapi/mark_lead_as_read': withLead((lead, { user }) => {
    if (!lead.readBy.includes(user.userid)) lead.readBy.push(user.userid);
    return ok({ can_view_buylead: user.ifpaid === true });
  }),

  'GET profile/product_buyleads': ({ query }) =>
    ok(
      leadCategories
        .slice(0, Number(query.limit) || 30)
        .map(({ name }): LeadCategoryTile => ({ category_name: name, category_image: picture('products', name) })),
    ),

  // Paying members may open any lead. Asked without one, it tells the balance.
  'GET profile/buylead_balance': ({ query, user }) =>
    query.lead_id
      ? ok({ is_lead_purchased: user.ifpaid === true })
      : ok({ total_sum: 47, daily_bonus: 2, weekly_balance: 10, monthly: 30, additional_buyleads: 5 }),
});
