import { expect, test } from '@jest/globals';

import { linkPlan } from './deepLinks';

test.each([
  ['app://x/my_req', 'MyRequirementScreen'],
  ['app://x/RFQ', 'PostbyreqScreen'],
  ['app://x/rfq', undefined],
  ['app://x/rfqform', 'PostbyreqScreen'],
  ['app://x/buylead?from=inquiry', 'NewBuyLeadListingScreen'],
  ['app://x/inquiry', 'EnquireListBySellerScreen'],
  ['app://x/enquirySetting', 'InquiriesSettingsScreen'],
  ['app://x/addfeatureproduct', 'AddNewProductScreen'],
  ['app://x/inquiry?next=search', undefined],
  ['', undefined],
  [null, undefined],
])('%s opens %s', (link, screen) => {
  expect(linkPlan(link)?.target.screen).toBe(screen);
});

test.each([
  ['keywordsearch?a=1&q=steel+pipe+2&city=New+Delhi', 'steel pipe 2', 'New Delhi'],
  ['search?a=1&q=50%25=off&city=', '50%25', ''],
  ['search?a=1&q=steel', 'steel', undefined],
  ['search?q=steel', undefined, undefined],
  ['search?a=1&steel', undefined, undefined],
  ['search?a=1&q=steel&Pune', undefined, undefined],
])('%s searches for %j in %j', (link, title, city) => {
  const plan = linkPlan(link);
  expect(plan?.target.params).toEqual(title && { title });
  expect(plan?.city).toBe(city);
});
