/*
 * Lets buyers post requirements, list them, see which sellers responded, and close them.
 * Requirements live in the world's `leads`, and their `status` decides whether the buyer's list
 * still shows them. Handlers that act on one requirement go through `withOwnRequirement`, which
 * finds it by id and owner first.
 */
import type { ConnectedSellerRecord, FeedbackRequirementRecord, RequirementRecord } from '../../src/services/account';
import { picture } from '../data/urls';
import { leadCategories } from '../data/leads';
import { dateText, now } from '../data/time';
import { findSeller } from '../model/catalogue';
import { accountOf, listItem } from '../model/conversations';
import { done, none, ok, page, refuse, routes, withRecord } from './route';

/**
 * Words of up to three letters are skipped, so "for" or "and" can't match. For "Pump for wells"
 * the words tried are "pump" and "wells", and the first category whose name contains either wins.
 * The result is undefined without a match, and posting then falls back to the first lead category.
 */
const categoryOf = (product: string) => {
  const words = product.toLowerCase().split(' ');
  return leadCategories.find(({ name }) => words.some(word => word.length > 3 && name.toLowerCase().includes(word)));
};

const withOwnRequirement = withRecord(({ query, body, user }, { leads }) => {
  // The id comes under different names in the query and the body. When all are absent,
  // `Number(undefined)` is NaN, which equals no `lead_id`, so the request is refused.
  const id = Number(query.quick_inq_id ?? body?.quick_inq_id ?? body?.inquiry_id);
  // Another buyer's requirement is treated as not found.
  return leads.find(({ lead_id, buyer }) => lead_id === id && buyer === user.userid);
}, 'No such requirement');

// A buyer's requirement is what sellers see as a buy trade lead.
export const requirementRoutes = routes({
  'POST restapi/post_requirement': ({ body, user }, world) => {
    const product_name = String(body.product_name ?? '').trim();
    if (!product_name) return refuse('Please enter a product name');
    // The counter is raised before use, so the id is new. The lead then goes to the front of the
    // list, which keeps the newest first.
    const lead_id = ++world.lastId;
    world.leads.unshift({
      lead_id,
      product_name,
      category_id: (categoryOf(product_name) ?? leadCategories[0]).id,
      buyer: user.userid,
      quantity: [body.quantity, body.unit].filter(Boolean).join(' '),
      purpose: 'Own use',
      urgency: 'Getting quotations',
      value: 0,
      posted: now(),
      status: 'APPROVED',
      readBy: [],
      labels: {},
      openedBy: [],
    });
    return done('Your requirement has been posted. Sellers will contact you soon', { quick_inq_id: lead_id });
  },

  'GET user_requirements/': ({ query, user }, world) => {
    // Open requirements only: the app has no tag for a fulfilled one.
    const rows = world.leads.filter(({ buyer, status }) => buyer === user.userid && status === 'APPROVED');
    // A `value` of 0, which new requirements start with, is sent as an empty text and not as "0".
    const records = page(rows, query.page_no, 50).map((lead): RequirementRecord => ({
      quick_inq_id: lead.lead_id,
      username: user.name,
      status: lead.status,
      city: user.city,
      full_requirement: `${lead.product_name}, ${lead.quantity}`,
      requirement_decoded: {
        product_name: lead.product_name,
        quantity_required: lead.quantity,
        max_order_value: lead.value ? String(lead.value) : '',
      },
    }));
    // The extras override the 202 that `none` sets. A page past the end gets this answer too.
    return records.length ? ok(records) : none('You have not posted a requirement yet', { status_code: 204 });
  },

  'GET connected_sellers/': withOwnRequirement((lead, { query, user }, world) => {
    const chats = world.conversations.filter(({ lead_id }) => lead_id === lead.lead_id);
    const sellers = page(chats, query.offset, query.limit, 50).map((chat): ConnectedSellerRecord => {
      // `listItem` supplies the message count and the time of the chat. That time is in seconds,
      // while `Date` takes milliseconds: 1700000000 becomes 2023-11-14T22:13:20.000Z.
      const item = listItem(world, chat, user);
      const seller = accountOf(world, chat.seller);
      return {
        id: seller.userid,
        username: seller.name,
        co_name: seller.co_name,
        co_logo_img: picture('people', seller.name),
        rating: findSeller(world, seller.profile_id)?.feedback,
        city: seller.city,
        total_messages: item.message_count,
        last_message_time: new Date(item.generated_epoch! * 1000).toISOString(),
        rfi_id: chat.rfi_id,
        mobileNumber: seller.default_mobile,
        full_requirement: lead.product_name,
        quantity: lead.quantity,
        source: 'CATALOG',
      };
    });
    return sellers.length ? ok(sellers) : none('Data not found', { status_code: 204 });
  }),

  'POST restapi/mark_fulfill_or_delete': withOwnRequirement((lead, { body }) => {
    // The lead stays in the world and only changes status, which is enough to drop it from the
    // buyer's list of approved ones.
    lead.status = body.delete ? 'DELETED' : 'FULFILLED';
    return done(body.delete ? 'Requirement deleted' : 'Requirement marked as fulfilled');
  }),

  'GET restapi/quick_inq_for_feedback': withOwnRequirement(({ product_name, posted }) =>
    ok<FeedbackRequirementRecord>({
      image_path: picture('products', product_name),
      keyword: product_name,
      posted_date: dateText(posted),
    }),
  ),

  'POST restapi/feedback_response_by_buyer': withOwnRequirement((lead, { body }) => {
    // Without `fulfilled` the status is left alone, so the requirement stays open.
    if (body.fulfilled) lead.status = 'FULFILLED';
    return done('Thank you for your feedback');
  }),

  'GET restapi/incomplete_pbr_list': () => ok([]),
});
