import { beforeEach, expect, test } from '@jest/globals';

import { callApi, market, seller, signIn } from '../test/market';

beforeEach(() => market.control.reset());

test('a logout revokes the refresh token of its session only', async () => {
  const [ended, other] = [await signIn(seller), await signIn(seller)];
  const refresh = ({ refresh_token, access_token }: Record<string, string>) =>
    callApi('app_login_api/refresh_token', { refresh_token }, access_token);
  await callApi('app_login_api/logout', undefined, ended.access_token);
  expect(await refresh(ended)).toMatchObject({ status_code: 401 });
  expect(await refresh(other)).toMatchObject({ status_code: 200 });
});
