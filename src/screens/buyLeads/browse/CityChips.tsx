import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touch } from '@/components/base/Touch';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { LeadText } from '../parts/LeadText';

const collapsedCount = 5;

interface CityChipsProps {
  /** Hidden rather than unmounted during a search, so that the chips stay expanded. */
  isShown: boolean;
  selected?: string;
  /** Called without a city for "All results". */
  cityPress: (city?: string) => void;
}

export function CityChips({ isShown, selected, cityPress }: CityChipsProps) {
  const counts = useAppSelector(state => state.inquiryReducer.responseBuyLeadSearch.city_data);
  const [showsAll, setShowsAll] = useState(false);
  const cities = Object.entries(counts ?? {});
  if (!isShown || cities.length === 0) return null;

  return (
    <View style={styles.chips}>
      <LeadText weight="SemiBold" color={colors.darkBlue}>
        Location:
      </LeadText>
      <Chip title="All results" isSelected={!selected} onPress={() => cityPress()} />
      {(showsAll ? cities : cities.slice(0, collapsedCount)).map(([city, count]) => (
        <Chip key={city} title={`${city}(${count})`} isSelected={city === selected} onPress={() => cityPress(city)} />
      ))}
      {cities.length > collapsedCount && (
        <Touch hitSlop={4} aria-expanded={showsAll} style={styles.chip} onPress={() => setShowsAll(!showsAll)}>
          <LeadText weight="SemiBold" color={tones.linkBlue}>
            {showsAll ? 'VIEW LESS' : 'VIEW MORE'}
          </LeadText>
        </Touch>
      )}
    </View>
  );
}

const Chip = ({ title, isSelected, onPress }: { title: string; isSelected: boolean; onPress: () => void }) => (
  <Touch
    role="radio"
    aria-checked={isSelected}
    hitSlop={4}
    style={[styles.chip, isSelected && styles.selected]}
    onPress={onPress}
  >
    <LeadText color={isSelected ? colors.white : colors.darkBlue}>{title}</LeadText>
  </Touch>
);

const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: widthPixels(8),
    marginTop: heightPixels(14),
    marginHorizontal: commonLayouts.sideMargin,
  },
  chip: {
    paddingHorizontal: widthPixels(12),
    paddingVertical: heightPixels(6),
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.inputBorderGrey,
  },
  selected: { borderColor: colors.blue, backgroundColor: colors.blue },
});
