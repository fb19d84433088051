/*
 * Covers information screens opened directly by route after signing in: the terms, the company
 * milestones and the referral pages. The tests deal mainly with state kept on the page, such as
 * which section is open or what was typed, and check that it outlives a change of tab, a fold or a
 * step back.
 */
import { openRoute, titled } from '../pages/common';
import { signIn } from '../pages/signIn';
import { expect, test } from '../test';

const navigator = 'AccountStackNavigations';

test.beforeEach(({ page }) => signIn(page));

test('one section of the terms is open at a time, also across a change of tab', async ({ page }) => {
  await openRoute(page, { navigator, screen: 'TermAndConditionScreen' });
  // A locator is evaluated anew at each use, so this one follows whichever section is open.
  // Comparing it with a list of one text also fails when two sections are open.
  const open = page.getByRole('button', { expanded: true });
  await page.getByRole('button', { name: 'Who May Register' }).click();
  await page.getByRole('button', { name: 'Privacy' }).click();
  await expect(open).toHaveText(['Privacy']);

  await page.getByRole('tab', { name: 'Disclaimer' }).click();
  await expect(page.getByText(/is an electronic record/)).toHaveCount(2);
  await page.getByRole('tab', { name: 'User Agreement' }).click();
  await expect(open).toHaveText(['Privacy']);
  await expect(page.getByText('Please read our privacy policy.')).toBeVisible();
});

test('folding the first milestone hides the later ones, and unfolding it brings them back', async ({ page }) => {
  await openRoute(page, { navigator, screen: 'AboutUsScreen' });
  const arrows = page.getByRole('button', { name: /^Milestone/ });
  // Pressed in order, because a later arrow may not exist until the one before it is unfolded;
  // each click waits for its arrow. Four arrows remain afterwards.
  for (const step of [0, 1, 2]) await arrows.nth(step).click();
  await expect(arrows).toHaveCount(4);
  await arrows.first().click();
  await expect(arrows).toHaveCount(1);
  // One press brings all four arrows back, so the later milestones must have kept their unfolded
  // state while hidden.
  await arrows.first().click();
  await expect(arrows).toHaveCount(4);
});

test('the referral pages copy their code and show the reward', async ({ page }) => {
  await openRoute(page, { navigator, screen: 'ReferEarnRewardsScreen' });
  await page.getByRole('button', { name: 'Tap to copy' }).click();
  await expect(page.getByText('Referral code copied!')).toBeVisible();
  // The clipboard text is used to find the element, so the copied code has to be the one
  // displayed, and its form is "OV" followed by eight digits.
  await expect(
    page.getByText(await page.evaluate(() => window.navigator.clipboard.readText()), { exact: true }),
  ).toHaveText(/^OV\d{8}$/);

  await openRoute(page, { navigator, screen: 'ReferralCodeScreen' });
  await page.getByLabel('Enter your referral code below').fill('abc');
  await page.getByRole('button', { name: 'Apply' }).click();
  // The browser's back must neither dismiss the message nor lose the page beneath: it is still
  // shown, and the typed code is there after "OK".
  await page.goBack();
  await expect(titled(page, 'Congratulations!')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByLabel('Enter your referral code below')).toHaveValue('abc');
});
