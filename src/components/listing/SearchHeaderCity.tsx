import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCitySearch } from '../../hooks/useCitySearch';
import { colors } from '../../theme/colors';
import { SearchBox } from '../SearchHeader';

/** Asks for the cities that a `CityList` below it shows. */
export function SearchHeaderCity() {
  const [text, setText] = useState('');
  const { search } = useCitySearch();
  const onSearchInput = (typed: string) => {
    setText(typed);
    search(typed);
  };

  return (
    <View style={styles.strip}>
      <SearchBox placeholder="Search City" value={text} onChangeText={onSearchInput} />
    </View>
  );
}

const styles = StyleSheet.create({ strip: { padding: 7, backgroundColor: colors.white } });
