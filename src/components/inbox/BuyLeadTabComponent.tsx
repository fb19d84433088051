import { images } from '@/constants/images';
import { IconTabs } from './IconTabs';

export const inboxTabs = [
  { _id: '1', tabName: 'All', tabImage: images.ViewGridImage },
  { _id: '2', tabName: 'Unread', tabImage: images.PopularTagImage },
  { _id: '3', tabName: 'Responded', tabImage: images.Responded },
  { _id: '4', tabName: 'Read', tabImage: images.Read },
  { _id: '5', tabName: 'More', tabImage: images.PopularFilter },
] as const;

export type InboxTab = (typeof inboxTabs)[number];

interface BuyLeadTabComponentProps {
  data: readonly InboxTab[];
  selectedTab: InboxTab;
  onSelectedTabPress: (tab: InboxTab) => void;
}

/** The tabs of the inquiry and lead inboxes. */
export const BuyLeadTabComponent = ({ data, selectedTab, onSelectedTabPress }: BuyLeadTabComponentProps) => (
  <IconTabs
    tabs={data}
    selected={selectedTab}
    onSelect={onSelectedTabPress}
    labelOf={tab => tab.tabName}
    iconOf={tab => tab.tabImage}
  />
);
