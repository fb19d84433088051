import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, AppState } from 'react-native';

import { useCoachMark } from '@/components/coachMarks/useCoachMark';
import { useFocus } from '@/hooks/useFocus';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { useForcedLogout } from '@/hooks/useForcedLogout';
import { open, targets } from '@/navigation';
import { setBadge } from '@/platform/push';
import { useAppSelector, useAppStore } from '@/state';
import { requestGetProfileData } from '@/state/auth/slice';
import { requestCategoryData, requestContactAccountManager, requestgetVersion } from '@/state/home/slice';
import { notificationRequest } from '@/state/product/slice';
import { analyticsTracker } from '@/utils/analytics';
import { getData, storeData } from '@/utils/storage';
import { useQuickAction } from './useQuickAction';

/** How many notifications came while the app was away. */
const readCount = async () => Number(await getData('@notificationCount')) || 0;

function useNotificationCount() {
  const [count, setCount] = useState(0);
  useFocus(() => void readCount().then(setCount));
  useEffect(() => {
    const watch = AppState.addEventListener('change', state => state === 'active' && readCount().then(setCount));
    return () => watch.remove();
  }, []);

  const onNotificationPress = () => {
    analyticsTracker('Notification_screen_viewed', { notification_screen_viewed: 'notification_screen_viewed' });
    storeData('@notificationCount', 0);
    setCount(0);
    open(targets.notifications);
  };
  return { count, onNotificationPress };
}

/** What the three homes share beside their frame; `load` asks for what only one of them shows. */
export function useHomeShell(load?: () => void) {
  const { dispatch, getState } = useAppStore();
  const name = useAppSelector(state => state.authReducer.profileData?.name || state.authReducer.profileData?.user_name);
  const [animValue] = useState(() => new Animated.Value(0));
  const { introduce, coachMark } = useCoachMark();
  const { count, onNotificationPress } = useNotificationCount();

  useForcedLogout(useNavigation());
  useQuickAction();

  useFocusLoad(() => {
    const { authReducer, homeReducer } = getState();
    dispatch(requestgetVersion());
    dispatch(notificationRequest({ limit: 10, page_no: 1 }));
    if (!authReducer.profileData?.userid) dispatch(requestGetProfileData());
    if (!homeReducer.categoryData?.length) dispatch(requestCategoryData());
    load?.();
    if (!homeReducer.contactAccountManager) dispatch(requestContactAccountManager());
  });

  return {
    /** Shows a control's coach mark before its first use. */
    introduce,
    coachMark,
    header: {
      animValue,
      title: `Hi, ${name || 'User'}`,
      notificationCount: count,
      onNotificationPress: async () => {
        if (await introduce('LearningNotificationPopup', onNotificationPress)) setBadge(0);
      },
    },
  };
}

export type HomeShell = ReturnType<typeof useHomeShell>;
