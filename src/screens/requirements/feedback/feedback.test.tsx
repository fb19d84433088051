import { beforeEach, expect, test } from '@jest/globals';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { responseQuickIncData } from '@/state/account/slice';
import { appStore } from '@/state/store';
import { alerts } from '../../../../test/alerts';
import { pressText, renderScreen } from '../../../../test/render';
import { receivedAt, replies } from '../../../../test/server';
import { resetStore, shownError } from '../../../../test/store';
import { CompletionReason, DetailedReason } from './feedbackSteps';
import { useBuyerFeedback } from './useBuyerFeedback';

const path = 'restapi/feedback_response_by_buyer';
const {
  FulfilledByOvVendor: ours,
  FullfilledByOutsideVendor: outside,
  RequirementPostponed: postponed,
} = CompletionReason;
const { NotNearby: far, Other: other } = DetailedReason;

function Host() {
  const { open, popup } = useBuyerFeedback();
  return popup ?? <Text onPress={() => open(7)}>open</Text>;
}

function walk(...presses: string[]) {
  renderScreen(<Host />);
  for (const text of ['open', ...presses]) {
    pressText(text);
    if (text === other) fireEvent.changeText(screen.getByLabelText(other), 'Too late');
  }
}

beforeEach(resetStore);

test.each([
  [['Yes', 'Next', ours, 'Next', '8'], { fulfilled: true, rating: 8, reason: ours }],
  [
    ['Yes', outside, 'Next', 'Next', far, 'Next', '7'],
    { fulfilled: true, rating: 7, reason: outside, detailed_reason: far },
  ],
  [['Skip', 'Skip', '1'], { fulfilled: false, rating: 1 }],
  [['No', other, 'Next', 'Close'], { fulfilled: false, detailed_reason: 'Too late' }],
  [['No', other, far, 'Skip', 'Close'], { fulfilled: false, detailed_reason: far }],
  [['Skip', outside, 'Next', far, 'Next', 'Close'], { fulfilled: false }],
  [['Yes', postponed, 'Next', 'Go Back to My Requirements'], { fulfilled: true, reason: postponed }],
  [['Yes', postponed, 'Next', 'Close'], { fulfilled: true }],
])('%j posts %j', async (presses, answers) => {
  walk(...presses);
  const body = { quick_inq_id: 7, feedback_source: 'App', reason: '', detailed_reason: '', ...answers };
  await waitFor(() => expect(receivedAt(path).map(request => request.body)).toEqual([body]));
  expect(alerts).toHaveLength(presses.includes('8') ? 1 : 0);
  await screen.findByText('open');
});

test('a second rating is ignored while the first is pending, and a failed one can be sent again', async () => {
  replies[path] = { status_code: 400, msg: 'Try later' };
  walk('Yes', ours, 'Next', '3', '4');
  await waitFor(() => expect(shownError()).toBe('Try later'));

  delete replies[path];
  pressText('5');
  await screen.findByText('open');
  expect(receivedAt(path).map(({ body }) => [body.rating, body.reason])).toEqual([
    [3, ours],
    [5, ours],
  ]);
});

test('only a failed rating offers "Close", which posts nothing more', async () => {
  replies[path] = 500;
  walk('Skip', 'Skip', '3');
  expect(screen.queryByText('Close')).toBeNull();
  fireEvent.press(await screen.findByText('Close'));
  await screen.findByText('open');
  expect(receivedAt(path)).toHaveLength(1);
});

test("the previous requirement's record is never shown", () => {
  appStore.dispatch(responseQuickIncData({ keyword: 'Old bolts', posted_date: 'Monday' }));
  walk();
  expect(screen.queryByText('Old bolts')).toBeNull();
});
