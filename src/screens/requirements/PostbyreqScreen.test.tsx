import { expect, test } from '@jest/globals';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { setAnalyticsSinks } from '@/platform/analytics';
import { navigation, pressText, renderScreen } from '../../../test/render';
import { receivedAt } from '../../../test/server';
import { PostbyreqScreens } from './PostbyreqScreen';

test.each([
  ['diwali', ['christmas_pbr_submit']],
  ['product Listing', []],
])('opened from "%s", a valid submission logs %j', async (from, logged) => {
  const events: string[] = [];
  setAnalyticsSinks([{ event: name => events.push(name) }]);
  renderScreen(
    <PostbyreqScreens navigation={navigation} route={{ key: '', name: 'PostbyreqScreen', params: { from } }} />,
  );
  pressText('Cancel', 'Submit Your Requirement');
  fireEvent.changeText(screen.getByPlaceholderText('Product Name'), 'ab');
  pressText('250', 'Unit', 'Nos', 'Submit Your Requirement');

  expect(events).toEqual(logged);
  await waitFor(() => expect(receivedAt('restapi/post_requirement')).toHaveLength(1));
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
});
