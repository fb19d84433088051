import { type Animated, View } from 'react-native';

import { Heading } from '@/components/base/Heading';
import { BackButton } from '@/components/buttons/BackButton';
import { TextTabs } from '@/components/buttons/TextTabs';
import { PinnedHeader } from '@/components/headers/PinnedHeader';
import {
  NewUpdateProfilestaticNumber as numbers,
  NewUpdateProfilestyles as styles,
} from '../../styles/NewUpdateProfile';
import { tabs } from '../profileForm';

interface HeaderProps {
  animValue: Animated.Value;
  tab: string;
  onSelectTab: (tab: string) => void;
  onBackPress: () => void;
}

export const NewUpdateProfileHeaderComponent = ({ animValue, tab, onSelectTab, onBackPress }: HeaderProps) => (
  <PinnedHeader animValue={animValue} collapseBy={numbers.HEADER_HEIGHT - numbers.STICKY_HEIGHT} style={styles.header}>
    <View style={styles.titleRow}>
      <BackButton onPress={onBackPress} />
      <Heading numberOfLines={1}>My Profile</Heading>
    </View>
    <TextTabs
      tabs={Object.values(tabs)}
      selected={tab}
      onSelect={onSelectTab}
      look="fill"
      idleWeight="SemiBold"
      style={styles.tabs}
      tabStyle={styles.tab}
      selectedStyle={styles.selectedTab}
    />
  </PinnedHeader>
);
