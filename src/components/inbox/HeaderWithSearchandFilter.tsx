import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Heading } from '../base/Heading';
import { Touch } from '../base/Touch';
import { BackButton } from '../buttons/BackButton';
import { IconButton } from '../buttons/IconButton';
import { SearchBox } from '../inputs/SearchHeader';
import {
  FilterComponent,
  type HeaderFilterSheetProps,
  type ListHeaderFilter,
  NewFilterBuyLeadComponent,
  NewFilterComponent,
} from './HeaderFilterSheets';

interface HeaderWithSearchandFilterProps extends Pick<HeaderFilterSheetProps, 'refRBSheet'> {
  headerName: string;
  /** Shows the back button. */
  onHeaderPress?: () => void;
  /** Shows the current plan pill. */
  onBuyLeadPlan?: () => void;
  planTitle?: string;
  /** The search text. Without it the input is uncontrolled. */
  searchMethod?: string;
  setSearchValue?: (text: string) => void;
  /** Each flag adds a filter button with its own sheet, which the parent opens through `refRBSheet`. */
  showfilter?: boolean;
  newShowFilter?: boolean;
  newShowBuyLeadFilter?: boolean;
  onFilterPress?: () => void;
  onNewFilterPress?: () => void;
  onNewBuyLeadFilterPress?: () => void;
  filterJson?: ListHeaderFilter;
  setFilterJson?: (filter: ListHeaderFilter) => void;
  style?: StyleProp<ViewStyle>;
}

const filters = [
  { on: 'showfilter', press: 'onFilterPress', icon: images.filterNewLongHeader, FilterSheet: FilterComponent },
  { on: 'newShowFilter', press: 'onNewFilterPress', icon: images.NewFilter, FilterSheet: NewFilterComponent },
  {
    on: 'newShowBuyLeadFilter',
    press: 'onNewBuyLeadFilterPress',
    icon: images.NewFilter,
    FilterSheet: NewFilterBuyLeadComponent,
  },
] as const;

/** Header for the conversation, call and requirement lists. */
export function HeaderWithSearchandFilter(props: HeaderWithSearchandFilterProps) {
  const { headerName, onHeaderPress, onBuyLeadPlan, planTitle, searchMethod, setSearchValue } = props;
  const { refRBSheet, filterJson, setFilterJson } = props;
  const shown = filters.filter(({ on }) => props[on]);

  return (
    <View style={[styles.header, props.style]}>
      <View style={styles.titleRow}>
        {onHeaderPress && <BackButton size={widthPixels(30)} onPress={onHeaderPress} />}
        <Heading numberOfLines={1} size={18} weight="Medium" style={styles.title}>
          {headerName}
        </Heading>
        {onBuyLeadPlan && (
          <Touch activeOpacity={1} style={styles.plan} onPress={onBuyLeadPlan}>
            <CustomText size={11} weight="Regular" color={colors.darkBlue} style={styles.planLabel}>
              Current Plan:
            </CustomText>
            <CustomText size={11} weight="Medium" color={colors.starRed} style={styles.planTitle}>
              {planTitle}
            </CustomText>
          </Touch>
        )}
      </View>
      <View style={styles.searchRow}>
        <SearchBox
          placeholder={`Search in ${headerName}`}
          value={searchMethod}
          onChangeText={setSearchValue}
          style={[styles.search, shown.length > 0 && styles.narrowSearch]}
          inputStyle={styles.searchText}
        />
        {shown.map(({ on, press, icon }) => (
          <IconButton
            key={on}
            label="Filter"
            source={icon}
            FallbackIcon={SlidersHorizontal}
            style={styles.filter}
            onPress={props[press]}
          />
        ))}
      </View>
      {shown.map(({ on, FilterSheet }) => (
        <FilterSheet
          key={on}
          refRBSheet={refRBSheet}
          title="Buy Trade Leads Filters"
          filter={filterJson}
          setFilter={setFilterJson}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: heightPixels(111),
    borderBottomWidth: 1,
    borderColor: colors.borderGrey,
    backgroundColor: colors.white,
  },
  titleRow: {
    height: heightPixels(56),
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(8),
    paddingHorizontal: commonLayouts.sideMargin,
  },
  title: { flex: 1 },
  plan: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.borderGrey,
  },
  planLabel: {
    paddingHorizontal: widthPixels(8),
    paddingVertical: heightPixels(5),
    backgroundColor: colors.lightgrey,
  },
  planTitle: { paddingHorizontal: widthPixels(8) },
  searchRow: { flexDirection: 'row', gap: widthPixels(10), paddingHorizontal: commonLayouts.sideMargin },
  search: {
    width: widthPixels(328),
    height: heightPixels(50),
    borderColor: colors.inputBorderGrey,
    backgroundColor: colors.white,
  },
  narrowSearch: { width: widthPixels(270) },
  searchText: { fontSize: scaledFont(14) },
  filter: {
    width: widthPixels(48),
    height: heightPixels(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.inputBorderGrey,
  },
});
