/*
 * Follows the lists that open from the home: a product rail in full and the success stories. Both
 * grow while scrolling, so scrollUntil repeats a check with a short timeout until the expected
 * number of entries is there. The tests then look at the way back to the home and at the page
 * numbers requested.
 */
import { back, button, scrollUntil, titled } from '../pages/common';
import { homePage } from '../pages/home';
import { signIn } from '../pages/signIn';
import { expect, queriesAt, test } from '../test';

test('"View All" opens the whole rail, and going back restores the scroll position', async ({ page }) => {
  await signIn(page);
  const home = homePage(page);
  await home.viewAll('New on Orvanta').scrollIntoViewIfNeeded();
  const offset = await home.scrollOffset();
  // An offset near zero would also fit a home that had lost its position, so the later equality
  // needs a clearly scrolled start.
  expect(offset).toBeGreaterThan(300);
  await home.viewAll('New on Orvanta').click();

  const title = titled(page, 'New On Orvanta');
  await expect(title).toBeVisible();
  const cards = page.getByRole('button', { name: 'Call' });
  await scrollUntil(page, () => expect(cards).toHaveCount(25, { timeout: 300 }));

  // The last card is used so that the product is opened from far down the loaded list. Two steps
  // back follow, one to the list and one to the home.
  await button(page, /₹/).last().click();
  await expect(title).toBeHidden();
  await back(page);
  await expect(title).toBeVisible();
  await back(page);
  await expect(home.search).toBeVisible();
  expect(await home.scrollOffset()).toBe(offset);
});

test('success stories load page by page', async ({ page, market }) => {
  await signIn(page);
  await page.getByRole('button', { name: 'View All success stories' }).click();
  const stories = page.getByRole('button', { name: 'View Catalog' });
  await expect(stories).toHaveCount(10);
  await scrollUntil(page, () => expect(stories).toHaveCount(23, { timeout: 300 }));
  // 23 stories at 10 a page arrive as 10, 10 and 3. The exact list also rules out a page asked for
  // twice or a fourth request.
  expect(queriesAt(market, 'testimonial_data').map(({ page_no }) => page_no)).toEqual(['1', '2', '3']);
});
