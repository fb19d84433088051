import { FlatList, StyleSheet, View } from 'react-native';

import type { CityRecord } from '@/services/product';
import { colors } from '@/theme/colors';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';
import { CityListstyles } from './CityList.styles';

export interface CityListProps {
  data: CityRecord[];
  /** The chosen one. */
  city?: CityRecord;
  setCity: (city: CityRecord) => void;
  /** Comes after `setCity`. */
  onCitySelect: (city: CityRecord) => void;
}

/** The suggestions of a city search. */
export const CityList = ({ data, setCity, onCitySelect }: CityListProps) => (
  <FlatList
    data={data}
    keyExtractor={city => String(city.city_id)}
    keyboardShouldPersistTaps="handled"
    nestedScrollEnabled
    ListFooterComponent={<View style={styles.end} />}
    renderItem={({ item }) => (
      <Touch
        android_ripple={{ color: colors.grey }}
        style={CityListstyles.button}
        onPress={() => {
          setCity(item);
          onCitySelect(item);
        }}
      >
        <CustomText style={CityListstyles.text}>{item.optionLabel}</CustomText>
      </Touch>
    )}
  />
);

const styles = StyleSheet.create({ end: { height: 20 } });
