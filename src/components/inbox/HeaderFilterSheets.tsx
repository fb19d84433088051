import { type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { alert } from '@/platform/dialogs';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont, screenHeight } from '@/theme/scaling';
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

const sheets = {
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

type SheetRow = (typeof sheets)[keyof typeof sheets];

interface FormProps {
  row: SheetRow;
  filter?: ListHeaderFilter;
  startsEmpty: boolean;
  onApply: (filter: ListHeaderFilter) => void;
}

const nothing = { choice: '', days: noDays };
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Mounted only while its sheet is open. */
function FilterForm({ row, filter, startsEmpty, onApply }: FormProps) {
  const picksOf = (record?: ListHeaderFilter) => ({
    choice: textOf(record?.[row.choice]),
    days: { ...noDays, from: textOf(record?.[row.from]), to: textOf(record?.[row.to]) },
  });
  const [picks, setPicks] = useState(() => (startsEmpty ? nothing : picksOf(filter)));
  const [shown, setShown] = useState(filter);
  if (shown !== filter) {
    setShown(filter);
    setPicks(picksOf(filter));
  }
  const { choice, days } = picks;

  const onResetFilter = () => setPicks(nothing);
  const onApplyFilter = () => {
    if (!row.isOlder && !days.from !== !days.to) return alert('Alert', 'Please select date');
    onApply({
      ...filter,
      ...row.emptied,
      [row.choice]: choice,
      [row.from]: days.from,
      [row.to]: days.to,
      noFilter: !choice && !days.from && !days.to,
    });
  };

  return (
    <>
      {!row.isOlder && (
        <View style={styles.intro}>
          <SectionTitle>Select Date</SectionTitle>
          <CustomText style={styles.hint}>
            Experience dynamic results with real-time updates as you adjust your filter settings.
          </CustomText>
        </View>
      )}
      <CustomScrollView style={styles.body} contentContainerStyle={styles.sections}>
        <DateRange
          isBounded
          title={row.isOlder ? 'Date' : undefined}
          hasLine={!row.isOlder}
          toTitle="to Date"
          days={days}
          onChange={changed => setPicks({ ...picks, days: changed })}
        />
        <ChoiceGroup
          title={row.heading}
          options={row.options}
          columns={row.isOlder ? 1 : 2}
          height={row.isOlder ? heightPixels(218) : undefined}
          hasLine={!row.isOlder}
          chosen={choice}
          onChoose={(chosen = '') => setPicks({ ...picks, choice: chosen })}
        />
      </CustomScrollView>
      <FilterButtons
        reset={{ title: 'Reset', icon: images.ResetImageNew, onPress: onResetFilter }}
        apply={{
          title: row.isOlder ? 'Apply Filters' : 'Apply',
          icon: images.LeftArrowWhite,
          onPress: onApplyFilter,
        }}
      />
    </>
  );
}

function HeaderFilterSheet({
  row,
  refRBSheet,
  title = '',
  filter,
  setFilter,
}: HeaderFilterSheetProps & { row: SheetRow }) {
  const [closedWith, setClosedWith] = useState<ListHeaderFilter>();

  return (
    <Sheet
      ref={refRBSheet}
      title={row.isOlder ? title : 'Filters'}
      height={(screenHeight * 2) / 3}
      onClosed={() => setClosedWith(filter)}
    >
      <FilterForm
        row={row}
        filter={filter}
        startsEmpty={row.isOlder && filter === closedWith}
        onApply={changed => {
          setFilter?.(changed);
          refRBSheet?.current?.close();
        }}
      />
    </Sheet>
  );
}

export const FilterComponent = (props: HeaderFilterSheetProps) => <HeaderFilterSheet {...props} row={sheets.regions} />;
export const NewFilterComponent = (props: HeaderFilterSheetProps) => (
  <HeaderFilterSheet {...props} row={sheets.inquiries} />
);
export const NewFilterBuyLeadComponent = (props: HeaderFilterSheetProps) => (
  <HeaderFilterSheet {...props} row={sheets.leads} />
);

const styles = StyleSheet.create({
  intro: { gap: heightPixels(4), paddingHorizontal: commonLayouts.sideMargin },
  hint: { fontFamily: fonts.Regular, fontSize: scaledFont(12), color: colors.placeholder },
  body: { flex: 1 },
  sections: { gap: heightPixels(16), padding: commonLayouts.sideMargin },
});
