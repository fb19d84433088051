import { TextTabs } from '@/components/buttons/TextTabs';
import { maskingInquiriesStyles as styles } from '../styles';

interface CallAlertTabProps {
  data: string[];
  selectedCallTab: string;
  onPressCallTab: (tab: string) => void;
}

export const CallAlertTab = ({ data, selectedCallTab, onPressCallTab }: CallAlertTabProps) => (
  <TextTabs
    look="underline"
    size={13}
    tabs={data}
    selected={selectedCallTab}
    onSelect={onPressCallTab}
    style={styles.tabs}
  />
);
