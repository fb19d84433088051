import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { LeadCard } from '@/components/leads/LeadCard';
import { useLeadActions } from '@/components/leads/useLeadActions';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { open, targets } from '@/navigation';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { HomeSection } from '../HomeSection';
import { sellerHomeStyles as shared } from '../styles';

interface LatestBuyLeadProps {
  /** The screen's name in the plan prompt's events. */
  screenTag: string;
  reservesFlag?: boolean;
  indentsLabel?: boolean;
  /** Closes the plan prompt and clears the balance on blur and before a reload. */
  closesOnBlur?: boolean;
}

export function LatestBuyLeadComponent({ screenTag, reservesFlag, indentsLabel, closesOnBlur }: LatestBuyLeadProps) {
  const leads = useAppSelector(state => state.homeReducer.leadList);
  const { onLeadPress, onWhatappReply, isPending, closeBuyLeadModal } = useLeadActions({ screenTag });
  useFocusLoad(() => {}, closesOnBlur ? closeBuyLeadModal : undefined);
  if (leads.length === 0) return null;

  return (
    <HomeSection title="Latest Buy Trade Leads" onViewAll={() => open(targets.buyLeads)}>
      <View>
        {/* Hidden rather than unmounted during a check, so that the page doesn't jump. */}
        <View aria-hidden={isPending} style={isPending && styles.hidden}>
          {leads.slice(0, 2).map((lead, index) => (
            <LeadCard
              key={index}
              lead={lead}
              reservesFlag={reservesFlag}
              style={[shared.card, styles.card]}
              labelStyle={indentsLabel && styles.indented}
              onLeadPress={onLeadPress}
              onWhatappReply={onWhatappReply}
            />
          ))}
        </View>
        {isPending && (
          <ActivityIndicator aria-label="Loading" size="large" color={colors.blue} style={StyleSheet.absoluteFill} />
        )}
      </View>
    </HomeSection>
  );
}

const styles = StyleSheet.create({
  card: { padding: widthPixels(16), borderWidth: 0 },
  hidden: { opacity: 0 },
  indented: { marginLeft: widthPixels(16) },
});
