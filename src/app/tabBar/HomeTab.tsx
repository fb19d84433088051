import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Touch } from '@/components/base/Touch';
import { CoachMark } from '@/components/coachMarks/CoachMark';
import { useCoachMark } from '@/components/coachMarks/useCoachMark';
import { AnalyticsEvents } from '@/constants/events';
import { open, type Target } from '@/navigation';
import { useAppSelector, useAppStore } from '@/state';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { analyticsTracker, uxCamAnalyticsTracker } from '@/utils/analytics';
import { CentreButton } from './CentreButton';
import { ServicesSheet } from './ServicesSheet';
import { getIcon, getLabel, tabOf } from './tabs';

type HomeTabProps = Pick<BottomTabBarProps, 'state' | 'descriptors' | 'navigation'> & { style?: StyleProp<ViewStyle> };
type TabRoute = BottomTabBarProps['state']['routes'][number];

/** The bar's shape, with a notch for the centre button. */
const outline = 'M0 65H360V12A12 12 0 0 0 348 0H242C211 0 213 35 180 35C147 35 149 0 118 0H12A12 12 0 0 0 0 12Z';

const accountMarks = ['LearningAccountPopup', 'LearningAccountAddProductPopup'];

export function HomeTab({ state, descriptors, navigation, style }: HomeTabProps) {
  const { getState } = useAppStore();
  const userId = useAppSelector(state => state.authReducer.profileData?.userid);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const { introduce, coachMark } = useCoachMark();
  if (!userId) return null;

  const emitTabPress = ({ key }: TabRoute) =>
    navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });

  const onTabPress = async (route: TabRoute, isFocused: boolean) => {
    const event = emitTabPress(route);
    const { opens } = tabOf(route.name);
    if (opens) {
      event.preventDefault();
      const hasOpened = await introduce(opens.mark, () => open(opens.target(getState())));
      if (hasOpened) setIsSheetOpen(false);
    } else if (!isFocused && !event.defaultPrevented) {
      navigation.dispatch({ ...CommonActions.navigate(route.name, undefined, { merge: true }), target: state.key });
      setIsSheetOpen(false);
    }
  };

  const onGradientPress = () => {
    if (isSheetOpen) return setIsSheetOpen(false);
    emitTabPress(state.routes[2]).preventDefault();
    analyticsTracker(AnalyticsEvents.ClickedPBROnTab, { userid: String(userId) });
    void introduce('LearningOvServicePopup', () => setIsSheetOpen(true));
  };

  const onMarkPress = () => {
    if (coachMark.mark && accountMarks.includes(coachMark.mark)) {
      uxCamAnalyticsTracker('click_account_homepage', { user_id: String(userId) }, coachMark.ifpaid, 'HomeTab');
    }
    coachMark.onPress();
  };

  const onSelect = (target: Target) => {
    setIsSheetOpen(false);
    open(target);
  };

  return (
    <View style={styles.cover}>
      <ServicesSheet isOpen={isSheetOpen} onSelect={onSelect} />
      <View role="tablist" style={[styles.bar, style]}>
        {!isSheetOpen && <View style={styles.notchBacking} />}
        <View style={styles.floor} />
        <Svg viewBox="0 0 360 65" style={styles.outline}>
          <Path d={outline} fill={colors.white} stroke={tones.barEdge} strokeWidth={2} />
        </Svg>
        {state.routes.map((route, index) => {
          const isFocused = index === state.index;
          const { tabBarLabel, title, tabBarAccessibilityLabel, tabBarButtonTestID } = descriptors[route.key].options;
          const label = typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? route.name);
          return (
            <Touch
              key={route.key}
              role="tab"
              label={tabBarAccessibilityLabel}
              aria-selected={isFocused}
              testID={tabBarButtonTestID}
              disabled={route.name === 'AddScreen'}
              activeOpacity={1}
              style={styles.tab}
              onPress={() => onTabPress(route, isFocused)}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
            >
              {getIcon(isFocused, route.name, isSheetOpen)}
              {getLabel(isFocused, route.name, label, isSheetOpen)}
            </Touch>
          );
        })}
      </View>
      <CentreButton isSheetOpen={isSheetOpen} onPress={onGradientPress} />
      <CoachMark {...coachMark} onPress={onMarkPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  bar: { position: 'absolute', bottom: 0, width: '100%', height: commonLayouts.tabBarHeight, flexDirection: 'row' },
  // Hides the content that scrolls by behind the notch.
  notchBacking: {
    position: 'absolute',
    inset: 0,
    marginHorizontal: widthPixels(118),
    backgroundColor: colors.screenBackground,
  },
  // At a fractional height the outline ends short of the last row of pixels.
  floor: { position: 'absolute', bottom: 0, width: '100%', height: 2, backgroundColor: colors.white },
  outline: { position: 'absolute', inset: 0 },
  tab: { flex: 1, alignItems: 'center', paddingTop: heightPixels(15) },
});
