import { StyleSheet, View } from 'react-native';

import type { CityRecord } from '@/services/product';
import { colors } from '@/theme/colors';
import { CustomFlatList } from '../base/containers';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';
import { CityListstyles } from './CityList.styles';

interface CityListProps {
  data: CityRecord[];
  /** The selected city. */
  city?: CityRecord;
  setCity: (city: CityRecord) => void;
  /** Called after `setCity`. */
  onCitySelect: (city: CityRecord) => void;
}

/** The suggestions of a city search. */
export const CityList = ({ data, setCity, onCitySelect }: CityListProps) => (
  <CustomFlatList
    data={data}
    keyExtractor={city => String(city.city_id)}
    nestedScrollEnabled
    ListFooterComponent={<View style={styles.end} />}
    renderItem={({ item }) => (
      <CityRow
        city={item}
        onPress={() => {
          setCity(item);
          onCitySelect(item);
        }}
      />
    )}
  />
);

/** One suggestion. Inside a scroll view, map these instead of nesting a `CityList`. */
export const CityRow = ({ city, onPress }: { city: CityRecord; onPress: () => void }) => (
  <Touch android_ripple={{ color: colors.grey }} style={CityListstyles.button} onPress={onPress}>
    <CustomText style={CityListstyles.text}>{city.optionLabel}</CustomText>
  </Touch>
);

const styles = StyleSheet.create({ end: { height: 20 } });
