import { type Animated, StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { IconButton } from '@/components/buttons/IconButton';
import { TextTabs } from '@/components/buttons/TextTabs';
import { HEADER_HEIGHT, PinnedHeader, STICKY_HEIGHT } from '@/components/headers/PinnedHeader';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { capitalize } from '@/utils/text';

interface Tab {
  _id: string;
  msgType: string;
}

interface NewHeaderMessageScreenProps {
  title: string;
  animValue: Animated.Value;
  tabType: Tab[];
  selectedTabType: Tab;
  onPressTabType: (tab: Tab) => void;
  onTabSearchPress?: () => void;
  onStarPress?: () => void;
  onThreeDotPress?: () => void;
}

export const NewHeaderMessageScreen = (props: NewHeaderMessageScreenProps) => (
  <PinnedHeader animValue={props.animValue} style={styles.header}>
    <View style={styles.upperRow}>
      <CustomText
        role="heading"
        size={16}
        weight="Medium"
        color={colors.darkBlue}
        numberOfLines={1}
        style={styles.title}
      >
        {capitalize(props.title)}
      </CustomText>
      <IconButton label="Search" source={images.NewSearching} onPress={props.onTabSearchPress} />
      <IconButton label="Starred" source={images.BlackStar} onPress={props.onStarPress} />
      <IconButton label="More options" source={images.NewThreeDotImage} onPress={props.onThreeDotPress} />
    </View>
    <TextTabs
      card
      look="fill"
      idleWeight="Medium"
      tabs={props.tabType}
      selected={props.selectedTabType}
      onSelect={props.onPressTabType}
      labelOf={tab => tab.msgType}
      style={styles.tabs}
    />
  </PinnedHeader>
);

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, height: HEADER_HEIGHT },
  upperRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(20),
    height: HEADER_HEIGHT - STICKY_HEIGHT,
    paddingHorizontal: commonLayouts.sideMargin,
  },
  title: { flex: 1 },
  tabs: { marginTop: heightPixels(10) },
});
