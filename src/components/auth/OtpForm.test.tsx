import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '../../../test/render';
import { OtpForm } from './OtpForm';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('a key that the browser leaves unnamed counts by the text it inserts', () => {
  const onVerify = jest.fn();
  renderScreen(<OtpForm target="+919000000003" onVerify={onVerify} />);
  const press = (cell: number, key: string, text: string) => {
    fireEvent(screen.getByLabelText(`Digit ${cell}`), 'keyPress', { nativeEvent: { key } });
    fireEvent.changeText(screen.getByLabelText(`Digit ${cell}`), text);
  };
  press(1, 'Unidentified', '1');
  press(2, '2', '2');
  press(3, 'Unidentified', '३');
  press(4, 'Unidentified', '5');
  press(4, 'Unidentified', '');
  press(3, 'Unidentified', '34');
  fireEvent.press(screen.getByText('Verify And Proceed'));
  expect(onVerify).toHaveBeenCalledWith('1234');
});

test('the code can be resent when the countdown ends, and again after 59 seconds', () => {
  const onResend = jest.fn();
  renderScreen(<OtpForm target="+919000000003" onVerify={() => {}} onResend={onResend} />);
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
