import Menu from 'lucide-react-native/icons/menu';
import type { ReactNode } from 'react';
import { type Animated, StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Picture } from '@/components/base/Picture';
import { Tag } from '@/components/base/Tag';
import { Touch } from '@/components/base/Touch';
import { IconButton } from '@/components/buttons/IconButton';
import { HEADER_HEIGHT, PinnedHeader, STICKY_HEIGHT } from '@/components/headers/PinnedHeader';
import { images } from '@/constants/images';
import { openDrawer } from '@/navigation/drawer';
import { endlessMotion } from '@/platform/endlessMotion';
import { useAppSelector } from '@/state';
import { isSellerView } from '@/state/role';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { capitalize } from '@/utils/text';

export interface CollapsingHeaderProps {
  /** The home's scroll offset. */
  animValue: Animated.Value;
  title?: string;
  notificationCount?: number;
  onNotificationPress: () => void;
  /** Adds the "Switch as Buyer" pill. */
  onBuyersPress?: () => void;
  /** Adds the "Get a Loan" pill. */
  onGetLoanPress?: () => void;
  /** The row that stays at the top of the screen. */
  children: ReactNode;
}

/** A home's header. The upper row scrolls away; the lower one sticks and turns white. */
export function CollapsingHeader(props: CollapsingHeaderProps) {
  const {
    animValue,
    title,
    notificationCount = 0,
    onNotificationPress,
    onBuyersPress,
    onGetLoanPress,
    children,
  } = props;
  const sellerView = useAppSelector(isSellerView);

  return (
    <PinnedHeader animValue={animValue}>
      <View style={styles.upperRow}>
        <IconButton label="Menu" size={menuSize} style={styles.menu} onPress={openDrawer}>
          <Menu size={widthPixels(18)} color={colors.white} />
        </IconButton>
        <View style={styles.title}>
          {!!title && (
            <Heading numberOfLines={1} size={14}>
              {capitalize(title)}
            </Heading>
          )}
          <Tag
            title={sellerView ? 'Seller' : 'Buyer'}
            tagColor={colors.black}
            tagContainerStyle={styles.tag}
            tagStyle={styles.tagText}
          />
        </View>
        {onBuyersPress && (
          <Touch hitSlop={8} style={styles.switchRole} onPress={onBuyersPress}>
            <CustomText size={10} weight="Medium" color={colors.black}>
              Switch as Buyer
            </CustomText>
            <Picture source={images.SwitchArrowImage} size={widthPixels(12)} />
          </Touch>
        )}
        {onGetLoanPress && (
          <Touch label="Get a Loan" hitSlop={8} style={styles.loan} onPress={onGetLoanPress}>
            <Pulse style={styles.loanContent}>
              <Picture source={images.GetLoanImage} size={widthPixels(16)} />
              <CustomText size={10} weight="Medium" color={colors.white}>
                Get a Loan
              </CustomText>
            </Pulse>
          </Touch>
        )}
        <IconButton
          label="Notifications"
          source={images.BoldNotification}
          size={widthPixels(24)}
          onPress={onNotificationPress}
        />
        {notificationCount > 0 && (
          <View style={styles.badge}>
            <CustomText size={9} weight="SemiBold" color={colors.white}>
              {notificationCount > 10 ? '10+' : notificationCount}
            </CustomText>
          </View>
        )}
      </View>
      <View style={styles.stickyRow}>{children}</View>
    </PinnedHeader>
  );
}

const Pulse = endlessMotion({
  property: 'scale',
  from: 1,
  steps: [
    [1.2, 1200],
    [1, 1000],
  ],
  isEased: true,
});

const menuSize = widthPixels(35);

const styles = StyleSheet.create({
  upperRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(7),
    height: HEADER_HEIGHT - STICKY_HEIGHT,
    paddingHorizontal: commonLayouts.sideMargin,
  },
  menu: {
    width: menuSize,
    height: menuSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: menuSize / 2,
    backgroundColor: `${colors.black}66`,
  },
  title: { flex: 1, alignItems: 'flex-start' },
  tag: { margin: 0 },
  tagText: { width: widthPixels(60), textAlign: 'center', backgroundColor: `${colors.yellowGradient}99` },
  switchRole: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(4),
    height: heightPixels(28),
    paddingHorizontal: widthPixels(8),
    borderRadius: heightPixels(14),
    backgroundColor: `${colors.yellowGradient}99`,
  },
  loan: {
    width: widthPixels(94),
    height: heightPixels(28),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: heightPixels(14),
    backgroundColor: colors.blue,
  },
  loanContent: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(4) },
  badge: {
    position: 'absolute',
    top: heightPixels(10),
    right: widthPixels(8),
    minWidth: widthPixels(16),
    height: widthPixels(16),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: widthPixels(3),
    borderRadius: widthPixels(8),
    backgroundColor: colors.starRed,
    pointerEvents: 'none',
  },
  stickyRow: { height: STICKY_HEIGHT, justifyContent: 'center', paddingHorizontal: commonLayouts.sideMargin },
});
