import { afterEach, expect, test } from '@jest/globals';
import { waitFor } from '@testing-library/react-native';
import type { Action } from 'redux';

import { checkPaging, type PagedCase } from '../../../test/paging';
import { busy, holdReply, ok, received, replies, type Reply } from '../../../test/server';
import { resetStore, runRequest } from '../../../test/store';
import * as appointments from '../appointment/slice';
import * as requirements from '../requirement/slice';
import { appStore } from '../store';
import * as inquiry from './slice';

afterEach(resetStore);

const none = { status_code: 204, msg: 'No rows', title: 'No rows at all' };
const page = { page_no: 1, limit: 10 };
const inbox = { ...page, type: 'Received Inquiries' };
const header = ok({ product_data: { product_name: 'pipe' } });
const location = { business_states: [1], include_cities: [], exclude_cities: [] };
const booking = {
  profile_id: 1,
  start_time_slot: 10,
  end_time_slot: 12,
  call_purpose: 'Plans',
  call_medium: 'Call' as const,
  meeting_date: '2026-01-31',
};
const failure = 'Something went wrong!';
const genericError = { apiReducer: { error: 'Something went wrong!' } };

/** Each case: the action, the stubbed responses, the expected state and any follow-up requests. */
test.each<[string, Action, Record<string, Reply>, object, string[]?]>([
  [
    'conversations with their counts',
    inquiry.requestMessage(inbox),
    { rfi_list: ok([{ rfi_id: 1 }], { total_count: 30, unread_message_count: 4 }) },
    { inquiryReducer: { messgaeData: [{ rfi_id: 1 }], totalRecord: 30, unreadCount: 4 } },
  ],
  [
    'no conversations',
    inquiry.requestMessage(inbox),
    { rfi_list: none },
    { inquiryReducer: { messageNoData: 'No rows' } },
  ],
  [
    'a chat, oldest message first',
    inquiry.requestGetInquiryChat({ rfi_id: 7 }),
    { 'get_rfi_message/': ok([{ response_id: 2 }, { response_id: 1 }]) },
    { inquiryReducer: { chatInquiryData: [{ response_id: 1 }, { response_id: 2 }] } },
  ],
  [
    'a lead chat that is closed',
    inquiry.requestGetLeadChat({ lead_id: 7 }),
    { 'get_lead_message/': { status_code: 404, message: 'This lead is closed' } },
    { inquiryReducer: { chatLeadData: [] }, apiReducer: { error: 'This lead is closed' } },
  ],
  [
    'requirements that failed',
    inquiry.requestMyRequirment({ ...page, type: 'My Requirements' }),
    { 'restapi/message_listiing_api_new': busy },
    { inquiryReducer: { myRequirmentNoData: 'Service busy' }, apiReducer: { error: 'Service busy' } },
  ],
  [
    'a message that arrived',
    inquiry.requestSendInquiryChat({ rfi_id: 7, msg: 'hi' }),
    {},
    { inquiryReducer: { chatSendInquiryData: true } },
  ],
  [
    'a message to a lead that opened its conversation',
    inquiry.requestSendLeadChat({ lead_id: 7, msg: 'hi' }),
    { 'post_lead_message/': ok([], { connected_seller_id: 57 }) },
    { inquiryReducer: { chatSendLeadData: true, connectedSellerId: 57 } },
  ],
  [
    'a dropped message',
    inquiry.requestSendLeadChat({ lead_id: 7, msg: 'hi' }),
    { 'post_lead_message/': () => undefined },
    genericError,
  ],
  [
    'a dropped location update',
    inquiry.requestUpdateBusinessLocation(location),
    { 'restapi/update_business_state_profile': () => undefined },
    { ...genericError, inquiryReducer: { locationUpdateResponseMessage: { success: false } } },
  ],
  [
    'the header of an inquiry, with quick replies and catalogues',
    inquiry.requestInquiryHeaderNew({ rfi_id: 7 }),
    { 'restapi/rfi_details_messagev3/': header, get_quick_reply: ({ query }) => ok([query]) },
    { inquiryReducer: { quickreply: [{ rfi_id: '7', product_name: 'pipe' }] } },
    ['get_quick_reply', 'restapi/catalog_urls_list'],
  ],
  [
    'the header of a lead, with quick replies',
    inquiry.requestBuyleadHeaderNew(7),
    { lead_header: header, get_quick_reply: ({ query }) => ok([query]) },
    { inquiryReducer: { quickreply: [{ lead_id: '7', product_name: 'pipe' }] } },
    ['get_quick_reply'],
  ],
  [
    'a lead, with the leads of its category',
    inquiry.requestBuyLeadDetails({ lead_id: 7, limit: 10, page: 1 }),
    {
      'restapi/buylead_details': ok({ category_id: 3 }),
      'restapi/category_buylead_listing': ({ query }) => ok([{ title: query.category_id }]),
    },
    { inquiryReducer: { responseBuyLeadDetails: { category_id: 3 }, responseBuyLeadCatListing: [{ title: '3' }] } },
    ['restapi/category_buylead_listing'],
  ],
  [
    'a search that found no leads',
    inquiry.requestBuyLeadSearch({ keyword: 'pipe' }),
    { 'restapi/buylead_search': ok({ listing_data: [], city_data: {} }) },
    { inquiryReducer: { newBuyLeadNoData: 'No data found', newBuyLeadCategoryListNoData: 'No data found' } },
  ],
  [
    'a category that failed',
    inquiry.requestBuyLeadCategoryListing({ category_id: 3, limit: 10, page: 1 }),
    { 'restapi/category_buylead_listing': busy },
    {
      inquiryReducer: { newBuyLeadNoData: 'no data', newBuyLeadCategoryListNoData: 'no data' },
      apiReducer: { error: 'Service busy' },
    },
  ],
  [
    'a product without a minimum order',
    inquiry.requestGetMoqData({ productId: '7' }),
    { 'restapi/get_moq_ccf/': ok({}) },
    { inquiryReducer: { moqMismatch: undefined }, apiReducer: { error: null } },
  ],
  [
    'the categories of a product name',
    requirements.requestCat({ product_name: 'pipe' }),
    { 'sfa_app/api/company_services/get_keyword_cat_data_test.html': { SUCCESS: { DATA_DD: [{ id: 1 }] } } },
    { postbyreqReducer: { catResponse: [{ id: 1 }] } },
  ],
  [
    'a posted requirement',
    requirements.requestPostByReqSingle({ product_name: 'pipe', quantity: '5', unit: 'Ton' }),
    { 'restapi/post_requirement': ok(9) },
    { postbyreqReducer: { singleResponse: { msg: 'Done', data: 9 } } },
  ],
  [
    'a refused requirement',
    requirements.requestPostByReqSingle({ product_name: 'pipe', quantity: '5', unit: 'Ton' }),
    { 'restapi/post_requirement': none },
    { postbyreqReducer: { singleResponse: {} }, apiReducer: { error: 'No rows' } },
  ],
  [
    'a booked appointment',
    appointments.requestPostBookAppointment(booking),
    { 'mov/create_slot_bookings': ok([]) },
    { otherReducer: { bookAppointmentResponse: { status: true, msg: 'Done' } } },
  ],
  [
    'no appointments',
    appointments.requestAppointmentListing(),
    { 'mov/slot-booking-details': none },
    { otherReducer: { appointmentListingData: null, noDataAppointmentListing: 'No rows at all' } },
  ],
  [
    'appointments that failed',
    appointments.requestAppointmentListing(),
    { 'mov/slot-booking-details': 500 },
    { apiReducer: { error: failure } },
  ],
])('%s', async (_, request, responses, state, followUps = []) => {
  Object.assign(replies, responses);
  await runRequest(request);
  await waitFor(() => {
    expect(received.slice(1).map(({ path }) => path)).toEqual(followUps);
    expect(appStore.getState()).toMatchObject({ apiReducer: { loading: false }, ...state });
  });
});

const category = { category_id: 3, limit: 10, page: 1 };
const lead = { keyword: 'pipe' };
const state = () => appStore.getState().inquiryReducer;

test.each<PagedCase>([
  [
    'conversations',
    inquiry.requestMessage(inbox),
    inquiry.requestMessageMore(inbox),
    'rfi_list',
    rows => rows,
    () => state().messgaeData,
  ],
  [
    'leads',
    inquiry.requestNewBuyLeadList(page),
    inquiry.requestNewBuyLeadListMore(page),
    'lead_list',
    rows => rows,
    () => state().newBuyleadList,
  ],
  [
    'leads of a category',
    inquiry.requestBuyLeadCategoryListing(category),
    inquiry.requestMoreBuyLeadCategoryListing(category),
    'restapi/category_buylead_listing',
    rows => rows,
    () => state().responseBuyLeadCatListing,
  ],
  [
    'found leads',
    inquiry.requestBuyLeadSearch(lead),
    inquiry.requestMoreBuyLeadSearch(lead),
    'restapi/buylead_search',
    listing_data => ({ listing_data }),
    () => state().responseBuyLeadSearch.listing_data,
  ],
])('the next page of %s is appended, and ignored after a reload', checkPaging);

test("a closed lead chat doesn't pass its conversation id to the next one", async () => {
  const release = holdReply('post_lead_message/', ok([], { connected_seller_id: 57 }));
  appStore.dispatch(inquiry.requestSendLeadChat({ lead_id: 7, msg: 'hi' }));
  await waitFor(() => expect(received).toHaveLength(1));
  appStore.dispatch(inquiry.responseSendLeadChatClearConnectedSellerId());
  await release();
  expect(state()).toMatchObject({ connectedSellerId: '', chatSendLeadData: true });
});
