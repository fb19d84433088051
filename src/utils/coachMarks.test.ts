import { beforeEach, expect, test } from '@jest/globals';
import AsyncStorage from '@react-native-async-storage/async-storage';

import { createUpdatedSeenLearningModal, hasSeenLearningModal, rememberCoachMark } from './coachMarks';

beforeEach(() => AsyncStorage.clear());

test('seen marks are stored per user', async () => {
  await rememberCoachMark(42, 'LearningPBR');
  expect(await hasSeenLearningModal(42, 'LearningPBR')).toBe(true);
  expect(await hasSeenLearningModal(42, 'LearningCategory')).toBe(false);
  expect(await hasSeenLearningModal(7, 'LearningPBR')).toBe(false);
});

test('marks dismissed at the same moment are all kept', async () => {
  const names = ['LearningPBR', 'LearningCategory', 'learningAccountSettingCallLog'] as const;
  await Promise.all(names.map(name => rememberCoachMark(42, name)));
  expect(await Promise.all(names.map(name => hasSeenLearningModal(42, name)))).toEqual([true, true, true]);
});

test('adding a mark neither mutates the map nor affects other users', () => {
  const before = { 7: { LearningCategory: true } };
  expect(createUpdatedSeenLearningModal(before, 42, 'LearningPBR')).toEqual({ ...before, 42: { LearningPBR: true } });
  expect(before).toEqual({ 7: { LearningCategory: true } });
  expect(createUpdatedSeenLearningModal(null, 42, 'LearningPBR')).toEqual({ 42: { LearningPBR: true } });
});
