import { expect, jest, test } from '@jest/globals';
import { fireEvent, screen } from '@testing-library/react-native';

import type { ScreenProps } from '@/navigation';
import { setProfileData } from '@/state/auth/slice';
import { appStore } from '@/state/store';
import { pressText, renderWithStore } from '../../../test/render';
import { receivedAt, replies } from '../../../test/server';
import { SellerSignUpScreen } from './SellerSignUpScreen';

const PATH = 'restapi/seller_registration';

test('a business is registered in three steps that keep what was typed', async () => {
  const goBack = jest.fn();
  const profile = { default_mobile: '+919', co_name: 'Tubes', default_email: 'a@b.in', name: 'Ro', pincode: '411026' };
  appStore.dispatch(setProfileData({ userid: 7, profile_id: 1, user_image: 'PNG', ifmanu: true, ...profile }));
  renderWithStore(
    <SellerSignUpScreen {...({ navigation: { goBack } } as unknown as ScreenProps<'SellerSignUpScreen'>)} />,
  );

  pressText('Manufacture');
  expect(screen.queryByText('CONTINUE')).toBeNull();
  pressText('Wholesaler');
  pressText('CONTINUE');

  pressText('CONTINUE');
  expect(screen.getByText('First Line Address* should not be empty')).toBeTruthy();
  fireEvent.changeText(screen.getByPlaceholderText('First Line Address*'), 'Plot 14');
  expect(screen.queryByText(/should not be empty/)).toBeNull();
  fireEvent.changeText(screen.getByPlaceholderText('Second Line(Optional)'), 'Bhosari');
  pressText('CONTINUE');
  fireEvent.press(screen.getByLabelText('Back'));
  expect(screen.getByPlaceholderText('First Line Address*').props.value).toBe('Plot 14');
  pressText('CONTINUE');

  replies[PATH] = { status_code: 200, msg: 'Saved', data: {} };
  pressText('FINISH');
  await screen.findByText(/^Congratulations/);
  expect(appStore.getState().sellerReducer.sellerRegistrationResponse).toEqual({});
  expect(goBack).not.toHaveBeenCalled();
  pressText('OK');
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(receivedAt(PATH)[0].body).toEqual({
    ...{ mobile: '+919', name: 'Ro', co_name: 'Tubes', email: 'a@b.in', pincode: '411026', address: 'Plot 14' },
    ...{ gst_no: '', cin_no: '', udyam_no: '', logistic: false, co_logo: 'PNG' },
    ...{
      ifimporter: false,
      ifexporter: false,
      ifmanu: false,
      ifretailer: false,
      ifsupplier: false,
      ifwholesaler: true,
    },
  });
});
