import X from 'lucide-react-native/icons/x';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCitySearch } from '@/hooks/useCitySearch';
import { useAppDispatch, useAppSelector } from '@/state';
import { clearStateList, getStateList } from '@/state/inquiry/slice';
import { clearSearchCities } from '@/state/product/slice';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { sameId } from '@/utils/records';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';
import { IconButton } from '../buttons/IconButton';
import { CustomTextInput } from '../inputs/CustomTextInput';
import { type LocationChoice, type LocationList, type Place, placeOfCity, placeOfState } from './useLocationChoice';

interface LocationFieldsProps {
  /** From `useLocationChoice`, kept by the parent so that it outlives a sheet. */
  choice: LocationChoice;
  placeholders: Record<LocationList, string>;
  /** Shown under a field. */
  hints?: Partial<Record<LocationList, string>>;
  /** Picking a place that is already chosen removes it. */
  toggles?: boolean;
  /** A field drops its text when it loses focus. */
  clearsOnBlur?: boolean;
}

const order = ['states', 'include', 'exclude'] as const;
const noTexts = { states: '', include: '', exclude: '' };

/** Search fields for a seller's states and included and excluded cities. Renders plain rows: the parent scrolls. */
export function LocationFields({ choice, placeholders, hints, toggles, clearsOnBlur }: LocationFieldsProps) {
  const dispatch = useAppDispatch();
  const states = useAppSelector(state => state.inquiryReducer.stateLists);
  const citySearch = useCitySearch();
  const [texts, setTexts] = useState(noTexts);
  // Both city fields share one list of suggestions.
  const [cityField, setCityField] = useState<LocationList>();
  // Not reset on blur: in a browser, pressing a suggestion blurs its input first.
  const [lastFocused, setLastFocused] = useState<LocationList>();

  // Other screens use the same store lists.
  useEffect(() => {
    const clear = () => [clearStateList(), clearSearchCities()].forEach(action => dispatch(action));
    clear();
    return clear;
  }, [dispatch]);

  const setText = (list: LocationList, text: string) => setTexts(current => ({ ...current, [list]: text }));

  const search = (list: LocationList, text: string) => {
    setText(list, text);
    if (list === 'states') return void dispatch(text ? getStateList(text) : clearStateList());
    if (list !== cityField) citySearch.clear();
    setCityField(list);
    citySearch.search(text);
  };

  const remove = (list: LocationList, { id }: Place) =>
    choice.setList(
      list,
      choice.lists[list].filter(place => !sameId(place.id, id)),
    );

  const pick = (list: LocationList, place: Place) => {
    const chosen = choice.lists[list];
    if (!chosen.some(({ id }) => sameId(id, place.id))) choice.setList(list, [...chosen, place]);
    else if (toggles) remove(list, place);
    search(list, '');
  };

  const suggestionsOf = (list: LocationList) => {
    if (list === 'states') return states.map(placeOfState);
    return list === cityField && list === (lastFocused ?? list) ? citySearch.cities.map(placeOfCity) : [];
  };

  return (
    <View style={styles.fields}>
      {order.map(list => (
        <View key={list} role="group" aria-label={placeholders[list]} style={styles.field}>
          <CustomTextInput
            placeholder={placeholders[list]}
            aria-label={placeholders[list]}
            autoCorrect={false}
            value={texts[list]}
            onChangeText={text => search(list, text)}
            onFocus={() => setLastFocused(list)}
            onBlur={() => clearsOnBlur && setText(list, '')}
            style={styles.input}
          />
          <Chips places={choice.lists[list]} onRemove={place => remove(list, place)} />
          <Suggestions places={suggestionsOf(list)} onPick={place => pick(list, place)} />
          {!!hints?.[list] && (
            <CustomText size={11} weight="Regular" color={colors.cyanBlue}>
              {hints[list]}
            </CustomText>
          )}
        </View>
      ))}
    </View>
  );
}

const Chips = ({ places, onRemove }: { places: Place[]; onRemove: (place: Place) => void }) =>
  places.length > 0 && (
    <View style={styles.chips}>
      {places.map(place => (
        <View key={place.id} style={styles.chip}>
          <IconButton label={`Remove ${place.name}`} size={crossSize} onPress={() => onRemove(place)}>
            <X size={crossSize} color={colors.darkBlue} />
          </IconButton>
          <CustomText size={12} weight="Regular" color={colors.darkBlue}>
            {place.name}
          </CustomText>
        </View>
      ))}
    </View>
  );

const Suggestions = ({ places, onPick }: { places: Place[]; onPick: (place: Place) => void }) =>
  places.length > 0 && (
    <View style={styles.suggestions}>
      {places.map((place, index) => (
        <Touch key={place.id} style={[styles.suggestion, index > 0 && styles.divided]} onPress={() => onPick(place)}>
          <CustomText size={14} weight="Regular" color={colors.darkBlue}>
            {place.label}
          </CustomText>
        </Touch>
      ))}
    </View>
  );

const crossSize = 14;

const styles = StyleSheet.create({
  fields: { gap: heightPixels(16) },
  field: { gap: heightPixels(8) },
  input: { minHeight: heightPixels(48), backgroundColor: colors.white },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: widthPixels(8) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(6),
    paddingHorizontal: widthPixels(10),
    paddingVertical: heightPixels(6),
    borderRadius: 6,
    backgroundColor: colors.yellow,
  },
  suggestions: { borderRadius: 8, backgroundColor: colors.inputBackground },
  suggestion: { minHeight: 44, justifyContent: 'center', paddingHorizontal: widthPixels(12) },
  divided: { borderTopWidth: 1, borderColor: colors.borderGrey },
});
