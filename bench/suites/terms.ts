import { openRoute } from '../../e2e/pages/common';
import { countRerenders } from '../measure';
import { signedInPage, type Suite } from '../suite';

export default (async bench => {
  const page = await signedInPage(bench);
  await openRoute(page, { navigator: 'AccountStackNavigations', screen: 'TermAndConditionScreen' });
  const section = page.getByRole('button', { name: 'Who May Register' });
  await section.waitFor();
  await page.waitForTimeout(3000); // the home underneath is still rendering its responses
  // Without a pointer, which would re-render whichever row it comes to hover over.
  const rerendered = await countRerenders(page, '[aria-expanded="false"]', () => section.dispatchEvent('click'));
  return [['Closed sections re-rendered by opening one', String(rerendered), '0']];
}) satisfies Suite;
