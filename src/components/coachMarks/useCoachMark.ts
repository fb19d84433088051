import { useState } from 'react';

import { useAppSelector } from '@/state';
import { hasSeenLearningModal, rememberCoachMark } from '@/utils/coachMarks';
import { type CoachMarkId, coachMarks } from './marks';
import type { CoachMarkSpec } from './spec';

/**
 * Shows a coach mark the first time a user presses a control. Call it once per screen: controls call
 * `introduce('LearningSearchPopup', openSearch)`, and the screen renders `<CoachMark {...coachMark} />` last.
 */
export function useCoachMark() {
  const userId = useAppSelector(state => state.authReducer.profileData?.userid);
  const ifpaid = useAppSelector(state => !!state.authReducer.profileData?.ifpaid);
  const [shown, setShown] = useState<{ mark: CoachMarkId; action?: () => void }>();

  return {
    /** Shows the mark, or runs `action` if it was already seen. Resolves to true in the second case. */
    introduce: async (mark: CoachMarkId, action?: () => void) => {
      // Without a user id the mark can't be stored as seen, and would block the control forever.
      const wasSeen = !userId || (await hasSeenLearningModal(userId, coachMarks[mark].seen));
      if (wasSeen) action?.();
      else setShown({ mark, action });
      return wasSeen;
    },
    coachMark: {
      mark: shown?.mark,
      ifpaid,
      onPress: () => {
        if (!shown) return;
        const { seen, skipsAction }: CoachMarkSpec = coachMarks[shown.mark];
        if (userId) void rememberCoachMark(userId, seen);
        setShown(undefined);
        if (!skipsAction) shown.action?.();
      },
    },
  };
}
