import { type ReactNode, useDeferredValue } from 'react';
import { Animated, Platform, View } from 'react-native';

import { AnimatedScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { CoachMark } from '@/components/coachMarks/CoachMark';
import { UpdateAppComponent } from '@/components/overlays/UpdateAppComponent';
import { images } from '@/constants/images';
import { useUpdatePrompt } from '@/hooks/useUpdatePrompt';
import { PushHandling } from '@/push';
import { HomeScreenstaticNumbers, HomeScreenstyles as styles } from '../styles';
import type { HomeShell } from '../useHomeShell';
import { HelpMenu, type HelpMenuItem } from './HelpMenu';
import { SellBuyAnimationComponent } from './SellBuyAnimationComponent';
import { SuccessStoryCarousel } from './SuccessStoryCarousel';

interface HomeFrameProps {
  shell: HomeShell;
  /** A `CollapsingHeader` of the home's own. */
  header: ReactNode;
  /** Where pressed notifications lead. */
  pushRows: Parameters<typeof PushHandling>[0]['rows'];
  helpItems: HelpMenuItem[];
  /** The sections. */
  children: ReactNode;
}

/** A home from its header to its end, with what lies over it. */
export function HomeFrame({ shell, header, pushRows, helpItems, children }: HomeFrameProps) {
  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: shell.header.animValue } } }], {
    useNativeDriver: Platform.OS !== 'web',
  });

  // Nobody sees it at first: it may come after all that is above it.
  const hasEnd = useDeferredValue(true, false);

  return (
    <View style={styles.container}>
      <AnimatedScrollView
        contentContainerStyle={styles.scrollContainer}
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
      >
        <Picture source={images.HeaderGreadient} contentFit="fill" style={styles.headerBackground} />
        {header}
        {children}
        {hasEnd && <End />}
      </AnimatedScrollView>
      <HelpMenu items={helpItems} />
      <PushHandling rows={pushRows} />
      <CoachMark {...shell.coachMark} />
      <UpdatePrompt />
    </View>
  );
}

const End = () => (
  <>
    <SuccessStoryCarousel autoPlay autoPlayInterval={HomeScreenstaticNumbers.autoPlayIntervalBaner} />
    <View style={styles.sabVenzoContainer}>
      <Picture source={images.NewOvVenzoImage} style={styles.sabVenzoImageStyle} />
      <View style={styles.sellBuyRow}>
        <SellBuyAnimationComponent />
        <CustomText style={styles.inBulk}>in Bulk</CustomText>
      </View>
      <View style={styles.belowBar} />
    </View>
  </>
);

const UpdatePrompt = () => <UpdateAppComponent {...useUpdatePrompt()} />;
