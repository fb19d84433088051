/*
 * Checks that the app renders and that the browser's own fetch is the marketplace's single
 * recorded request.
 */
import { expect, test } from '../test';

test('the app opens', async ({ page, market }) => {
  await page.goto('/');
  await expect(page.getByText('Orvanta')).toBeVisible();
  await page.evaluate(() => fetch('http://marketplace.localhost/restapi/get_top_category'));
  expect(market.control.requests.map(r => r.path)).toEqual(['restapi/get_top_category']);
});
