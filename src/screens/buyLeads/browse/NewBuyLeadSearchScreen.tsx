import { StyleSheet, View } from 'react-native';

import { Heading } from '@/components/base/Heading';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { cardShape } from '@/components/cards/cardShapes';
import { Header } from '@/components/headers/Header';
import { PagedList } from '@/components/lists/PagedList';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import type { ScreenProps } from '@/navigation';
import type { NewBuyLeadSearchScreenParams } from '@/navigation/routes';
import type { BuyLeadCard } from '@/services/buyLead';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { type Block, BlockPlaceholders } from '../parts/BlockPlaceholders';
import { LeadButton } from '../parts/LeadButton';
import { LeadCountry } from '../parts/LeadCountry';
import { DatePosted, LeadText } from '../parts/LeadText';
import { CityChips } from './CityChips';
import { LeadSearchForm, type LeadSearchValues, useLeadSearchForm } from './LeadSearchForm';
import { openLead } from './openLead';
import { type LeadSearch, useLeadSearch } from './useLeadSearch';

const longestDescription = 350;
const placeholders: Block[] = [[140, 20], ...Array<Block>(3).fill([328, 180])];

/** The leads of a keyword search or of one category. New params reset it. */
export const NewBuyLeadSearchScreen = ({ navigation, route }: ScreenProps<'NewBuyLeadSearchScreen'>) => (
  <LeadResults key={JSON.stringify(route.params)} {...route.params} onBackPress={() => navigation.goBack()} />
);

function LeadResults(props: NewBuyLeadSearchScreenParams & { onBackPress: () => void }) {
  const { searchText = '', countryText = '', dayText = '', categoryId = '', subCat, show = true, onBackPress } = props;
  const initial = { searchText, countryText, dayText };
  const { list, search, hasQuery, startSearch } = useLeadSearch(initial, categoryId);
  // Also without rows: after a city that has none, the chips are the way back.
  const hasChips = show && list.status !== 'loading';

  return (
    <ScreenFrame header={<Header title={search?.searchText || subCat} onBackPress={onBackPress} />}>
      <PagedList
        list={list}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <TradeOffer lead={item} />}
        initialNumToRender={4}
        windowSize={5}
        ListHeaderComponent={
          <>
            <SearchPanel initial={initial} search={search} hasChips={hasChips} onSearch={startSearch} />
            {list.status === 'rows' && <Heading style={styles.heading}>Trade Offers</Heading>}
          </>
        }
        placeholder={hasQuery ? <BlockPlaceholders blocks={placeholders} /> : undefined}
        empty={<NoDataFoundComponent screenName="NewBuyLeadSearchScreen" compact />}
      />
    </ScreenFrame>
  );
}

interface SearchPanelProps {
  initial: LeadSearchValues;
  search?: LeadSearch;
  hasChips: boolean;
  onSearch: (search: LeadSearch) => void;
}

/** Owns the form's values, so that typing doesn't re-render the list. */
function SearchPanel({ initial, search, hasChips, onSearch }: SearchPanelProps) {
  const form = useLeadSearchForm(initial);
  const cityPress = (city?: string) => {
    form.setShowsError(false);
    onSearch({ ...form.values, city });
  };

  return (
    <>
      <View style={styles.panel}>
        <Heading style={styles.heading}>Search Buy Trade Leads</Heading>
        <LeadSearchForm form={form} onSearch={onSearch} placeholder={search ? '' : 'Search'} hasDaySearch />
      </View>
      <CityChips isShown={hasChips} selected={search?.city} cityPress={cityPress} />
    </>
  );
}

const shorten = (text = '') => (text.length > longestDescription ? `${text.slice(0, longestDescription)}...` : text);

const TradeOffer = ({ lead }: { lead: BuyLeadCard }) => (
  <View role="article" style={styles.card}>
    <LeadText size={14} weight="SemiBold" color={colors.darkBlue} numberOfLines={1}>
      {`Buyer is looking for '${lead.title}'`}
    </LeadText>
    <LeadCountry lead={lead} />
    {!!lead.city && <LeadText>City : {lead.city}</LeadText>}
    <DatePosted date={lead.date} />
    <LeadText color={colors.darkBlue}>{shorten(lead.description)}</LeadText>
    <LeadButton title="VIEW DETAILS" style={styles.button} onPress={() => openLead(lead.lead_id)} />
  </View>
);

const styles = StyleSheet.create({
  panel: { gap: heightPixels(10), paddingBottom: heightPixels(18), backgroundColor: colors.lightgrey },
  heading: { marginTop: heightPixels(16), marginHorizontal: commonLayouts.sideMargin },
  card: {
    ...cardShape,
    gap: heightPixels(5),
    marginTop: heightPixels(12),
    marginHorizontal: commonLayouts.sideMargin,
    padding: widthPixels(12),
  },
  button: { width: widthPixels(150), height: commonLayouts.buttonHeight.medium, marginTop: heightPixels(6) },
});
