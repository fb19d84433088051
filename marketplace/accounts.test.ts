import { beforeEach, expect, test } from '@jest/globals';

import { as, callApi, freeSeller, market, seller, signIn } from '../test/market';

const newSeller = '+919000000004';
const newNumber = '+918888888888';

beforeEach(() => market.control.reset());

test('a logout revokes the refresh token of its session only', async () => {
  const [ended, other] = [await signIn(seller), await signIn(seller)];
  const refresh = ({ refresh_token, access_token }: Record<string, string>) =>
    callApi('app_login_api/refresh_token', { refresh_token }, access_token);
  await callApi('app_login_api/logout', undefined, ended.access_token);
  expect(await refresh(ended)).toMatchObject({ status_code: 401 });
  expect(await refresh(other)).toMatchObject({ status_code: 200 });
});

test.each([seller, freeSeller, newSeller, newNumber])("the seller page of %s has the profile's own data", async who => {
  const user = await as(who);
  const page = async () => {
    const profile = (await user('app_login_api/get_profile')).data;
    return { profile, shown: (await user(`restapi/v2/seller_details/?profile_id=${profile.profile_id}`)).data };
  };
  const { profile, shown } = await page();
  expect(shown.gst_no).toBe(profile.gst_no);
  expect([Boolean(shown.ifmanu), Boolean(shown.ifexporter)]).toEqual([profile.ifmanu, profile.ifexporter]);
  expect(Boolean(shown.about_us)).toBe([seller, freeSeller].includes(who));

  await user('profile/update_profile', { gst_no: '08ABCDE1234F1Z5', ifmanu: true, city: '' });
  const { shown: changed } = await page();
  expect(changed).toMatchObject({ gst_no: '08ABCDE1234F1Z5', ifmanu: 1 });
  expect(changed.about_us).not.toContain('from  ');
});
