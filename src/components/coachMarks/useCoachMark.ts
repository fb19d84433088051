import { useState } from 'react';

import { useAppSelector } from '@/state';
import { hasSeenLearningModal, rememberCoachMark } from '@/utils/coachMarks';
import { type CoachMarkId, coachMarks, type CoachMarkSpec } from './marks';

/**
 * Introduces controls on their first use, once for each user. A screen needs it once: its controls call
 * `introduce('LearningSearchPopup', openSearch)`, and `<CoachMark {...coachMark} />` stands at its end.
 */
export function useCoachMark() {
  const userId = useAppSelector(state => state.authReducer.profileData?.userid);
  const ifpaid = useAppSelector(state => !!state.authReducer.profileData?.ifpaid);
  const [shown, setShown] = useState<{ mark: CoachMarkId; action?: () => void }>();

  return {
    /** Shows the mark, or does the control's action when the mark was seen. Answers whether it did the action. */
    introduce: async (mark: CoachMarkId, action?: () => void) => {
      // Nothing can be remembered for an unknown user, who would never get past the mark.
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
        const { seen, endsThere }: CoachMarkSpec = coachMarks[shown.mark];
        if (userId) rememberCoachMark(userId, seen);
        setShown(undefined);
        if (!endsThere) shown.action?.();
      },
    },
  };
}
