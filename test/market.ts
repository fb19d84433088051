import { afterAll, beforeAll } from '@jest/globals';

import { demoAccounts, demoCode } from '../marketplace/data/accounts';
import { type Marketplace, startMarketplace } from '../marketplace/server';

/** Started once per test file, on the app's API port. */
export let market: Marketplace;

beforeAll(async () => {
  market = await startMarketplace({ port: Number(new URL(process.env.EXPO_PUBLIC_API_HOST!).port) });
});
afterAll(() => market.close());

export const [seller, freeSeller, buyer] = demoAccounts.map(({ mobile }) => `+91${mobile}`);

/** Sends a GET, or a POST if there is a body. */
export async function callApi(path: string, body?: object, token = '', method = body ? 'POST' : 'GET') {
  const isForm = body instanceof FormData;
  const response = await fetch(`http://127.0.0.1:${market.port}/${path}`, {
    method,
    headers: { 'X-Authorization': token, ...(!isForm && { 'Content-Type': 'application/json' }) },
    body: isForm ? body : body && JSON.stringify(body),
  });
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- each test knows its response's shape
  return response.json() as Promise<any>;
}

export const signIn = async (mobile: string): Promise<Record<string, string>> =>
  (await callApi('app_login_api/verify_otp', { mobile, otp: demoCode })).data;

/** Signs in and returns a request function for that user. */
export async function as(mobile: string) {
  const { access_token } = await signIn(mobile);
  return (path: string, body?: object) => callApi(path, body, access_token);
}
