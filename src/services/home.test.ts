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
