import type { ListRenderItem } from 'react-native';
import { StyleSheet } from 'react-native';

import { PagedList } from '@/components/lists/PagedList';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { RowPlaceholders } from '@/components/placeholders/RowPlaceholders';
import type { PagedRows } from '@/hooks/usePagedList';
import type { BuyLeadListItem } from '@/services/buyLead';

interface LeadListProps {
  list: PagedRows<BuyLeadListItem>;
  renderItem: ListRenderItem<BuyLeadListItem>;
  pullToRefresh?: boolean;
  /** Invisible but mounted, so that it keeps its scroll position. */
  isHidden?: boolean;
}

export const LeadList = ({ isHidden, ...rest }: LeadListProps) => (
  <PagedList
    {...rest}
    keyExtractor={(_, index) => String(index)}
    windowSize={5}
    placeholder={<RowPlaceholders round />}
    empty={<NoDataFoundComponent screenName="BuyLeadScreen" />}
    style={isHidden && styles.hidden}
  />
);

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
});
