import { type RefObject, useState } from 'react';
import { StyleSheet } from 'react-native';

import { images } from '@/constants/images';
import { useLoad } from '@/hooks/useLoad';
import { useAppSelector, useAppStore } from '@/state';
import { requestGetBusinessKWS } from '@/state/inquiry/slice';
import { commonLayouts, heightPixels, screenHeight, widthPixels } from '@/theme/scaling';
import { CustomScrollView } from '../base/containers';
import { FilterButtons } from '../buttons/FilterButtons';
import { DropDown } from '../inputs/DropDown';
import { Sheet, type SheetHandle } from '../overlays/Sheet';
import { type Choice, ChoiceGroup, choices } from './ChoiceGroup';
import { DateRange } from './DateRange';
import { filterBy, firstPicks, type InboxFilter, type InboxMode, noPicks, unfiltered } from './inboxFilter';

const locations: Choice[] = [
  { name: 'All', value: 'All', picture: images.AllImageNewImg },
  { name: 'My City', value: 'My City', picture: images.MyCitiesNewImg },
  { name: 'Domestic', value: 'Domestic', picture: images.DomesticNewImg },
  { name: 'Foreign', value: 'Foreign', picture: images.ForeignNewImg },
];
const sources: Choice[] = [
  { name: 'Web inquiry', value: 'WEB_INQ' },
  { name: 'GD Inquiry', value: 'GD_INQ' },
  { name: 'Phone Inquiry', value: 'PHONE_INQ' },
];
const labels = choices('Important', 'Contacted', 'Follow up', 'Deal Done', 'Negotiation', 'Quotation Shared');
const orderValues = choices('Above 10,000', 'Above 50,000', 'Above 100000', 'Above 1000000', 'Above 5000000');
const currencies = choices('INR', 'USD');

interface NewBuyLeadFilterProps {
  refRBSheet: RefObject<SheetHandle | null>;
  from: InboxMode;
  /** A ref to the parent's filter; the sheet only reads it. */
  filterJson?: { readonly current?: InboxFilter | null };
  setFilterJson?: (filter: InboxFilter) => void;
  /** Called after `setFilterJson`, also when the filter was cleared. */
  onApplyFilter: () => void;
  onCrossPress: () => void;
}

/** An inbox's filter sheet. Selections persist while the inbox is mounted, whether applied or not. */
export function NewBuyLeadFilter(props: NewBuyLeadFilterProps) {
  const { refRBSheet, from, filterJson, setFilterJson, onApplyFilter, onCrossPress } = props;
  const { getState } = useAppStore();
  const keywords = useAppSelector(state => state.inquiryReducer.businessKWS);
  const [picks, setPicks] = useState(firstPicks);
  const pick = (changed: Partial<typeof picks>) => setPicks({ ...picks, ...changed });

  useLoad({
    request: () => from === 'b' && !getState().inquiryReducer.businessKWS.length && requestGetBusinessKWS(),
  });

  const onApplyFilterPress = () => {
    setFilterJson?.(filterBy(filterJson?.current ?? {}, picks, from));
    onApplyFilter();
  };

  const onResetFilterPress = () => {
    setFilterJson?.(unfiltered(filterJson?.current ?? {}));
    setPicks(noPicks);
    onApplyFilter();
  };

  return (
    <Sheet ref={refRBSheet} title="Filters" height={screenHeight * 0.8} onCross={onCrossPress}>
      <CustomScrollView style={styles.body} contentContainerStyle={styles.sections}>
        <DateRange title="Date" days={picks.days} onChange={days => pick({ days })} />
        <ChoiceGroup
          title="Location"
          options={locations}
          mark="frame"
          isRequired
          hasLine
          chosen={picks.location}
          onChoose={location => pick({ location })}
        />
        {from === 'r' && (
          <ChoiceGroup
            title="Source"
            options={sources}
            columns={2}
            hasLine
            chosen={picks.source}
            onChoose={source => pick({ source })}
          />
        )}
        <ChoiceGroup
          title="Label"
          options={labels}
          columns={2}
          hasLine
          chosen={picks.label}
          onChoose={label => pick({ label })}
        />
        {from === 'b' && (
          <>
            <ChoiceGroup
              title="Search By Categories"
              options={keywords.map(({ kw_id, keyword }) => ({ name: keyword, value: kw_id }))}
              hasLine
              chosen={picks.keyword}
              onChoose={keyword => pick({ keyword })}
            />
            <ChoiceGroup
              title="Order Value"
              options={orderValues}
              mark="pill"
              hasLine
              chosen={picks.orderValue}
              onChoose={orderValue => pick({ orderValue })}
            >
              <DropDown
                data={currencies}
                labelField="name"
                label="Currency"
                value={picks.currency}
                boxStyles={styles.currency}
                onChange={({ value }) => pick({ currency: value })}
              />
            </ChoiceGroup>
          </>
        )}
      </CustomScrollView>
      <FilterButtons
        isResetFilled
        reset={{ title: 'Clear', onPress: onResetFilterPress }}
        apply={{ title: 'Apply', icon: images.ArrowWhiteImage, onPress: onApplyFilterPress }}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  sections: { gap: heightPixels(16), paddingHorizontal: commonLayouts.sideMargin, paddingBottom: heightPixels(8) },
  currency: { width: widthPixels(96), minHeight: heightPixels(40) },
});
