import { expect, test } from '@jest/globals';
import { fireEvent, screen } from '@testing-library/react-native';

import { responseCatalogProgressReport } from '@/state/account/slice';
import { appStore } from '@/state/store';
import { seller } from '../../../../test/market';
import { busy, idle, once, openScreen, signInAs } from '../../../../test/sellerScreen';
import { shownError } from '../../../../test/store';
import { CatalogProgressReportScreen } from './CatalogProgressReportScreen';

const done = { status: 'completed' };
const reportOf = (report: object) => ({ response: { body: { status_code: 200, data: [report] } } });
const allPending = ['Invoice', 'Verification', 'Matter Sheet', 'Development', 'Quality Check', 'Live'].map(
  stage => `${stage} Pending`,
);

test.each([
  [
    'two stages and a misspelt third',
    reportOf({ invoice_data: done, verification_date_time: done, mattersheet_data: { status: 'Completed' } }),
    ['Completed', 'Completed', 'Matter Sheet in Progress', ...allPending.slice(3)],
    null,
  ],
  [
    'only the last stage',
    reportOf({ live_date: done, profile_data: null }),
    [...allPending.slice(0, 5), 'Completed'],
    null,
  ],
  ['no data', { response: { body: { status_code: 204, msg: 'No report yet' } } }, allPending, 'No report yet'],
])('shows %s instead of a saved report', async (_, rule, tags, error) => {
  await signInAs(seller);
  appStore.dispatch(responseCatalogProgressReport([{ mattersheet_data: done }]));
  once('GET', 'app_catalog_progress_report', rule);
  openScreen(CatalogProgressReportScreen);
  await idle();

  expect(screen.getAllByText(/(Completed|Pending|in Progress)$/).map(tag => tag.props.children as string)).toEqual(
    tags,
  );
  expect(screen.getByRole('link', { name: 'Create' })).toBeDisabled();
  expect(!!screen.queryByText('View Catalog')).toBe(tags[5] === 'Completed');
  expect(shownError()).toBe(error);
});

test.each([{ drop: true as const }, { response: { http: 500 } }, busy])(
  'a live catalogue whose report fails with %j offers a retry, not six pending stages',
  async rule => {
    await signInAs(seller);
    once('GET', 'app_catalog_progress_report', rule);
    openScreen(CatalogProgressReportScreen);
    fireEvent.press(await screen.findByText('Retry'));
    await screen.findAllByText('Completed');
  },
);
