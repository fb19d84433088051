import { type Dispatch, type SetStateAction, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { countryList, type CountryRecord } from '@/constants/countries';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { scaledFont } from '@/theme/scaling';
import { noWebFocus } from '../base/browserStyles';
import { Picture } from '../base/Picture';
import { CustomTextInput, type CustomTextInputProps } from './CustomTextInput';

interface SearchHeaderProps {
  setFilterCountryList: Dispatch<SetStateAction<CountryRecord[]>>;
}

export function SearchHeader({ setFilterCountryList }: SearchHeaderProps) {
  const [text, setText] = useState('');
  const search = (typed: string) => {
    setText(typed);
    setFilterCountryList(() =>
      countryList.filter(row => row.countryFullName.toUpperCase().includes(typed.toUpperCase())),
    );
  };

  return (
    <View style={styles.block}>
      <SearchBox placeholder="Search Country" value={text} onChangeText={search} />
    </View>
  );
}

interface SearchBoxProps extends Omit<CustomTextInputProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

/** A bordered input with a search icon. */
export const SearchBox = ({ style, inputStyle, ...input }: SearchBoxProps) => (
  <View style={[styles.row, style]}>
    <Picture source={images.search} style={styles.image} />
    <View style={styles.field}>
      <CustomTextInput {...input} style={[styles.input, noWebFocus, inputStyle]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { padding: 7, backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: `${colors.inputBorderColor}40`,
  },
  image: { width: '5%', aspectRatio: 1, margin: 10 },
  field: { flex: 1 },
  input: { borderWidth: 0, fontSize: scaledFont(18), textAlignVertical: 'center', paddingHorizontal: 0 },
});
