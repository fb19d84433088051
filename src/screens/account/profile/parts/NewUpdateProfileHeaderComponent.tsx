import { type Animated, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { BackButton } from '@/components/buttons/BackButton';
import { TextTabs } from '@/components/buttons/TextTabs';
import { PinnedHeader } from '@/components/headers/PinnedHeader';
import { colors } from '@/theme/colors';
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
      <CustomText role="heading" size={16} weight="SemiBold" color={colors.darkBlue} numberOfLines={1}>
        My Profile
      </CustomText>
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
