import { expect, test } from '@jest/globals';

import { alerts } from '../../test/alerts';
import { received, replies } from '../../test/server';
import { homeServices } from './home';

test.each([
  [{ lead_id: 7, isGlobal: true }, { lead_id: '7', isGlobal: 'true' }, { is_lead_purchased: '1' }, true],
  [{ lead_id: 7 }, { lead_id: '7' }, { is_lead_purchased: false }, false],
  [{ isGlobal: true }, {}, undefined, undefined],
])('access to a lead: %j', async (request, query, data, purchased) => {
  replies['profile/buylead_balance'] = { status_code: 200, msg: '', data };
  expect(await homeServices.checkBuylead(request)).toMatchObject({ status_code: 200, purchased });
  expect(received[0].query).toEqual(query);
});

test.each([
  [{ STATUS: 0 }, true],
  [{}, true],
  [{ STATUS: 1, msg: 'Expired' }, false],
  [{ status_code: 500, msg: 'Expired' }, false],
  [500, false],
])('the word on a meeting answered with %j: taken %s', async (reply, isTaken) => {
  const path = 'sfa_app/api/component/ov_app_customer_approval.html';
  replies[path] = reply;
  expect(await homeServices.sfaApprove({ salelead_id: 3, userid: 7 }, 0)).toMatchObject({ isTaken });
  expect(received[0]).toMatchObject({ path, body: { salelead_id: 3, userid: 7, ov_app_approved: 0 } });
  expect(received[0].headers).toMatchObject({ 'x-ov-app': '1', 'x-sfa-app': '1' });
});

test('an empty body of top categories raises the alarm', async () => {
  replies['restapi/get_top_category'] = [];
  expect(await homeServices.getTopCategories()).toEqual([]);
  expect(alerts).toMatchObject([{ title: 'Api not working', message: expect.stringMatching(/get_top_category$/) }]);
});
