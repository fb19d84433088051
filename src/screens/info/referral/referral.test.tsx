import { expect, jest, test } from '@jest/globals';
import { act } from '@testing-library/react-native';
import { Share } from 'react-native';

import { setAnalyticsSinks } from '@/platform/analytics';
import { navigation, press, renderScreen } from '../../../../test/render';
import { ReferEarnRewardsScreen } from './ReferEarnRewardsScreen';

test('sharing the code logs no event', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  const event = jest.fn();
  setAnalyticsSinks([{ event }]);
  renderScreen(<ReferEarnRewardsScreen navigation={navigation} route={{} as never} />);
  await act(async () => press('Share Code'));
  expect(share).toHaveBeenCalledWith(expect.objectContaining({ message: expect.stringMatching(/^OV\d{8}$/) }));
  expect(event).not.toHaveBeenCalled();
});
