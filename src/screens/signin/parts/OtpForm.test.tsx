import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { appStore } from '../../../state/store';
import { OtpForm } from './OtpForm';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('another code can be asked for once the time is up, and again after 59 seconds', () => {
  const onResend = jest.fn();
  const navigation = { isFocused: () => true, addListener: () => () => {} };
  render(
    <Provider store={appStore}>
      <NavigationContext value={navigation as never}>
        <OtpForm target="+919000000003" onVerify={() => {}} onResend={onResend} />
      </NavigationContext>
    </Provider>,
  );
  const resend = () => fireEvent.press(screen.getByRole('button', { name: 'Resend now' }));
  const pass = (seconds: number) => act(() => void jest.advanceTimersByTime(seconds * 1000));

  screen.getByText('00:60');
  pass(51);
  screen.getByText('00:9');
  resend();
  expect(onResend).not.toHaveBeenCalled();
  pass(20);
  screen.getByText('00:0');
  resend();
  screen.getByText('00:59');
  resend();
  expect(onResend).toHaveBeenCalledTimes(1);
});
