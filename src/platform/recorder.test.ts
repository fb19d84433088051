import { expect, test } from '@jest/globals';

import { settings } from '@/constants/settings';
import { setAnalyticsSinks } from './analytics';
import { startRecorder } from './recorder';

test('session recording starts in schematic mode, and only with a key', () => {
  const calls: unknown[] = [];
  setAnalyticsSinks([
    { recordSchematically: () => calls.push('schematic'), start: configuration => calls.push(configuration) },
  ]);
  startRecorder();
  expect(calls).toEqual([]);

  settings.recorderKey = 'abcdefghij12345';
  startRecorder();
  expect(calls).toEqual([
    'schematic',
    { userAppKey: 'abcdefghij12345', enableAutomaticScreenNameTagging: false, enableImprovedScreenCapture: true },
  ]);
});
