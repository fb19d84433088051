import { StyleSheet, View } from 'react-native';

import { CustomFlatList } from '@/components/base/containers';
import { Heading } from '@/components/base/Heading';
import { Touch } from '@/components/base/Touch';
import { cardShape } from '@/components/cards/cardShapes';
import type { Load } from '@/hooks/useLoad';
import type { BuyLeadCard } from '@/services/buyLead';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { type Block, BlockPlaceholders } from '../parts/BlockPlaceholders';
import { LeadCountry } from '../parts/LeadCountry';
import { DatePosted, LeadText } from '../parts/LeadText';
import { openLead } from './openLead';

const tiles = Array<Block>(2).fill([159, 159]);

/** The carousel of the latest leads. Renders nothing when there are none. */
export function LatestBuyLeadComponent({ load }: { load: Load }) {
  const leads = useAppSelector(state => state.inquiryReducer.responseLatestBuyLead);
  if (load.status === 'loading') return <BlockPlaceholders blocks={tiles} />;
  if (load.status === 'empty') return null;

  return (
    <>
      <Heading style={styles.heading}>Latest Buy Trade Leads</Heading>
      {load.status === 'failed' ? (
        <View style={styles.failure}>
          <LeadText>Something went wrong!</LeadText>
          <Touch hitSlop={14} onPress={load.reload}>
            <LeadText weight="SemiBold" color={tones.linkBlue}>
              Retry
            </LeadText>
          </Touch>
        </View>
      ) : (
        <CustomFlatList
          horizontal
          data={leads}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => <LatestLead lead={item} />}
          initialNumToRender={3}
          contentContainerStyle={styles.rail}
        />
      )}
    </>
  );
}

const LatestLead = ({ lead }: { lead: BuyLeadCard }) => (
  <Touch style={styles.card} onPress={() => openLead(lead.lead_id)}>
    <LeadText size={14} weight="SemiBold" color={colors.darkBlue} numberOfLines={1}>
      {lead.title}
    </LeadText>
    <LeadCountry lead={lead} />
    <DatePosted date={lead.date} />
    <LeadText numberOfLines={3}>{lead.description}</LeadText>
    <LeadText weight="SemiBold" color={tones.linkBlue} style={styles.link}>
      More info
    </LeadText>
  </Touch>
);

const styles = StyleSheet.create({
  heading: { marginTop: heightPixels(18), marginHorizontal: commonLayouts.sideMargin },
  failure: { flexDirection: 'row', gap: widthPixels(8), margin: commonLayouts.sideMargin },
  rail: { gap: widthPixels(10), paddingHorizontal: commonLayouts.sideMargin, paddingVertical: heightPixels(10) },
  card: { ...cardShape, width: widthPixels(240), gap: heightPixels(5), padding: widthPixels(12) },
  link: { marginTop: 'auto' },
});
