import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet, View } from 'react-native';

import type { CountryRecord } from '@/constants/countries';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { errorFor, type FieldError, isNumeric } from '@/utils/validation';
import { CustomText } from '../base/CustomText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { CustomTextInput } from './CustomTextInput';

interface TitleInputCountryProps {
  title?: string;
  placeholder?: string;
  countryCode: CountryRecord;
  onCountryPress?: () => void;
  value?: string;
  /** Called with digits only. */
  onChangeText?: (text: string) => void;
  onInputFocus?: () => void;
  onInputBlur?: () => void;
  error?: FieldError | null;
}

export function TitleInputCountry(props: TitleInputCountryProps) {
  const { title, placeholder = '', countryCode, onCountryPress, onInputFocus, onInputBlur, error } = props;

  return (
    <>
      {title && <CustomText style={styles.title}>{title}</CustomText>}
      <View style={styles.row}>
        <Touch
          label={`Country: ${countryCode.countryFullName}`}
          android_ripple={{ color: colors.black, radius: commonLayouts.rippleRadius }}
          style={styles.country}
          onPress={onCountryPress}
        >
          <Picture source={countryCode.flagImage} style={styles.flag} />
          <CustomText style={styles.code}>{countryCode.country}</CustomText>
          <ChevronDown size={numbers.caretSize} color={colors.textGrey} />
        </Touch>
        <View style={styles.field}>
          <CustomTextInput
            aria-label={title ?? placeholder}
            placeholder={placeholder}
            keyboardType="number-pad"
            maxLength={10}
            value={props.value}
            onChangeText={text => !isNumeric(text) && props.onChangeText?.(text)}
            onFocus={onInputFocus}
            onPressIn={onInputFocus}
            onBlur={onInputBlur}
            error={errorFor(error, title ?? placeholder)}
            style={styles.input}
          />
        </View>
      </View>
    </>
  );
}

const numbers = {
  titleFontSize: heightPixels(12),
  country: { height: heightPixels(56), width: widthPixels(92), borderWidth: heightPixels(1) },
  flagWidth: widthPixels(25),
  codeFontSize: widthPixels(12),
  caretSize: heightPixels(20),
  input: { height: heightPixels(56), borderWidth: heightPixels(1) },
};

const styles = StyleSheet.create({
  title: {
    alignSelf: 'stretch',
    fontFamily: fonts.SemiBold,
    fontSize: numbers.titleFontSize,
    color: colors.cyanBlue,
  },
  row: { flexDirection: 'row', width: '100%', gap: widthPixels(5) },
  country: {
    ...numbers.country,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: widthPixels(8),
    borderRadius: 7,
    borderColor: colors.inputBorderGrey,
    overflow: 'hidden',
  },
  flag: { width: numbers.flagWidth, aspectRatio: 1.5 },
  code: { flex: 1, textAlign: 'center', fontSize: numbers.codeFontSize },
  field: { flex: 1 },
  input: { ...numbers.input, width: '100%', borderRadius: 10 },
});

/** @public */
export { numbers as TitleInputCountrystaticNumber, styles as TitleInputCountrystyles };
