import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Header } from '@/components/headers/Header';
import { PagedList } from '@/components/lists/PagedList';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { useLoad } from '@/hooks/useLoad';
import { usePagedList } from '@/hooks/usePagedList';
import { open, type ScreenProps } from '@/navigation';
import { leadSearch } from '@/navigation/targets';
import { useAppDispatch, useAppSelector } from '@/state';
import * as inquiry from '@/state/inquiry/slice';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels } from '@/theme/scaling';
import { type Block, BlockPlaceholders } from '../parts/BlockPlaceholders';
import { LatestBuyLeadComponent } from './LatestBuyLeadComponent';
import { LeadSearchForm, useLeadSearchForm } from './LeadSearchForm';
import { NewBuyLeadCategorySuggestionComponent } from './NewBuyLeadCategorySuggestionComponent';

const limit = 10;
const categoryBars: Block[] = [...Array<Block>(4).fill([328, 44]), [200, 44]];

/** The entry to buy leads: a search form, the latest leads and the lead categories. */
export function NewBuyTradeLeadScreen({ navigation }: ScreenProps<'NewBuyTradeLeadScreen'>) {
  const { latest, categories } = useLanding();
  const [openIndex, setOpenIndex] = useState<number>();
  const onToggle = (index: number) => setOpenIndex(current => (current === index ? undefined : index));

  return (
    <ScreenFrame header={<Header title="Buy Leads" onBackPress={() => navigation.goBack()} />}>
      <PagedList
        list={categories}
        keyExtractor={([name]) => name}
        ListHeaderComponent={
          <View style={styles.top}>
            <SearchBanner />
            {/* When both have failed, the list's "Retry" covers both. */}
            {(latest.status !== 'failed' || categories.status !== 'failed') && <LatestBuyLeadComponent load={latest} />}
          </View>
        }
        renderItem={({ item: [name, { sub_cat_data }], index }) => (
          <NewBuyLeadCategorySuggestionComponent
            name={name}
            subCategories={sub_cat_data}
            index={index}
            isOpen={index === openIndex}
            onToggle={onToggle}
          />
        )}
        placeholder={<BlockPlaceholders blocks={categoryBars} />}
      />
    </ScreenFrame>
  );
}

/** Loads both sections once; coming back from a lead or a search finds them as they were. */
function useLanding() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(inquiry.clearLatestBuyLead());
    return () => [inquiry.clearLatestBuyLead(), inquiry.clearSuggestionCategoryBuyLead()].forEach(dispatch);
  }, [dispatch]);

  const latest = useLoad({
    request: () => inquiry.requestLatestBuyLead({}),
    isEmpty: useAppSelector(state => state.inquiryReducer.responseLatestBuyLead.length === 0),
    emptyOnErrorCode: true,
    once: true,
  });

  const categories = usePagedList({
    rows: Object.entries(useAppSelector(state => state.inquiryReducer.responseCategoryData)),
    request: page =>
      page === 1
        ? inquiry.requestSuggestionCategoryBuyLead({ page, limit })
        : inquiry.requestSuggestionCategoryBuyLeadLoadMore({ page, limit }),
    clear: inquiry.clearSuggestionCategoryBuyLead,
  });
  useFocusLoad(() => (categories.status === 'rows' ? categories.retryPage() : categories.load()));

  return { latest, categories };
}

function SearchBanner() {
  const form = useLeadSearchForm();
  return (
    <View style={styles.banner}>
      <View style={styles.intro}>
        <CustomText role="heading" size={20} weight="SemiBold" color={colors.textBlue}>
          Buy Trade Leads
        </CustomText>
        <CustomText size={12} weight="Regular" color={colors.cyanBlue}>
          Buy Trade Leads contains requests(RFQs) from Buyers located Globally.
        </CustomText>
      </View>
      <LeadSearchForm form={form} onSearch={search => open(leadSearch({ ...search, from: 'search' }))} />
    </View>
  );
}

const styles = StyleSheet.create({
  top: { marginBottom: heightPixels(8) },
  banner: { gap: heightPixels(14), paddingVertical: heightPixels(18), backgroundColor: colors.lightgrey },
  intro: { gap: heightPixels(2), paddingHorizontal: commonLayouts.sideMargin },
});
