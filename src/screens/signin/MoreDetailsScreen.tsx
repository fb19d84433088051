import { useState } from 'react';
import { View } from 'react-native';

import { AuthButton } from '@/components/auth/AuthButton';
import { AuthFrame, AuthTitle } from '@/components/auth/AuthFrame';
import { CustomTextInputWithTitle } from '@/components/inputs/CustomTextInputWithTitle';
import { textPlaceholder } from '@/constants/formTexts';
import { useRequest } from '@/hooks/useRequest';
import { type ScreenProps, startWith } from '@/navigation';
import { requestSaveMoreDetails } from '@/state/auth/slice';
import { firstError, noFieldError, validateEmail, validateMobileNumber, validateName } from '@/utils/validation';
import { MoreDetailsstaticNumbers as numbers, MoreDetailsstyles as styles } from './styles';

/** Asks a new user for a name, and for the email or mobile number that wasn't used to sign in. */
export function MoreDetailsScreen({ route }: ScreenProps<'MoreDetailsScreen'>) {
  const { email: knownEmail = '', mobile: dialCode = '' } = route.params ?? {};
  const isMobileWanted = knownEmail !== '';
  const { send } = useRequest();
  const [name, setName] = useState('');
  const [contact, setContact] = useState('');
  const [error, setError] = useState(noFieldError);

  const submit = async () => {
    const fieldError = firstError(
      ['Name', validateName(name, numbers.longestName)],
      isMobileWanted ? ['Mobile', validateMobileNumber(contact)] : ['Email Address', emailCheck(contact)],
    );
    setError(fieldError ?? noFieldError);
    if (fieldError) return;
    const details = isMobileWanted ? { mobile: dialCode + contact } : { email: contact };
    const { status } = await send(requestSaveMoreDetails({ update: true, name, ...details }));
    if (status === 'success') startWith('HomeNavigation');
  };

  const change = (set: (text: string) => void) => (text: string) => {
    setError(noFieldError);
    set(text);
  };

  return (
    <AuthFrame logo="OnBordingOvLogo" heading={<AuthTitle title="You are almost there!" text="Enter More Details" />}>
      <View style={styles.fields}>
        <View>
          <CustomTextInputWithTitle
            title="Name"
            multiline={false}
            value={name}
            onChangeText={change(setName)}
            error={error}
          />
        </View>
        <View>
          <CustomTextInputWithTitle
            title={isMobileWanted ? 'Mobile' : 'Email Address'}
            keyboardType={isMobileWanted ? 'number-pad' : 'email-address'}
            multiline={false}
            autoCapitalize="none"
            autoCorrect={false}
            value={contact}
            onChangeText={change(setContact)}
            error={error}
          />
        </View>
      </View>
      <AuthButton title={textPlaceholder.submit} hasArrow style={styles.button} onPress={() => void submit()} />
    </AuthFrame>
  );
}

/** The error message names "User" rather than the field. */
function emailCheck(text: string) {
  const { status, message } = validateEmail(text);
  return { status, message: message.replace('STRING', 'User') };
}
