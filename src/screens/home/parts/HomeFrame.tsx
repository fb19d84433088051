import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AnimatedScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { CoachMark } from '@/components/coachMarks/CoachMark';
import { trackScroll } from '@/components/headers/PinnedHeader';
import { UpdateAppComponent } from '@/components/overlays/UpdateAppComponent';
import { images } from '@/constants/images';
import { useUpdatePrompt } from '@/hooks/useUpdatePrompt';
import { PushHandling } from '@/push';
import { colors } from '@/theme/colors';
import { HomeScreenstaticNumbers, HomeScreenstyles as styles } from '../styles';
import type { HomeShell } from '../useHomeShell';
import { BelowTheFold } from './BelowTheFold';
import { type HelpMenuItem, HelpSpeedDial } from './HelpSpeedDial';
import { SellBuyAnimationComponent } from './SellBuyAnimationComponent';
import { SuccessStoryCarousel } from './SuccessStoryCarousel';

interface HomeFrameProps {
  shell: HomeShell;
  /** The home's `CollapsingHeader`. */
  header: ReactNode;
  /** Routing table for pressed notifications. */
  pushRows: Parameters<typeof PushHandling>[0]['rows'];
  helpItems: HelpMenuItem[];
  helpBottom?: number;
  /** The sections. */
  children: ReactNode;
}

/** The layout shared by the homes: header, sections, footer and overlays. */
export function HomeFrame({ shell, header, pushRows, helpItems, helpBottom, children }: HomeFrameProps) {
  return (
    <ScreenFrame background={colors.backgraundColorCateogry}>
      <AnimatedScrollView
        contentContainerStyle={styles.scrollContainer}
        showsVerticalScrollIndicator={false}
        onScroll={trackScroll(shell.header.animValue)}
      >
        <Picture source={images.HeaderGreadient} contentFit="fill" style={styles.headerBackground} />
        {header}
        {children}
        <BelowTheFold>
          <Footer />
        </BelowTheFold>
      </AnimatedScrollView>
      <HelpSpeedDial items={helpItems} bottom={helpBottom} />
      <PushHandling rows={pushRows} />
      <CoachMark {...shell.coachMark} />
      <UpdatePrompt />
    </ScreenFrame>
  );
}

const Footer = () => (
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
