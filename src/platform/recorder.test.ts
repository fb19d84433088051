import { expect, test } from '@jest/globals';

import { settings } from '@/constants/settings';
import { setAnalyticsSinks } from './analytics';
import { startRecorder } from './recorder';

test('recordings start schematic, and only with a key', () => {
  const told: unknown[] = [];
  setAnalyticsSinks([
    { recordSchematically: () => told.push('schematic'), start: configuration => told.push(configuration) },
  ]);
  startRecorder();
  expect(told).toEqual([]);

  settings.recorderKey = 'abcdefghij12345';
  startRecorder();
  expect(told).toEqual([
    'schematic',
    { userAppKey: 'abcdefghij12345', enableAutomaticScreenNameTagging: false, enableImprovedScreenCapture: true },
  ]);
});
