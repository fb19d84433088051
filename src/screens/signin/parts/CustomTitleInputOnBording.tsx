import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { CustomTextInputWithTitle } from '@/components/inputs/CustomTextInputWithTitle';
import { CustomTitleInputOnBordingstyles as styles } from '@/components/styles/CustomTitleInputOnBording.styles';
import { type CountryRecord, defaultCountry } from '@/constants/countries';
import { colors } from '@/theme/colors';
import { errorFor, type FieldError, isNumeric } from '@/utils/validation';
import { NewLoginstaticNumbers } from '../styles';

interface CustomTitleInputOnBordingProps {
  title?: string;
  countryCode: CountryRecord;
  value: string;
  placeholder: string;
  onChangeText: (text: string) => void;
  onCountryPress: () => void;
  onInputFocus?: () => void;
  onInputBlur?: () => void;
  error: FieldError;
}

/** A country picker with a mobile number field for India, or an email field for other countries. */
export function CustomTitleInputOnBording(props: CustomTitleInputOnBordingProps) {
  const { title, countryCode, value, placeholder, onChangeText, onCountryPress, onInputFocus, onInputBlur } = props;
  const field = {
    value,
    multiline: false,
    onFocus: onInputFocus,
    onPressIn: onInputFocus,
    onBlur: onInputBlur,
    error: errorFor(props.error, title ?? placeholder),
  };

  return (
    <>
      {title !== undefined && <CustomText style={styles.mobileNum}>{title}</CustomText>}
      <View style={styles.numberBox}>
        <Touch
          label={`Country: ${countryCode.countryFullName}`}
          style={styles.countryViewContainer}
          onPress={onCountryPress}
        >
          <Picture source={countryCode.flagImage} contentFit="cover" style={styles.imageStyle} />
          <CustomText style={styles.countryCodeTextStyle}>{countryCode.code}</CustomText>
          <ChevronDown size={16} color={colors.textGrey} />
        </Touch>
        <View style={styles.inputContainer}>
          {countryCode.code === defaultCountry.code ? (
            <CustomTextInputWithTitle
              {...field}
              title="Mobile Number"
              placeholder={placeholder}
              keyboardType="number-pad"
              maxLength={NewLoginstaticNumbers.mobileLength}
              onChangeText={text => !isNumeric(text) && onChangeText(text)}
            />
          ) : (
            <CustomTextInputWithTitle
              {...field}
              title="E-mail"
              placeholder="Enter Your Email"
              keyboardType="email-address"
              autoCapitalize="none"
              autoCorrect={false}
              onChangeText={onChangeText}
            />
          )}
        </View>
      </View>
    </>
  );
}
