import { expect, test } from '@jest/globals';

import { defineSlice, resetLogin } from './defineSlice';

const list = defineSlice({
  saved: { rows: ['first'] },
  notSaved: { noData: '', row: undefined as string | undefined },
});
const setRows = list.set('ROWS', 'rows', 'data', { noData: '' });
const setRow = list.set({ CONSTANT: 'another type' }, 'row');
const addRows = list.append('MORE_ROWS', 'rows');
const clearRow = list.clear('CLEAR', 'row', 'noData');
const rename = list.on(
  'RENAME',
  (from: string, to: string) => ({ from, to }),
  ({ from, to }, { rows }) => ({ rows: rows.map(row => (row === from ? to : row)) }),
);
const reset = list.reset('RESET');

const before = { rows: ['a'], noData: 'none', row: 'b' };

test.each([
  ['set', setRows(['b']), { type: 'ROWS', data: ['b'] }, { ...before, rows: ['b'], noData: '' }],
  ['set to absent', setRow(), { type: 'another type' }, { rows: ['a'], noData: 'none' }],
  ['set to no list', setRows({} as never), { type: 'ROWS', data: {} }, { ...before, rows: [], noData: '' }],
  ['append', addRows(['b', null as never]), { type: 'MORE_ROWS', rows: ['b', null] }, { ...before, rows: ['a', 'b'] }],
  ['append without rows', { type: 'MORE_ROWS' }, { type: 'MORE_ROWS' }, before],
  ['clear', clearRow(), { type: 'CLEAR' }, { rows: ['a'], noData: '' }],
  ['on', rename('a', 'z'), { type: 'RENAME', from: 'a', to: 'z' }, { ...before, rows: ['z'] }],
  ['reset', reset(), { type: 'RESET' }, { rows: ['first'], noData: '' }],
  ['reset of all slices', { type: resetLogin }, { type: 'RESET_LOGIN' }, { rows: ['first'], noData: '' }],
])('%s', (_, action, record, after) => {
  expect(action).toEqual(record);
  expect(list.reducer(before, action)).toEqual(after);
});

test("another slice's action returns the same state object", () => {
  expect(list.reducer(before, { type: 'UNKNOWN' })).toBe(before);
});

test('`types` maps constant names to action types', () => {
  expect(list.types).toMatchObject({ ROWS: 'ROWS', CONSTANT: 'another type' });
});

test('an action type shared by two slices updates both', () => {
  const other = defineSlice({ saved: {}, notSaved: { noData: '' } });
  other.clear('CLEAR', 'noData');
  expect(other.reducer({ noData: 'none' }, clearRow())).toEqual({ noData: '' });
});

test('a duplicate action type in one slice throws', () => {
  expect(() => list.clear('CLEAR', 'rows')).toThrow('CLEAR');
});
