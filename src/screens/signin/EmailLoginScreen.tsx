import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { textPlaceholder } from '@/constants/formTexts';
import type { ScreenProps } from '@/navigation';
import { isYes } from '@/services/envelope';
import { useAppSelector, useAppStore } from '@/state';
import { requestNewEmailLogin } from '@/state/auth/slice';
import { colors } from '@/theme/colors';
import { finishSignIn } from './finishSignIn';
import { AuthButton } from '@/components/auth/AuthButton';
import { AuthField } from './parts/AuthField';
import { AuthFrame } from '@/components/auth/AuthFrame';
import { SignUpTextTitle } from './parts/SignUpTextTitle';
import { NewLoginstyles as styles } from './styles';

export function EmailLoginScreen({ navigation }: ScreenProps<'EmailLoginScreen'>) {
  const store = useAppStore();
  const login = useAppSelector(state => state.authReducer.emailLogindata);
  const [form, setForm] = useState({ email: '', password: '' });
  const [isEmailMissing, setIsEmailMissing] = useState(false);

  const enter = useEffectEvent((isNew: boolean) => {
    const { email } = form;
    const openMoreDetails = () =>
      navigation.reset({ index: 0, routes: [{ name: 'MoreDetailsScreen', params: { email } }] });
    finishSignIn(store, { next: isNew ? openMoreDetails : undefined });
  });
  useEffect(() => {
    if (login?.refresh_token) enter(isYes(login.register));
  }, [login]);

  const submit = () => {
    setIsEmailMissing(form.email === '');
    if (form.email === '') return;
    Keyboard.dismiss();
    store.dispatch(requestNewEmailLogin({ email: form.email.toLowerCase(), password: form.password }));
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
      <AuthButton title={textPlaceholder.sendOtp} onPress={submit} />
      <AuthButton title="LOGIN WITH MOBILE" isWhite onPress={() => navigation.goBack()} />
    </AuthFrame>
  );
}
