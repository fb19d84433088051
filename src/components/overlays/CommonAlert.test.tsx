import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter, Modal } from 'react-native';

import { setError } from '@/state/api/slice';
import { appStore } from '@/state/store';
import { phoneProblems } from '../../../test/android/inspect';
import { press, renderWithStore } from '../../../test/render';
import { resetStore } from '../../../test/store';
import { CommonAlert } from './CommonAlert';
import { Dialogs } from './Dialogs';
import { ModalPopup } from './ModalPopup';
import { PopupCard } from './PopupCard';

const leave = jest.fn(() => true);
const closePopup = jest.fn();
const fail = () => act(() => void appStore.dispatch(setError('Not saved')));

function renderPage(hasPopup: boolean) {
  renderWithStore(
    <>
      <ModalPopup visible={hasPopup} onRequestClose={closePopup}>
        <PopupCard title="Add a photo?" buttons={[{ title: 'Later' }, { title: 'Add' }]} />
      </ModalPopup>
      <CommonAlert />
      <Dialogs />
    </>,
  );
}

let screenListener: { remove(): void };
beforeEach(() => {
  resetStore();
  screenListener = BackHandler.addEventListener('hardwareBackPress', leave);
});
afterEach(() => screenListener.remove());

// Android sends the key to the topmost modal, and to the app's listeners only without one.
test.each([
  ['screen', leave, () => DeviceEventEmitter.emit('hardwareBackPress')],
  ['popup', closePopup, () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose')],
])('the back key closes an error alert before the %s under it', (under, close, pressBack) => {
  renderPage(under === 'popup');
  fail();
  expect(screen.getByText('Not saved')).toBeTruthy();
  act(() => void pressBack());
  expect(screen.queryByText('Not saved')).toBeNull();
  expect(close).not.toHaveBeenCalled();
  act(() => void pressBack());
  expect(close).toHaveBeenCalledTimes(1);
});

test('an error alert covers an open popup', () => {
  renderPage(true);
  fail();
  expect(phoneProblems()).toEqual([]);
  press('OK');
  expect(screen.queryByText('Not saved')).toBeNull();
  expect(screen.getByText('Add a photo?')).toBeTruthy();
});
