import { AnalyticsEvents } from '@/constants/events';
import type { BuyerFeedback } from '@/services/account';

export const CompletionReason = {
  FulfilledByOvVendor: 'Requirement fulfilled by OV Vendor.',
  FullfilledByOutsideVendor: 'Requirement fulfilled by outside Vendor.',
  RequirementPostponed: 'Requirement Postponed.',
};

export const DetailedReason = {
  QuotedHighPrice: 'Suppliers quoted higher price.',
  NotResponsive: 'Suppliers are not responsive',
  DoesNotDealInRequiredProduct: 'Supplier did not deal on required product',
  NotNearby: 'Supplier not available from nearby locations.',
  Other: 'Other reasons',
};

export type FeedbackStep =
  | 'SelectIsRequirmentCompleteView'
  | 'RequirementCompleteReasonView'
  | 'RequirementDetailedReasonView'
  | 'RequirementCompleteRatingView'
  | 'RequirementCompleteSubmitView'
  | 'RequirementNotCompleteSubmitSuccessView';

export interface Feedback {
  step: FeedbackStep;
  /** Unset when the first question was skipped. */
  completed?: boolean;
  reason: string;
  detailedReason: string;
  otherReason: string;
  rating: number;
}

export const newFeedback: Feedback = {
  step: 'SelectIsRequirmentCompleteView',
  reason: '',
  detailedReason: '',
  otherReason: '',
  rating: 6,
};

/** What a button logs and changes. */
export type Move = (feedback: Feedback) => { event?: string; params?: object } & Partial<Feedback>;

const stepAfterReason: Record<string, FeedbackStep> = {
  [CompletionReason.FulfilledByOvVendor]: 'RequirementCompleteRatingView',
  [CompletionReason.FullfilledByOutsideVendor]: 'RequirementDetailedReasonView',
  [CompletionReason.RequirementPostponed]: 'RequirementCompleteSubmitView',
};

const stepAfterDetails = (completed?: boolean): FeedbackStep =>
  completed ? 'RequirementCompleteRatingView' : 'RequirementNotCompleteSubmitSuccessView';

export const moves = {
  yes: () => ({
    event: AnalyticsEvents.ClickedYesBuyRequirementCompleted,
    completed: true,
    step: 'RequirementCompleteReasonView',
  }),
  no: () => ({
    event: AnalyticsEvents.ClickedNoBuyRequirementCompleted,
    completed: false,
    step: 'RequirementDetailedReasonView',
  }),
  skipQuestion: () => ({
    event: AnalyticsEvents.ClickedSkipBuyRequirementCompleted,
    step: 'RequirementCompleteReasonView',
  }),
  nextReason: ({ reason, step }) => ({
    event: AnalyticsEvents.ClickedNextRequirementCompletedReason,
    params: { reason },
    step: stepAfterReason[reason] ?? step,
  }),
  skipReason: () => ({
    event: AnalyticsEvents.ClickedSkipRequirementCompletedReason,
    step: 'RequirementCompleteRatingView',
  }),
  nextDetails: ({ detailedReason, completed }) =>
    detailedReason
      ? {
          event: AnalyticsEvents.ClickedNextDetailedReason,
          params: { detailed_reason: detailedReason },
          step: stepAfterDetails(completed),
        }
      : {},
  skipDetails: ({ completed }) => ({
    event: AnalyticsEvents.ClickedSkipDetailedReason,
    step: stepAfterDetails(completed),
  }),
} satisfies Record<string, Move>;

export type BuyerFeedbackBody = BuyerFeedback;
type FeedbackAnswers = Omit<BuyerFeedbackBody, 'quick_inq_id' | 'feedback_source'>;

/** What each of the three endings posts. */
export function answersOf(feedback: Feedback, ending: 'rating' | 'goBack' | 'close'): FeedbackAnswers {
  const { completed, reason, detailedReason, otherReason, rating } = feedback;
  const details = detailedReason === DetailedReason.Other ? otherReason : detailedReason;
  const byEnding = {
    rating: { rating, reason, detailed_reason: details },
    goBack: { reason, detailed_reason: '' },
    close: { reason: '', detailed_reason: completed === false ? details : '' },
  };
  return { fulfilled: completed ?? false, ...byEnding[ending] };
}
