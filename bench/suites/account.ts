import { openProfileEditor } from '../../e2e/pages/account';
import { field } from '../../e2e/pages/common';
import { accounts } from '../../e2e/pages/signIn';
import { countRerenders } from '../measure';
import { signedInPage, type Suite } from '../suite';

export default (async bench => {
  const page = await signedInPage(bench, accounts.paidSeller);
  await openProfileEditor(page);
  const firstName = field(page, 'First Name*');
  await firstName.click();
  await page.waitForTimeout(3000); // the home underneath is still rendering its responses
  // The other inputs, the header's title and tabs, and the profile card's photo.
  const others = 'input:not(:focus), [role="heading"], [role="tab"], [aria-label="Change photo"]';
  const rerendered = await countRerenders(page, others, () => firstName.press('a'));
  return [['Other fields, header and profile card re-rendered by a letter in the editor', String(rerendered), '0']];
}) satisfies Suite;
