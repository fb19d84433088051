import { useState } from 'react';
import { Keyboard, View } from 'react-native';

import { AuthButton } from '@/components/auth/AuthButton';
import { AuthFrame } from '@/components/auth/AuthFrame';
import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { textPlaceholder } from '@/constants/formTexts';
import { useRequest } from '@/hooks/useRequest';
import type { ScreenProps } from '@/navigation';
import { isYes } from '@/services/envelope';
import { useAppStore } from '@/state';
import { requestNewEmailLogin } from '@/state/auth/slice';
import { colors } from '@/theme/colors';
import { finishSignIn } from './finishSignIn';
import { AuthField } from './parts/AuthField';
import { SignUpTextTitle } from './parts/SignUpTextTitle';
import { NewLoginstyles as styles } from './styles';

export function EmailLoginScreen({ navigation }: ScreenProps<'EmailLoginScreen'>) {
  const store = useAppStore();
  const { send } = useRequest();
  const [form, setForm] = useState({ email: '', password: '' });
  const [isEmailMissing, setIsEmailMissing] = useState(false);

  const submit = async () => {
    const { email, password } = form;
    setIsEmailMissing(email === '');
    if (email === '') return;
    Keyboard.dismiss();
    const { status } = await send(requestNewEmailLogin({ email: email.toLowerCase(), password }));
    // Accepted credentials are not enough: this is stored only once the profile has loaded too.
    const login = store.getState().authReducer.emailLogindata;
    if (status !== 'success' || !login?.refresh_token) return;
    const openMoreDetails = () =>
      navigation.reset({ index: 0, routes: [{ name: 'MoreDetailsScreen', params: { email } }] });
    finishSignIn(store, { next: isYes(login.register) ? openMoreDetails : undefined });
  };

  return (
    <AuthFrame heading={<SignUpTextTitle />} version="always">
      <View style={styles.fields}>
        <AuthField
          placeholder="Enter Email"
          keyboardType="email-address"
          value={form.email}
          onChangeText={text => setForm({ ...form, email: text.trim() })}
          errorMessage={isEmailMissing && 'Please Enter Register Email Id'}
        />
        <AuthField
          placeholder="Password"
          secureTextEntry
          value={form.password}
          onChangeText={password => setForm({ ...form, password })}
        />
      </View>
      <Touch style={styles.link} onPress={() => navigation.navigate('ForgotPasswordScreen')}>
        <CustomText size={14} weight="Regular" color={colors.black}>
          Forgot password?
        </CustomText>
      </Touch>
      <AuthButton title={textPlaceholder.sendOtp} onPress={() => void submit()} />
      <AuthButton title="LOGIN WITH MOBILE" isWhite onPress={() => navigation.goBack()} />
    </AuthFrame>
  );
}
