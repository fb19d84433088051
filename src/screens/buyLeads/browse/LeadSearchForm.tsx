import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/Picture';
import { CustomTextInput, ErrorText } from '@/components/inputs/CustomTextInput';
import { DropDown } from '@/components/inputs/DropDown';
import { countryFullName } from '@/constants/countries';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { LeadButton } from '../parts/LeadButton';

const lastDaysOptions = ['7 Days', '15 Days', '1 month', '2 month', '3 month', '6 month', '12 month'].map(
  (label, index) => ({ label, value: String(index + 1) }),
);

/** Named like the params of the search route. */
export interface LeadSearchValues {
  searchText: string;
  countryText: string;
  dayText: string;
}

export function useLeadSearchForm(initial: LeadSearchValues = { searchText: '', countryText: '', dayText: '' }) {
  const [values, setValues] = useState(initial);
  const [showsError, setShowsError] = useState(false);
  const change = (changed: Partial<LeadSearchValues>) => setValues({ ...values, ...changed });
  return { values, change, showsError, setShowsError };
}

interface LeadSearchFormProps {
  form: ReturnType<typeof useLeadSearchForm>;
  /** Called only with a keyword. */
  onSearch: (values: LeadSearchValues) => void;
  placeholder?: string;
  hasDaySearch?: boolean;
}

export function LeadSearchForm({ form, onSearch, placeholder = 'Search', hasDaySearch }: LeadSearchFormProps) {
  const { values, change, showsError, setShowsError } = form;
  const [countryFilter, setCountryFilter] = useState('');

  const searchPress = () => {
    setShowsError(!values.searchText);
    if (!values.searchText) return;
    Keyboard.dismiss();
    onSearch(values);
  };

  return (
    <View style={styles.form}>
      <View>
        <View style={styles.keyword}>
          <CustomTextInput
            aria-label="Keyword"
            placeholder={placeholder}
            returnKeyType="search"
            value={values.searchText}
            onChangeText={searchText => {
              setShowsError(false);
              change({ searchText });
            }}
            onSubmitEditing={searchPress}
            style={styles.input}
          />
          <Picture source={images.MagGlass} size={widthPixels(18)} style={styles.magnifier} />
        </View>
        {showsError && <ErrorText style={styles.error}>Please enter a keyword to search</ErrorText>}
      </View>
      <View style={styles.row}>
        <DropDown
          data={countryFullName}
          valueField="label"
          value={values.countryText}
          onChange={({ label }) => {
            setCountryFilter(label);
            change({ countryText: label });
          }}
          placeholder="Country"
          search="search"
          initialSearch={countryFilter}
          boxStyles={styles.field}
        />
        <DaySelectDropDown
          dayValue={values.dayText}
          setDayValue={dayText => change({ dayText })}
          hasSearch={hasDaySearch}
        />
      </View>
      <LeadButton title="Search" onPress={searchPress} />
    </View>
  );
}

interface DaySelectProps {
  dayValue: string;
  setDayValue: (label: string) => void;
  hasSearch?: boolean;
}

const DaySelectDropDown = ({ dayValue, setDayValue, hasSearch }: DaySelectProps) => (
  <DropDown
    data={lastDaysOptions}
    valueField="label"
    value={dayValue}
    onChange={({ label }) => setDayValue(label)}
    placeholder="Last Days"
    search={hasSearch ? 'search' : undefined}
    boxStyles={styles.field}
  />
);

const fieldHeight = heightPixels(46);

const styles = StyleSheet.create({
  form: { gap: heightPixels(10), paddingHorizontal: commonLayouts.sideMargin },
  keyword: { justifyContent: 'center' },
  input: { minHeight: fieldHeight, paddingLeft: widthPixels(38), backgroundColor: colors.white },
  magnifier: { position: 'absolute', left: widthPixels(12), pointerEvents: 'none' },
  error: { marginTop: heightPixels(4) },
  row: { flexDirection: 'row', gap: widthPixels(10) },
  field: { flex: 1, minHeight: fieldHeight },
});
