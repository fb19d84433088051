import { TextTabs } from '@/components/buttons/TextTabs';
import { notificationStyles as styles } from '../styles';
import type { NotificationTab } from '../useNotificationList';

interface NotificationTabFilterProps {
  data: NotificationTab[];
  selectedTab: NotificationTab;
  onSelectedTabPress: (tab: NotificationTab) => void;
}

export const NotificationTabFilter = ({ data, selectedTab, onSelectedTabPress }: NotificationTabFilterProps) => (
  <TextTabs
    card
    scrollable
    look="fill"
    tabs={data}
    selected={selectedTab}
    onSelect={onSelectedTabPress}
    labelOf={tab => tab.tabName}
    style={styles.tabs}
  />
);
