import { expect, test } from '@jest/globals';
import { act, screen } from '@testing-library/react-native';

import { clearAuthReducer, setProfileData } from '@/state/auth/slice';
import { appStore } from '@/state/store';
import { pressText, renderWithStore } from '../../test/render';
import { bodiesAt, holdReply, ok } from '../../test/server';
import { MeetingPromptHost, showMeetingPrompt } from './MeetingPromptHost';

const path = 'sfa_app/api/component/ov_app_customer_approval.html';

test('an answer closes only its own meeting, and signing out closes any', async () => {
  appStore.dispatch(setProfileData({ userid: 7 } as never));
  renderWithStore(<MeetingPromptHost />);
  const respond = holdReply(path, ok());
  act(() => showMeetingPrompt({ salelead_id: 1, body: 'First?' }));
  await screen.findByText('First?');
  pressText('Yes');
  act(() => showMeetingPrompt({ salelead_id: 2, body: 'Second?' }));
  await act(respond);
  expect(bodiesAt(path)).toEqual([{ salelead_id: 1, ov_app_approved: 1 }]);
  expect(screen.queryByText('Second?')).not.toBeNull();

  act(() => void appStore.dispatch(clearAuthReducer()));
  expect(screen.queryByText('Second?')).toBeNull();
  act(() => void appStore.dispatch(setProfileData({ userid: 8 } as never)));
  expect(screen.queryByText('Second?')).toBeNull();
});
