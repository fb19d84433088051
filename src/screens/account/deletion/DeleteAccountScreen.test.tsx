import { afterEach, expect, test } from '@jest/globals';
import { fireEvent, screen } from '@testing-library/react-native';

import { navigation, press, pressText, renderScreen } from '../../../../test/render';
import { received } from '../../../../test/server';
import { resetStore } from '../../../../test/store';
import { DeleteAccountScreen } from './DeleteAccountScreen';

afterEach(resetStore);

// The test server accepts every request with an empty `msg`.
test('accepted requests move on without a message, and a malformed code is not sent', async () => {
  renderScreen(<DeleteAccountScreen navigation={navigation} route={{} as never} />);
  pressText('Others');
  fireEvent.changeText(screen.getByLabelText('Please Specify'), 'Dropped with its reason');
  pressText('Others', 'Do not want to Continue with Orvanta');
  press('Submit');

  const code = await screen.findByLabelText('Enter Otp');
  fireEvent.changeText(code, '12.4');
  press('Submit');
  expect(screen.getByRole('alert')).toHaveTextContent('OTP must be numeric value');
  fireEvent.changeText(code, '٠१23');
  press('Submit');

  await screen.findByText('OTP Verified');
  expect(received.map(({ body }) => body)).toMatchObject([
    { send_otp: true },
    { otp: '0123', reason: ['Do not want to Continue with Orvanta'], extra_details: '' },
  ]);
});
