import { useState } from 'react';
import { View } from 'react-native';

import { AuthButton } from '@/components/auth/AuthButton';
import { AuthFrame, AuthTitle } from '@/components/auth/AuthFrame';
import { CustomText } from '@/components/base/CustomText';
import { useRequest } from '@/hooks/useRequest';
import type { ScreenProps } from '@/navigation';
import { isYes } from '@/services/envelope';
import { useAppDispatch, useAppSelector } from '@/state';
import {
  clearCreateNewPassword,
  clearForgotPasswordEmailOtp,
  clearForgotPasswordVerifyOtp,
  requestCreateNewPassword,
} from '@/state/auth/slice';
import { colors } from '@/theme/colors';
import { AuthField } from './parts/AuthField';
import { NewLoginstyles as styles } from './styles';

const minLength = 8;
const maxLength = 15;

export function SetNewPasswordScreen({ navigation }: ScreenProps<'SetNewPasswordScreen'>) {
  const dispatch = useAppDispatch();
  const { send } = useRequest();
  const proof = useAppSelector(state => state.authReducer.forgotVerifyOtpResponse);
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [error, setError] = useState<'length' | 'mismatch'>();

  const submit = async () => {
    if (password.length < minLength) return setError('length');
    if (password !== confirmation) return setError('mismatch');
    const { otp_verified = false, userid = 0 } = proof ?? {};
    const { status, response } = await send(
      requestCreateNewPassword({ confirm_new_password: confirmation, new_password: password, otp_verified, userid }),
    );
    if (status !== 'success' || !isYes(response.success)) return;
    [clearCreateNewPassword(), clearForgotPasswordEmailOtp(), clearForgotPasswordVerifyOtp()].forEach(dispatch);
    navigation.popTo('EmailLoginScreen');
  };

  return (
    <AuthFrame
      logo="OnBordingOvLogo"
      heading={<AuthTitle title="Password" text="Please Enter your desired new password" />}
      version="idle"
    >
      <CustomText role="heading" size={20} weight="Medium" color={colors.containsBlue} style={styles.subHeading}>
        Set New Password
      </CustomText>
      <View style={styles.fields}>
        <AuthField
          placeholder="Password"
          secureTextEntry
          maxLength={maxLength}
          value={password}
          onChangeText={text => setPassword(text.trim())}
          errorMessage={error === 'length' && 'Please create password atleast 8 charector'}
        />
        <AuthField
          placeholder="Confirm Password"
          secureTextEntry
          maxLength={maxLength}
          value={confirmation}
          onChangeText={text => setConfirmation(text.trim())}
          errorMessage={error === 'mismatch' && 'Current password and Confirm password should be same'}
        />
      </View>
      <AuthButton title="SET PASSWORD" hasArrow onPress={() => void submit()} />
      <View style={styles.hints}>
        <CustomText size={12} weight="Regular" color={colors.textBlackLight}>
          Length should be between 8-15
        </CustomText>
        <CustomText size={12} weight="Regular" color={colors.textBlackLight}>
          Contain at least 2 characters (a-z) & 2 Numbers (0-9)
        </CustomText>
      </View>
    </AuthFrame>
  );
}
