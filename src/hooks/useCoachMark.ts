import { useState } from 'react';
import { useSelector } from 'react-redux';

import type { CoachMarkName } from '../constants/coachMarks';
import type { AppState } from '../state/store';
import { hasSeenLearningModal, rememberCoachMark } from '../utils/coachMarks';

/**
 * The hint that stands before a control's first use. Press the control through `gate`, draw the hint while `isShown`,
 * and let its press `dismiss` it.
 */
export function useCoachMark(name: CoachMarkName) {
  const userId = useSelector((state: AppState) => state.authReducer.profileData?.userid);
  const [isShown, setShown] = useState(false);

  return {
    isShown,
    /** Does the control's action, or shows the hint to a user who hasn't seen it. */
    gate: async (action: () => void) => ((await hasSeenLearningModal(userId, name)) ? action() : setShown(true)),
    /** Remembers the hint as seen and goes on with the action. */
    dismiss: (next?: () => void) => {
      if (!userId) return;
      rememberCoachMark(userId, name);
      setShown(false);
      next?.();
    },
  };
}
