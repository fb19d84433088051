import { type ReactElement, useState } from 'react';
import { StyleSheet } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { CustomTextInput } from '@/components/inputs/CustomTextInput';
import { BuyerFeedbackstaticNumber as numbers, BuyerFeedBackstyles as shared } from '@/components/styles';
import { AnalyticsEvents } from '@/constants/events';
import { settings } from '@/constants/settings';
import { alert } from '@/platform/dialogs';
import { useAppDispatch, useAppSelector } from '@/state';
import { rateApp } from '@/state/account/rateApp';
import { heightPixels } from '@/theme/scaling';
import { analyticsTracker } from '@/utils/analytics';
import { Options, RatingRow, RequirementCard, Step } from './FeedbackParts';
import {
  answersOf,
  type BuyerFeedbackBody,
  CompletionReason,
  DetailedReason,
  type Feedback,
  type FeedbackStep,
  type Move,
  moves,
  newFeedback,
} from './feedbackSteps';

interface BuyerFeedBackFormModalPopupProps {
  quickIncId: BuyerFeedbackBody['quick_inq_id'];
  /** The parent sends the request, because two of the endings unmount the popup at once. */
  onPost: (body: BuyerFeedbackBody) => void;
  isPosting: boolean;
  /** Adds "Close" to the rating step, which otherwise ends only with an accepted rating. */
  hasFailed?: boolean;
  closeModal: () => void;
  goToMyRequirement: () => void;
}

/** Asks how a requirement ended and posts the answers as one record. */
export function BuyerFeedBackFormModalPopup(props: BuyerFeedBackFormModalPopupProps) {
  const { quickIncId, onPost, isPosting, hasFailed, closeModal, goToMyRequirement } = props;
  const dispatch = useAppDispatch();
  const userId = useAppSelector(state => state.authReducer.profileData?.userid);
  const [feedback, setFeedback] = useState(newFeedback);

  const change = (changes: Partial<Feedback>) => setFeedback({ ...feedback, ...changes });
  const log = (event: string, params?: object) =>
    analyticsTracker(event, { quick_inq_id: String(quickIncId), user_id: String(userId ?? ''), ...params });
  const post = (...what: Parameters<typeof answersOf>) =>
    onPost({ quick_inq_id: quickIncId, feedback_source: 'App', ...answersOf(...what) });

  const go = (move: Move) => () => {
    const { event, params, ...changes } = move(feedback);
    if (event) log(event, params);
    change(changes);
  };

  const reviewApp = () => rateApp(dispatch);

  const rate = (rating: number) => {
    if (isPosting) return;
    change({ rating });
    post({ ...feedback, rating }, 'rating');
    log(AnalyticsEvents.ClickedRatingOnFeedback, { rating: String(rating) });
    if (rating > 7)
      alert('Rate Orvanta', 'Do you want to rate Orvanta', [{ text: 'Yes', onPress: reviewApp }, { text: 'No' }]);
  };

  const finish = (ending: 'goBack' | 'close', leave: () => void) => () => {
    post(feedback, ending);
    leave();
  };
  const closeButton = { Close: finish('close', closeModal) };

  const steps: Record<FeedbackStep, ReactElement> = {
    SelectIsRequirmentCompleteView: (
      <Step
        heading="Is your buy requirement completed now?"
        headingStyle={[shared.headingText, styles.centred]}
        buttons={{ Yes: go(moves.yes), No: go(moves.no) }}
        onSkip={go(moves.skipQuestion)}
      >
        <RequirementCard />
      </Step>
    ),
    RequirementCompleteReasonView: (
      <Step
        heading="That’s great! Tell us a bit more..."
        headingLines={numbers.numberLineOne}
        buttons={{ Next: go(moves.nextReason) }}
        onSkip={go(moves.skipReason)}
      >
        <Options options={CompletionReason} chosen={feedback.reason} onChoose={reason => change({ reason })} />
      </Step>
    ),
    RequirementDetailedReasonView: (
      <Step
        heading={feedback.completed ? 'Requirement fulfilled by outside vendor' : 'Grr!! Can you tell us why not? '}
        headingLines={numbers.numberLineOne}
        buttons={{ Next: go(moves.nextDetails) }}
        onSkip={go(moves.skipDetails)}
      >
        <Options
          options={DetailedReason}
          chosen={feedback.detailedReason}
          onChoose={detailedReason => change({ detailedReason, otherReason: '' })}
        />
        {feedback.detailedReason === DetailedReason.Other && (
          <CustomTextInput
            aria-label={DetailedReason.Other}
            multiline
            maxLength={500}
            value={feedback.otherReason}
            onChangeText={otherReason => change({ otherReason })}
            style={[shared.textInputField, styles.otherReason]}
          />
        )}
      </Step>
    ),
    RequirementCompleteRatingView: (
      <Step
        heading="How likely you will recommend Orvanta to your Friends or Colleagues ?"
        headingStyle={shared.liklyMainText}
        buttons={hasFailed ? { Close: closeModal } : undefined}
      >
        <RatingRow selected={feedback.rating} onRate={rate} />
      </Step>
    ),
    RequirementCompleteSubmitView: (
      <Step
        heading={`Thank you for choosing ${settings.siteAddress} for your buy requirements`}
        isClosing
        disabled={isPosting}
        buttons={{ 'Go Back to My Requirements': finish('goBack', goToMyRequirement), ...closeButton }}
      />
    ),
    RequirementNotCompleteSubmitSuccessView: (
      <Step heading="We are sorry for the inconvenience!" isClosing disabled={isPosting} buttons={closeButton}>
        <CustomText style={shared.thatsGreatText}>{'Thank you for your feedback. We will  work on it.'}</CustomText>
      </Step>
    ),
  };

  return steps[feedback.step];
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  otherReason: {
    alignSelf: 'center',
    maxHeight: heightPixels(110),
    paddingVertical: heightPixels(8),
    textAlignVertical: 'top',
  },
});
