/*
 * Counts how many requirement rows that still match render again when one letter is typed into the
 * search box, after the list has filled.
 */
import { openRoute } from '../../e2e/pages/common';
import { countRerenders } from '../measure';
import { signedInPage, type Suite } from '../suite';

export default (async bench => {
  const page = await signedInPage(bench);
  await openRoute(page, { navigator: 'AccountStackNavigations', screen: 'MyRequirementScreen' });
  // nth counts from zero, so this waits for twenty links before the counting starts.
  await page.getByRole('link').nth(19).waitFor();
  await page.mouse.move(0, 0); // a row that moves under the pointer re-renders for its hover state
  const search = page.getByPlaceholder('Search in My Requirements');
  const rerendered = await countRerenders(page, '[role="link"]', () => search.press('k'));
  return [['Matching rows re-rendered by a letter in "My Requirements"', String(rerendered), '0']];
}) satisfies Suite;
