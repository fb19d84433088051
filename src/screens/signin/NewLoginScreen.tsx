import { useEffect, useState } from 'react';
import type { Action } from 'redux';

import { AuthButton } from '@/components/auth/AuthButton';
import { AuthFrame } from '@/components/auth/AuthFrame';
import { ErrorText } from '@/components/inputs/CustomTextInput';
import { ModalPopup } from '@/components/overlays/ModalPopup';
import { UpdateAppComponent } from '@/components/overlays/UpdateAppComponent';
import { defaultCountry } from '@/constants/countries';
import { textPlaceholder, titlePlaceholders } from '@/constants/formTexts';
import { NOTIFICATION_REQUIRE_MSG } from '@/constants/options';
import { useRequest } from '@/hooks/useRequest';
import { useUpdatePrompt } from '@/hooks/useUpdatePrompt';
import type { ScreenProps } from '@/navigation';
import { apiConstant, BASE_URL_PREPROD } from '@/services/endpoints';
import { isYes } from '@/services/envelope';
import { useAppDispatch, useAppSelector } from '@/state';
import { requestSendEmailOtp, requestSendOtp } from '@/state/auth/slice';
import { requestgetVersion } from '@/state/home/slice';
import { analyticsTracker } from '@/utils/analytics';
import { setDeviceInMemory } from '@/utils/deviceFacts';
import {
  type FieldError,
  noFieldError,
  validateEmail,
  validateMobileNumber,
  type ValidationResult,
} from '@/utils/validation';
import { CountrySheet } from './parts/CountrySheet';
import { CustomTitleInputOnBording } from './parts/CustomTitleInputOnBording';
import { PermissionModalPopup } from './parts/PermissionModalPopup';
import { SignUpTextTitle } from './parts/SignUpTextTitle';
import { NewLoginstyles as styles } from './styles';
import { useNotificationGate } from './useNotificationGate';

const loginPage = { page_name: 'Login Page' };

export function NewLoginScreen({ navigation }: ScreenProps<'LoginScreen'>) {
  const dispatch = useAppDispatch();
  const { send } = useRequest();
  const otpResponse = useAppSelector(state => state.authReducer.otpResponse);
  const [country, setCountry] = useState(defaultCountry);
  const [isChoosing, setIsChoosing] = useState(false);
  const [mobile, setMobile] = useState('');
  const [email, setEmail] = useState('');
  const [error, setError] = useState<FieldError>(noFieldError);
  const updatePrompt = useUpdatePrompt();
  const gate = useNotificationGate();
  const isMobile = country.code === defaultCountry.code;

  useEffect(() => void dispatch(requestgetVersion()), [dispatch]);
  useEffect(() => void setDeviceInMemory(), [otpResponse]);

  const requestOtp = async (request: Action) => {
    const { status, response } = await send(request);
    if (status === 'success' && isYes(response.success))
      navigation.navigate('OtpScreen', { mobile: country.code + mobile, email });
  };

  const onSendOtp = () => {
    const dumpOtp = apiConstant.BASE_URL_STAGING === BASE_URL_PREPROD && ({ dump_otp: 1 } as const);
    void requestOtp(requestSendOtp({ mobile: country.code + mobile, ...dumpOtp }));
    analyticsTracker('login_clicked', loginPage);
  };

  const onSendEmailOtp = () => {
    void requestOtp(requestSendEmailOtp(email.toLowerCase(), country.code));
    analyticsTracker('login _clicked', loginPage);
  };

  const check = ({ status, message }: ValidationResult, errorOnTitle: string, next: () => void) => {
    setError(status ? noFieldError : { errorOnTitle, errorDesc: message.replace('STRING', '') });
    if (status) void gate.checkNotificationPermission(next);
  };
  const handleGetStartedForMobile = () => check(validateMobileNumber(mobile), titlePlaceholders.mobileNo, onSendOtp);
  const handleGetStartedForEmail = () => check(validateEmail(email), titlePlaceholders.emailLogin, onSendEmailOtp);

  return (
    <>
      <AuthFrame heading={<SignUpTextTitle isMobile={isMobile} />} version="idle">
        <CustomTitleInputOnBording
          countryCode={country}
          value={isMobile ? mobile : email}
          placeholder={isMobile ? titlePlaceholders.mobileNumber : titlePlaceholders.emailLogin}
          onChangeText={text => {
            setError(noFieldError);
            if (isMobile) setMobile(text);
            else setEmail(text);
          }}
          onCountryPress={() => setIsChoosing(true)}
          error={error}
        />
        <ErrorText style={styles.error}>{error.errorDesc}</ErrorText>
        <AuthButton
          title={textPlaceholder.sendOtp}
          hasArrow
          onPress={isMobile ? handleGetStartedForMobile : handleGetStartedForEmail}
        />
        <AuthButton
          title="LOGIN WITH E-MAIL"
          isWhite
          onPress={() => gate.checkNotificationPermission(() => navigation.navigate('EmailLoginScreen'))}
        />
      </AuthFrame>

      <CountrySheet
        visible={isChoosing}
        onClose={() => setIsChoosing(false)}
        onSelect={chosen => {
          setCountry(chosen);
          setMobile('');
          setEmail('');
          setError(noFieldError);
        }}
      />
      <ModalPopup visible={gate.isBlocked}>
        <PermissionModalPopup
          title="Permission Required"
          desc={NOTIFICATION_REQUIRE_MSG}
          onDonePress={gate.leaveForSettings}
        />
      </ModalPopup>
      <UpdateAppComponent {...updatePrompt} />
    </>
  );
}
