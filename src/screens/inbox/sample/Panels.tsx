import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { SectionTitle } from '@/components/inbox/SectionTitle';
import { CustomTextInput } from '@/components/inputs/CustomTextInput';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { Chip } from './Chip';
import { cities, leadTypes, orderValues, places } from './sampleData';

export const Location = ({ city, setCity }: { city: string; setCity: (city: string) => void }) => (
  <View style={[styles.panel, styles.location]}>
    <View style={styles.places}>
      {places.map(({ name, image }) => (
        <Touch key={name} style={styles.place}>
          <Picture source={image} size={widthPixels(48)} />
          <CustomText size={12} weight="Regular" color={colors.darkBlue}>
            {name}
          </CustomText>
        </Touch>
      ))}
    </View>
    <View style={styles.band}>
      <SectionTitle>Suggested Cities</SectionTitle>
      <View style={styles.searchBox}>
        <View style={styles.fill}>
          <CustomTextInput placeholder="Search City" value={city} onChangeText={setCity} style={styles.input} />
        </View>
        <Picture source={images.RedSearch} size={widthPixels(16)} />
      </View>
    </View>
    <Chips titles={cities.slice(0, 8).map(({ citiType }) => citiType)} />
  </View>
);

export const OrderValue = () => (
  <View style={[styles.panel, styles.orderValue]}>
    <SectionTitle>Order Value</SectionTitle>
    <Chips titles={orderValues.map(({ orderValue }) => orderValue)} />
    <SectionTitle>Lead Type</SectionTitle>
    <Chips titles={leadTypes.map(({ orderValue }) => orderValue)} />
  </View>
);

const Chips = ({ titles }: { titles: string[] }) => (
  <View style={styles.chips}>
    {titles.map((title, index) => (
      <Chip key={index} title={title} />
    ))}
  </View>
);

const { sideMargin } = commonLayouts;

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    width: '100%',
    gap: heightPixels(14),
    padding: sideMargin,
    backgroundColor: colors.white,
    boxShadow: `0 6px 6px ${colors.black}1a`,
  },
  location: { minHeight: heightPixels(330) },
  orderValue: { minHeight: heightPixels(230) },
  places: { flexDirection: 'row' },
  place: { flex: 1, alignItems: 'center', gap: heightPixels(4) },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: -sideMargin,
    paddingHorizontal: sideMargin,
    paddingVertical: heightPixels(8),
    backgroundColor: colors.searchBackGround,
  },
  searchBox: {
    flexDirection: 'row',
    alignItems: 'center',
    width: widthPixels(140),
    paddingHorizontal: widthPixels(8),
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.inputBorderGrey,
    backgroundColor: colors.white,
  },
  fill: { flex: 1 },
  input: {
    height: heightPixels(32),
    minHeight: 0,
    paddingHorizontal: 0,
    paddingVertical: 0,
    borderWidth: 0,
    fontSize: scaledFont(12),
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: widthPixels(8) },
});
