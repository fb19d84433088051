import { type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { alert } from '@/platform/dialogs';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, screenHeight } from '@/theme/scaling';
import { capitalize } from '@/utils/text';
import { CustomScrollView } from '../base/containers';
import { CustomText } from '../base/CustomText';
import { FilterButtons } from '../buttons/FilterButtons';
import { Sheet, type SheetHandle } from '../overlays/Sheet';
import { ChoiceGroup, choices } from './ChoiceGroup';
import { DateRange, noDays } from './DateRange';
import { SectionTitle } from './SectionTitle';

/** A list's filter. The sheets preserve fields that they don't know. */
export interface ListHeaderFilter {
  /** True when nothing is selected. */
  noFilter?: boolean;
  date_from?: string;
  date_to?: string;
  location?: string;
  [field: string]: unknown;
}

export interface HeaderFilterSheetProps {
  refRBSheet?: RefObject<SheetHandle | null>;
  /** The heading of the older sheet. */
  title?: string;
  filter?: ListHeaderFilter;
  setFilter?: (filter: ListHeaderFilter) => void;
}

const location = {
  isOlder: false,
  heading: 'Location',
  options: choices('All', 'Local', 'Domestic', 'Foreign'),
  emptied: { categories: '' },
};

const variants = {
  leads: { ...location, choice: 'location', from: 'date_from', to: 'date_to' },
  inquiries: { ...location, choice: 'city', from: 'from_date', to: 'to_date' },
  /** Also accepts a single date, and reopens empty. */
  regions: {
    isOlder: true,
    heading: 'Preferred Region',
    options: ['All', 'local', 'domestic', 'foreign'].map(value => ({ value, name: capitalize(value) })),
    emptied: { categories: '', city: '' },
    choice: 'buy_leads_type',
    from: 'from_date',
    to: 'to_date',
  },
};

type Variant = (typeof variants)[keyof typeof variants];

interface FormProps {
  variant: Variant;
  filter?: ListHeaderFilter;
  startsEmpty: boolean;
  onApply: (filter: ListHeaderFilter) => void;
}

const noPicks = { choice: '', days: noDays };
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Mounted only while its sheet is open. */
function FilterForm({ variant, filter, startsEmpty, onApply }: FormProps) {
  const picksOf = (record?: ListHeaderFilter) => ({
    choice: textOf(record?.[variant.choice]),
    days: { ...noDays, from: textOf(record?.[variant.from]), to: textOf(record?.[variant.to]) },
  });
  const [picks, setPicks] = useState(() => (startsEmpty ? noPicks : picksOf(filter)));
  const [syncedFilter, setSyncedFilter] = useState(filter);
  if (syncedFilter !== filter) {
    setSyncedFilter(filter);
    setPicks(picksOf(filter));
  }
  const { choice, days } = picks;

  const onResetFilter = () => setPicks(noPicks);
  const onApplyFilter = () => {
    if (!variant.isOlder && !days.from !== !days.to) return alert('Alert', 'Please select date');
    onApply({
      ...filter,
      ...variant.emptied,
      [variant.choice]: choice,
      [variant.from]: days.from,
      [variant.to]: days.to,
      noFilter: !choice && !days.from && !days.to,
    });
  };

  return (
    <>
      {!variant.isOlder && (
        <View style={styles.intro}>
          <SectionTitle>Select Date</SectionTitle>
          <CustomText size={12} weight="Regular" color={colors.placeholder}>
            Experience dynamic results with real-time updates as you adjust your filter settings.
          </CustomText>
        </View>
      )}
      <CustomScrollView style={styles.body} contentContainerStyle={styles.sections}>
        <DateRange
          isBounded
          title={variant.isOlder ? 'Date' : undefined}
          hasLine={!variant.isOlder}
          toTitle="to Date"
          days={days}
          onChange={changed => setPicks({ ...picks, days: changed })}
        />
        <ChoiceGroup
          title={variant.heading}
          options={variant.options}
          columns={variant.isOlder ? 1 : 2}
          height={variant.isOlder ? heightPixels(218) : undefined}
          hasLine={!variant.isOlder}
          chosen={choice}
          onChoose={(chosen = '') => setPicks({ ...picks, choice: chosen })}
        />
      </CustomScrollView>
      <FilterButtons
        reset={{ title: 'Reset', icon: images.ResetImageNew, onPress: onResetFilter }}
        apply={{
          title: variant.isOlder ? 'Apply Filters' : 'Apply',
          icon: images.LeftArrowWhite,
          onPress: onApplyFilter,
        }}
      />
    </>
  );
}

function HeaderFilterSheet({
  variant,
  refRBSheet,
  title = '',
  filter,
  setFilter,
}: HeaderFilterSheetProps & { variant: Variant }) {
  const [closedWith, setClosedWith] = useState<ListHeaderFilter>();

  return (
    <Sheet
      ref={refRBSheet}
      title={variant.isOlder ? title : 'Filters'}
      height={(screenHeight * 2) / 3}
      onClosed={() => setClosedWith(filter)}
    >
      <FilterForm
        variant={variant}
        filter={filter}
        startsEmpty={variant.isOlder && filter === closedWith}
        onApply={changed => {
          setFilter?.(changed);
          refRBSheet?.current?.close();
        }}
      />
    </Sheet>
  );
}

export const FilterComponent = (props: HeaderFilterSheetProps) => (
  <HeaderFilterSheet {...props} variant={variants.regions} />
);
export const NewFilterComponent = (props: HeaderFilterSheetProps) => (
  <HeaderFilterSheet {...props} variant={variants.inquiries} />
);
export const NewFilterBuyLeadComponent = (props: HeaderFilterSheetProps) => (
  <HeaderFilterSheet {...props} variant={variants.leads} />
);

const styles = StyleSheet.create({
  intro: { gap: heightPixels(4), paddingHorizontal: commonLayouts.sideMargin },
  body: { flex: 1 },
  sections: { gap: heightPixels(16), padding: commonLayouts.sideMargin },
});
