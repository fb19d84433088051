import { useState } from 'react';
import type { Action } from 'redux';

import { AnalyticsEvents } from '@/constants/events';
import { useBlur } from '@/hooks/useFocus';
import { useRequest } from '@/hooks/useRequest';
import type { BusinessLocationUpdate, ChatProductRecord, Id } from '@/services/inquiry';
import type { CustomFieldValues } from '@/services/product';
import { useAppStore } from '@/state';
import { requestGetProfileData } from '@/state/auth/slice';
import * as inquiry from '@/state/inquiry/slice';
import * as products from '@/state/product/slice';
import { showGenericError } from '@/state/worker';
import { analyticsTracker } from '@/utils/analytics';
import { showToast } from '@/utils/handOff';
import type { Conversation } from '../useConversation';
import { type FeedbackForm, formFor, fulfilled, isMoqEligible } from './reasons';

const hosts = {
  newer: {
    locationOf: (chat: Conversation) => chat.header?.product_data?.location,
    fulfilledReason: 'Inquiry fulfilled',
    endsWith: 'popup',
  },
  older: {
    locationOf: (chat: Conversation) => chat.party?.location,
    fulfilledReason: 'Wrong Inquiry Details',
    endsWith: 'toast',
  },
} as const;

const clearResponses = [
  products.clearMarkIrrelevant,
  inquiry.clearPostWrongProductKeyword,
  inquiry.clearBusinessLocation,
  products.clearPostCustomFieldResponse,
];

type Step = 'idle' | 'reasons' | 'form' | 'confirm' | 'skip' | 'success';

/** One run through the flow. It keeps what it needs of the header, which a token refresh clears. */
interface Attempt {
  step: Step;
  product?: ChatProductRecord;
  location?: string;
  form?: FeedbackForm;
  /** Whether the service accepted the mark. It is sent before the form is filled in. */
  isMarked?: Promise<boolean>;
  /** The form's post, waiting for the confirmation. */
  feedback?: Action;
}

export type MarkIrrelevant = ReturnType<typeof useMarkIrrelevant>;

export function useMarkIrrelevant(hostName: keyof typeof hosts, rfId: Id, chat: Conversation) {
  const host = hosts[hostName];
  const { dispatch, getState } = useAppStore();
  const markRequest = useRequest();
  const feedbackRequest = useRequest();
  const [attempt, setAttempt] = useState<Attempt>({ step: 'idle' });
  const { product, form, isMarked, feedback } = attempt;

  const go = (step: Step, change?: Partial<Attempt>) => setAttempt(current => ({ ...current, ...change, step }));
  const clear = () => clearResponses.forEach(action => dispatch(action()));
  const markedText = () => getState().productReducer.markIrrelevantResponse;
  useBlur(() => dispatch(inquiry.clearGetMoqData()));

  const requestMoq = (about?: ChatProductRecord) =>
    isMoqEligible(about) &&
    dispatch(inquiry.requestGetMoqData({ productId: String(about.product_id), source: about.prod_source }));

  const mark = async (reason: string, comment: string) => {
    const { status } = await markRequest.send(products.requestMarkIrrelevant({ comment, reason, rfi_id: rfId }));
    return status === 'success';
  };

  const onMarkIrrelevantConfirmation = () => {
    go('idle');
    clear();
    chat.close();
  };

  const finish = (toast: string) => {
    if (host.endsWith === 'toast') showToast(toast);
    onMarkIrrelevantConfirmation();
  };

  const finishOnceMarked = async (pending = isMarked) => {
    if (await pending) finish(markedText());
  };

  const onMarkIrrelevantPressed = () => {
    const about = chat.header?.product_data;
    clear();
    setAttempt({ step: 'reasons', product: about, location: host.locationOf(chat) });
    if (!getState().inquiryReducer.moqMismatch?.value) requestMoq(about);
    analyticsTracker(AnalyticsEvents.ClickedOnMarkIrrelevant, {
      rfId: String(rfId),
      userid: String(chat.userid ?? ''),
    });
  };

  const onMarkIrrelevantSubmit = (reason: string, comment: string) => {
    if (markRequest.isPending) return;
    const next = { form: formFor(reason, product), isMarked: undefined, feedback: undefined };
    if (reason === fulfilled) return go('confirm', next);
    const pending = mark(reason, comment);
    go(next.form ? 'form' : 'idle', { ...next, isMarked: pending });
    if (!next.form) void finishOnceMarked(pending);
  };

  /** Resolves with the text to toast, or undefined if the feedback wasn't accepted. */
  const sendFeedback = async (action: Action) => {
    const { status, response } = await feedbackRequest.send(action);
    if (status !== 'success') return undefined;
    return form === 'keyword' ? '' : (response.msg ?? '');
  };

  const submitWrongInquiryDetails = () => mark(host.fulfilledReason, fulfilled);

  const onIrrelevantConfirmationGranted = async () => {
    go('idle');
    const [marked, message] = await Promise.all(
      feedback ? [isMarked, sendFeedback(feedback)] : [submitWrongInquiryDetails(), ''],
    );
    if (!marked || message === undefined) return;
    if (host.endsWith === 'popup') go('success');
    else finish(String(message) || markedText());
  };

  /** No feedback is sent; the chat closes if the inquiry has been marked. */
  const giveUp = (step: Step) => {
    go(step);
    void finishOnceMarked();
  };

  const confirm = (action: Action) => go('confirm', { feedback: action });

  return {
    hostName,
    step: attempt.step,
    form,
    productName: product?.product_name ?? '',
    otherUserLocation: attempt.location ?? '',
    isPending: markRequest.isPending || feedbackRequest.isPending,
    onMarkIrrelevantPressed,
    onMarkIrrelevantSubmit,
    dismiss: () => go('idle'),

    onSubmitWrongKeyword: () => confirm(inquiry.requestPostWrongProductKeyword({ rfi_id: Number(rfId) })),
    onSubmitLocationIssue: (update: BusinessLocationUpdate) => confirm(inquiry.requestUpdateBusinessLocation(update)),
    onSubmitMoqMismatch: (categoryId: Id, values: CustomFieldValues) =>
      isMoqEligible(product) &&
      confirm(products.postCustomFieldResponse(categoryId, product.product_id, product.prod_source, values)),
    onMoqRecordMissing: () => {
      requestMoq(product);
      dispatch(showGenericError());
    },
    onCloseForm: () => go('skip'),
    onCloseMoqMismatch: () => giveUp('reasons'),

    onIrrelevantConfirmationGranted: () => void onIrrelevantConfirmationGranted(),
    onIrrelevantConfirmationDeclined: () => giveUp('idle'),
    onSkipGranted: () => {
      if (form === 'location') dispatch(requestGetProfileData());
      giveUp('idle');
    },
    onSkipDeclined: () => go('form'),
    onSuccessPopupOkPress: onMarkIrrelevantConfirmation,
  };
}
