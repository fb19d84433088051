import { openRoute } from '../../e2e/pages/common';
import { countRerenders } from '../measure';
import { signedInPage, type Suite } from '../suite';

export default (async bench => {
  const page = await signedInPage(bench);
  await openRoute(page, { navigator: 'AccountStackNavigations', screen: 'TermAndConditionScreen' });
  const section = page.getByRole('button', { name: 'Who May Register' });
  await section.waitFor();
  const rerendered = await countRerenders(page, '[aria-expanded="false"]', () => section.click());
  return [['Closed sections re-rendered by opening one', String(rerendered), '0']];
}) satisfies Suite;
