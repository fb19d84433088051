import type { Dispatch } from 'redux';

import { rateTheApp } from '@/utils/handOff';
import { setInAppReview } from './slice';

/** Stores the outcome of the review, which decides whether the seller home shows its rating card. */
export const rateApp = (dispatch: Dispatch) =>
  void rateTheApp(
    () => dispatch(setInAppReview(1)),
    () => dispatch(setInAppReview(0)),
  );
