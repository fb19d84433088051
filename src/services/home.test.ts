import { expect, test } from '@jest/globals';

import { alerts } from '../../test/alerts';
import { received, replies } from '../../test/server';
import { homeServices } from './home';

test.each([
  [{ STATUS: 0 }, true],
  [{}, true],
  [{ STATUS: 1 }, true],
  [{ status_code: 500, msg: 'Expired' }, false],
  [500, false],
])('a meeting approval with the response %j is accepted: %s', async (reply, isAccepted) => {
  const path = 'sfa_app/api/component/ov_app_customer_approval.html';
  replies[path] = reply;
  expect(await homeServices.sfaApprove({ salelead_id: 3, userid: 7 }, 0)).toMatchObject({ isAccepted });
  expect(received[0]).toMatchObject({ path, body: { salelead_id: 3, userid: 7, ov_app_approved: 0 } });
  expect(received[0].headers).toMatchObject({ 'x-ov-app': '1', 'x-sfa-app': '1' });
});

test('an empty top categories body shows an alert', async () => {
  replies['restapi/get_top_category'] = [];
  expect(await homeServices.getTopCategories()).toEqual([]);
  expect(alerts).toMatchObject([{ title: 'Api not working', message: expect.stringMatching(/get_top_category$/) }]);
});
