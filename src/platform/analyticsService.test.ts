import { expect, jest, test } from '@jest/globals';

import type * as ServiceModule from './analyticsService';

const mockLogEvent = jest.fn();
jest.mock('@react-native-firebase/analytics', () => ({ getAnalytics: () => 'analytics', logEvent: mockLogEvent }));

// The extension bypasses the mapping to the browser's module.
const { analyticsService } = jest.requireActual<typeof ServiceModule>('./analyticsService.ts');

test('a name is cut to the 40 characters that the library accepts', () => {
  analyticsService?.event?.('clicked_next_requirement_completed_reason', { reason: 'Price' });
  expect(mockLogEvent).toHaveBeenCalledWith('analytics', 'clicked_next_requirement_completed_reaso', {
    reason: 'Price',
  });
});
