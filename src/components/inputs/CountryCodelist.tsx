import { StyleSheet } from 'react-native';

import type { CountryRecord } from '@/constants/countries';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { CustomFlatList } from '../base/containers';
import { CustomText } from '../base/CustomText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';

interface CountryCodelistProps {
  data: CountryRecord[];
  country?: CountryRecord;
  setCountry: (country: CountryRecord) => void;
  onCountrySelect: () => void;
}

export const CountryCodelist = ({ data, setCountry, onCountrySelect }: CountryCodelistProps) => (
  <CustomFlatList
    data={data}
    keyExtractor={row => row.country}
    renderItem={({ item }) => (
      <Touch
        style={styles.button}
        android_ripple={{ color: colors.pbrGrey, radius: commonLayouts.rippleRadius }}
        onPress={() => {
          setCountry(item);
          onCountrySelect();
        }}
      >
        <Picture source={item.flagImage} style={styles.flag} />
        <CustomText numberOfLines={1} style={styles.code}>
          {item.code}
        </CustomText>
        <CustomText size={18} style={styles.name}>
          {item.countryFullName}
        </CustomText>
      </Touch>
    )}
  />
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 44,
    gap: widthPixels(10),
    paddingHorizontal: widthPixels(16),
    paddingVertical: heightPixels(7),
  },
  flag: { width: '5%', aspectRatio: 1.5 },
  code: { width: '18%', fontSize: scaledFont(18) },
  name: { flex: 1 },
});

/** @public */
export { styles as CountryCodeListstyles };
