import { expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { Dialogs } from '@/components/overlays/Dialogs';
import { press, pressText, renderScreen } from '../../../test/render';
import { ok, replies } from '../../../test/server';
import { OvAssistanceScreen } from './OvAssistanceScreen';

test.each([
  ['"Ok"', () => press('Ok')],
  ['the back key', () => fireEvent(screen.getByText('We will call you'), 'requestClose')],
])('%s leaves a form that was sent', async (_, confirm) => {
  replies['restapi/ov_assistance_new/'] = ok([], { msg: 'We will call you' });
  const goBack = jest.fn();
  renderScreen(
    <>
      <OvAssistanceScreen navigation={{ isFocused: () => true, goBack } as never} route={{} as never} />
      <Dialogs />
    </>,
  );
  fireEvent.press(screen.getByRole('combobox'));
  pressText('Listing');
  fireEvent.changeText(screen.getByLabelText(/^Description/), 'x'.repeat(75));
  press('Submit');
  await screen.findByText('We will call you');
  await act(async () => confirm());
  await waitFor(() => expect(goBack).toHaveBeenCalledTimes(1));
});
