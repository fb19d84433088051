import { StyleSheet, View } from 'react-native';

import { InboxFrame } from '@/components/inbox/InboxFrame';
import { LeadCard } from '@/components/leads/LeadCard';
import { useLeadActions } from '@/components/leads/useLeadActions';
import { Loader } from '@/components/placeholders/Loader';
import type { PagedRows } from '@/hooks/usePagedList';
import type { ScreenProps } from '@/navigation';
import type { BuyLeadListItem } from '@/services/buyLead';
import { LeadList } from './LeadList';
import { useLeadInbox } from './useLeadInbox';

/** The seller's inbox of buy leads. */
export function NewBuyLeadListingScreen({ navigation }: ScreenProps<'NewBuyLeadListingScreen'>) {
  const { list, ...inbox } = useLeadInbox();
  return (
    <InboxFrame inbox={inbox} title="Buy Trade Leads" from="b" onBack={() => navigation.goBack()}>
      <LatestBuyLeadComponent list={list} />
    </InboxFrame>
  );
}

function LatestBuyLeadComponent({ list }: { list: PagedRows<BuyLeadListItem> }) {
  const { onLeadPress, onWhatappReply, isPending } = useLeadActions();
  return (
    <View style={styles.body}>
      <LeadList
        list={list}
        pullToRefresh={list.status === 'rows'}
        isHidden={isPending}
        renderItem={({ item }) => (
          <LeadCard
            lead={item}
            isHighlighted={item.view_status !== 'READ'}
            onLeadPress={onLeadPress}
            onWhatappReply={onWhatappReply}
          />
        )}
      />
      <Loader loading={isPending} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
});
