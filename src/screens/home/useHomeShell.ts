import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, AppState } from 'react-native';

import { useCoachMark } from '@/components/coachMarks/useCoachMark';
import { useFocus } from '@/hooks/useFocus';
import { useForcedLogout } from '@/hooks/useForcedLogout';
import { open, targets } from '@/navigation';
import { setBadge } from '@/platform/push';
import { useAppSelector } from '@/state';
import { getData, storeData } from '@/utils/storage';
import { useQuickAction } from './useQuickAction';

/** The number of notifications received in the background. */
const readCount = async () => Number(await getData('@notificationCount')) || 0;

function useNotificationCount(onOpen?: () => void) {
  const [count, setCount] = useState(0);
  useFocus(() => void readCount().then(setCount));
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => state === 'active' && readCount().then(setCount));
    return () => subscription.remove();
  }, []);

  const onNotificationPress = () => {
    onOpen?.();
    storeData('@notificationCount', 0);
    setCount(0);
    open(targets.notifications);
  };
  return { count, onNotificationPress };
}

/** The state behind `HomeFrame` and the header, shared by the three homes. */
export function useHomeShell({ onNotificationsOpen }: { onNotificationsOpen?: () => void } = {}) {
  const name = useAppSelector(state => state.authReducer.profileData?.name || state.authReducer.profileData?.user_name);
  const [animValue] = useState(() => new Animated.Value(0));
  const { introduce, coachMark } = useCoachMark();
  const { count, onNotificationPress } = useNotificationCount(onNotificationsOpen);

  useForcedLogout(useNavigation());
  useQuickAction();

  return {
    /** Shows a control's coach mark before its first use. */
    introduce,
    coachMark,
    /** What the bell does, without its coach mark. */
    onNotificationPress,
    header: {
      animValue,
      title: `Hi, ${name || 'User'}`,
      notificationCount: count,
      onNotificationPress: async () => {
        if (await introduce('LearningNotificationPopup', onNotificationPress)) void setBadge(0);
      },
    },
  };
}

export type HomeShell = ReturnType<typeof useHomeShell>;
