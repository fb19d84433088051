import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';

import { alert, toast } from '@/platform/dialogs';
import { pass, press } from '../../../test/render';
import { Dialogs } from './Dialogs';
import { ModalPopup } from './ModalPopup';
import { Sheet, type SheetHandle } from './Sheet';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
  act(() => void jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

const back = () => fireEvent(screen.UNSAFE_getByProps({ transparent: true }), 'requestClose');

test.each([
  ['the close button', () => press('Close')],
  ['the back key', back],
])('a sheet opened by ref closes with %s and then unmounts its content', (_, close) => {
  const sheet = createRef<SheetHandle>();
  const log: string[] = [];
  render(
    <Sheet ref={sheet} title="Filters" onClose={() => log.push('close')} onClosed={() => log.push('closed')}>
      <Text>content</Text>
    </Sheet>,
  );
  expect(screen.queryByText('content')).toBeNull();
  act(() => sheet.current?.open());
  pass(300);
  close();
  act(() => sheet.current?.close());
  expect(log).toEqual(['close']);
  pass(300);
  expect(log).toEqual(['close', 'closed']);
  expect(screen.queryByText('content')).toBeNull();
  act(() => sheet.current?.open());
  expect(screen.getByText('content')).toBeTruthy();
});

test('a controlled sheet calls onClose and stays open until `visible` changes', () => {
  const onClose = jest.fn();
  const renderUi = (visible: boolean) => (
    <Sheet visible={visible} onClose={onClose}>
      <Text>content</Text>
    </Sheet>
  );
  render(renderUi(true));
  press('Close');
  pass(300);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.getByText('content')).toBeTruthy();
  screen.rerender(renderUi(false));
  pass(300);
  expect(screen.queryByText('content')).toBeNull();
});

test('alerts are queued, the back key triggers the cancel button, and a toast times out', () => {
  const deleted = jest.fn();
  const kept = jest.fn();
  render(<Dialogs />);
  act(() => {
    alert('Delete?', 'For good.', [
      { text: 'Keep', onPress: kept, cancel: true },
      { text: 'Delete', onPress: deleted },
    ]);
    alert('Second');
    toast('Saved');
  });
  expect(screen.queryByText('Second')).toBeNull();
  back();
  expect([kept, deleted].map(button => button.mock.calls.length)).toEqual([1, 0]);
  expect(screen.queryByText('Delete?')).toBeNull();
  expect(screen.getByText('Second')).toBeTruthy();
  press('OK');
  expect(screen.queryByText('Second')).toBeNull();
  expect(screen.getByText('Saved')).toBeTruthy();
  pass(5000);
  expect(screen.queryByText('Saved')).toBeNull();
});

test('an alert raised while a modal is open is rendered once', () => {
  const renderUi = (visible: boolean) => (
    <>
      <Dialogs />
      <ModalPopup visible={visible} />
    </>
  );
  render(renderUi(true));
  act(() => void alert('Hello'));
  expect(screen.getAllByText('Hello')).toHaveLength(1);
  screen.rerender(renderUi(false));
  expect(screen.getAllByText('Hello')).toHaveLength(1);
  press('OK');
});
