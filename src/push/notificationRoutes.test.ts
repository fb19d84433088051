import { expect, test } from '@jest/globals';

import type { ProfileRecord } from '@/services/auth';
import {
  NotificationCtaRouteTable,
  NotificationTypeRouteTable,
  routeRecord,
  type RouteRow,
} from './notificationRoutes';

const record = {
  msg_data: 'GI Pipe Inquiry',
  rfi_id: 4,
  lead_id: 7,
  url: 'https://loans.test',
  sfa_meeting_token_id: 'v1',
};

/** The screens that open, then the step that follows. */
function outcome(table: RouteRow[], type?: string, fields: object = record) {
  const { targets = [], checkLead, meetingToken } = routeRecord(table, type, fields);
  return [
    ...targets.map(({ screen }) => screen),
    checkLead && `check ${checkLead}`,
    meetingToken && `verify ${meetingToken}`,
  ]
    .filter(Boolean)
    .join(', ');
}

test.each([
  [' Profile_Completion ', 'NewUpdateProfileScreen'],
  ['FP_DELETED', 'MyProductScreen'],
  ['inquiry_setting', 'InquiriesSettingsScreen'],
  ['inquiry_list_page', 'EnquireListBySellerScreen'],
  ['fp_new_page', 'AddNewProductScreen'],
  ['slot_feedback_form', 'OvAssistanceScreen'],
  ['buy_lead_new', 'NewBuyLeadListingScreen'],
  ['feedback_info', 'OvAssistanceScreen'],
  ['Sale interaction verification. Your plan', 'verify v1'],
  ['sale interaction verification.', ''],
  ['renew your plan now', 'PlansScreen'],
  ['PLAN', ''],
  ['Manage_Keywords', 'InquiriesSettingsScreen, ManageKeywordsScreen'],
  [' manage_keywords', ''],
  [undefined, ''],
])('both tables route "%s" to "%s"', (type, expected) => {
  expect(outcome(NotificationCtaRouteTable, type)).toBe(expected);
  expect(outcome(NotificationTypeRouteTable, type)).toBe(expected);
});

test.each([
  [' BUYLEAD_LIST ', record, 'NewBuyLeadListingScreen, check 7', 'check 7'],
  ['buylead_list', {}, 'NewBuyLeadListingScreen', 'NewBuyLeadListingScreen'],
  ['view_buylead', record, '', 'check 7'],
  ['buylead_chat', { lead_id: 0 }, '', 'NewBuyLeadListingScreen'],
  ['new_inquiry', record, '', 'NewChatScreen'],
  ['inquiry', {}, '', 'EnquireListBySellerScreen'],
  ['LOAN', record, '', 'WebviewScreen'],
  [' loan', record, '', ''],
])('the tables differ for "%s" with %j', (type, fields, callToAction, plain) => {
  expect(outcome(NotificationCtaRouteTable, type, fields)).toBe(callToAction);
  expect(outcome(NotificationTypeRouteTable, type, fields)).toBe(plain);
});

test.each([
  ['new_inquiry', { rfId: 4, sellerData: { chatTitle: 'gi pipe' } }],
  ['loan', { url: 'https://loans.test', headerName: 'Kredora ' }],
  ['profile_page', { categoryName: 'Business Details' }],
])('"%s" passes its params', (type, params) => {
  const profile = { default_email: 'a@b.test', whatsapp_number: '9', co_name: 'Acme' } as ProfileRecord;
  expect(routeRecord(NotificationTypeRouteTable, type, record, profile).targets?.[0].params).toEqual(params);
});
