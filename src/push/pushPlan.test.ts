import { expect, test } from '@jest/globals';

import type { ProfileRecord } from '@/services/auth';
import { pushPlan } from './pushPlan';
import { buyerHomeRows, freeSellerRows, paidSellerRows, type PushRouteTable, shellRows } from './rows';

const ids = { notification_id: '5', userid: '9' };
const profile = { userid: 9, profile_id: 1, default_email: 'a@b.in', co_name: 'A', ownership_type: 'LLP' };
const context = { profile: profile as ProfileRecord, productForm: { source: '', isCatalog: true } };

const opened = (rows: PushRouteTable, data: Record<string, string>) =>
  pushPlan(rows, { ...ids, ...data }, context).targets.map(({ screen, params }) => [screen, params]);

const inquiries = ['EnquireListBySellerScreen', undefined];
const leads = ['NewBuyLeadListingScreen', undefined];
const requirements = ['MyRequirementScreen', undefined];
const products = ['MyProductScreen', undefined];

test.each([
  [{ notification_type: 'NEW_INQUIRY', rfi_id: '7' }, [inquiries, ['NewChatScreen', { rfId: '7' }]]],
  [{ notification_type: 'new_inquiry' }, []],
  [{ notification_type: 'Inquiry_List_Page' }, [inquiries]],
  [{ notification_type: 'RFI_CHAT' }, []],
  [{ notification_type: 'Rfi_Chat', rfi_id: '7' }, []],
  [{ notification_type: 'rfi_chat', rfi_id: '7' }, [requirements, ['ChatInquiryScreen', { rfId: '7' }]]],
  [{ notification_type: 'rfi_chat', rfi_id: '7', chat_type: 'SELLER' }, [inquiries, ['NewChatScreen', { rfId: '7' }]]],
  [
    { notification_type: 'BUYLEAD_LIST', lead_id: '3', connected_seller_id: '4' },
    [leads, ['NewChatBuyLeadScreen', { connectedSellerId: '4', leadId: '3' }]],
  ],
  [{ notification_type: 'BUYLEAD_CHAT', chat_type: 'SELLER' }, [leads]],
  [{ notification_type: 'BUYLEAD_CHAT' }, [requirements]],
  [
    { notification_type: 'MANAGE_KEYWORDS' },
    [
      ['InquiriesSettingsScreen', undefined],
      ['ManageKeywordsScreen', undefined],
    ],
  ],
  [{ notification_type: 'Product' }, []],
  [
    { notification_type: 'loan', url: 'https://a.in' },
    [['WebviewScreen', { url: 'https://a.in', headerName: 'Kredora ' }]],
  ],
  [{ notification_type: 'profile_page' }, [['NewUpdateProfileScreen', { categoryName: 'Personal Details' }]]],
  [{ profile_page: '0' }, [['NewUpdateProfileScreen', { categoryName: 'Business Details' }]]],
  [{ notification_type: 'news', fp_new_page: '1', rfq: '1' }, [['AddNewProductScreen', undefined]]],
  [{ rfq: '' }, []],
])('%j opens %j', (data, screens) => {
  expect(opened(shellRows, data)).toEqual(screens);
});

test.each([
  ['buyer', buyerHomeRows, { notification_type: 'RFI_CHAT' }, [inquiries]],
  [
    'buyer',
    buyerHomeRows,
    { notification_type: 'RFI_CHAT', rfi_id: '7' },
    [inquiries, ['ChatInquiryScreen', { rfId: '7' }]],
  ],
  ['buyer', buyerHomeRows, { notification_type: 'profile_page' }, []],
  ['buyer', buyerHomeRows, { profile_page: '1' }, [['NewUpdateProfileScreen', { categoryName: 'Personal Details' }]]],
  ['buyer', buyerHomeRows, { fp_new_page: '1' }, [['AddNewProductScreen', { source: '', isCatalog: true }]]],
  ['free seller', freeSellerRows, { notification_type: 'PRODUCT' }, [products]],
  ['paid seller', paidSellerRows, { notification_type: 'PRODUCT' }, []],
  ['paid seller', paidSellerRows, { fp_new_page: '1' }, [products]],
])('the %s home overrides the default routing', (_, rows, data, screens) => {
  expect(opened(rows, data)).toEqual(screens);
});

const receipt = { ...ids, read_source: 'Push Notification' };

test.each([
  [shellRows, { notification_type: 'Plan', rfi_id: '7' }, { notification_type: 'Plan', rfi_id: '7' }],
  [shellRows, { notification_type: 'loan', rfi_id: '7' }, { notification_type: 'loan' }],
  [freeSellerRows, { notification_type: 'loan' }, undefined],
  [shellRows, { notification_type: 'buylead_list' }, { notification_type: 'buylead_list' }],
  [buyerHomeRows, { notification_type: 'buylead_list' }, undefined],
  [shellRows, { notification_type: 'x', rfq: '1', rfi_id: '7' }, { notification_type: 'rfq' }],
  [
    shellRows,
    { notification_type: 'VIEW_BUYLEAD', lead_id: '3', connected_seller_id: '4' },
    { notification_type: 'VIEW_BUYLEAD', lead_id: '3', connected_seller_id: '4' },
  ],
])('the read receipt: %#', (rows, data, fields) => {
  expect(pushPlan(rows, { ...ids, ...data }, context).receipt).toEqual(fields && { ...receipt, ...fields });
});
