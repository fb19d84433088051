import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCitySearch } from '@/hooks/useCitySearch';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, scaledFont } from '@/theme/scaling';
import { SearchBox } from './SearchHeader';

/** Fetches the city suggestions for a `CityList` below it. */
export function SearchHeaderCity() {
  const [text, setText] = useState('');
  const { search } = useCitySearch();
  const onSearchInput = (typed: string) => {
    setText(typed);
    search(typed);
  };

  return (
    <View style={styles.strip}>
      <SearchBox placeholder="Search City" value={text} onChangeText={onSearchInput} inputStyle={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { padding: commonLayouts.sideMargin, paddingBottom: heightPixels(8), backgroundColor: colors.white },
  text: { fontSize: scaledFont(15) },
});
