import { useState } from 'react';

import { ModalPopup } from '@/components/overlays/ModalPopup';
import { useBlur } from '@/hooks/useFocus';
import { useRead } from '@/hooks/useRead';
import { useSingleFlight } from '@/hooks/useRequest';
import type { BuyerFeedback } from '@/services/account';
import { useAppStore } from '@/state';
import * as account from '@/state/account/slice';
import { whenSettled } from '@/state/requests';
import { showToast } from '@/utils/handOff';
import { BuyerFeedBackFormModalPopup } from './BuyerFeedBackFormModalPopup';

type Id = BuyerFeedback['quick_inq_id'];

/** The feedback popup of a screen, with its record and its request. Render `popup` once. */
export function useBuyerFeedback({ goToMyRequirement }: { goToMyRequirement?: () => void } = {}) {
  const { dispatch, getState } = useAppStore();
  const record = useRead();
  const { run, isPending } = useSingleFlight();
  const [shown, setShown] = useState<{ id: Id; hasFailed?: boolean }>();

  const close = () => {
    record.cancel();
    setShown(undefined);
  };
  useBlur(() => {
    close();
    dispatch(account.clearQuickIncData());
  });

  const fetchRecord = (id: Id, onLoaded: () => void) => {
    dispatch(account.clearQuickIncData());
    record.start(account.requestQuickIncData({ quick_inq_id: id }), onLoaded);
  };

  // Not `useRequest`: the toast is also due when "Go Back to My Requirements" has closed the screen.
  const post = async (body: BuyerFeedback) => {
    const request = account.requestPostBuyerFeedbackData(body);
    const settled = whenSettled(request);
    dispatch(request);
    const result = await settled;
    const isPosted = result.status === 'success';
    setShown(current => {
      if (current?.id !== body.quick_inq_id) return current;
      return isPosted ? undefined : { ...current, hasFailed: true };
    });
    if (isPosted) {
      if (result.response.msg) showToast(result.response.msg);
      dispatch(account.clearPostBuyerFeedbackData());
    }
    return result;
  };

  return {
    /** Opens the popup at once; its card fills in later. */
    open: (id: Id) => {
      fetchRecord(id, () => {});
      setShown({ id });
    },
    /** Opens the popup only if the service wants feedback on this requirement. */
    openIfDue: (id: Id) =>
      fetchRecord(id, () => {
        if (getState().accountReducer.quickIncData.posted_date) setShown(current => current ?? { id });
      }),
    popup: shown && (
      <ModalPopup visible label="Feedback" onRequestClose={shown.hasFailed ? close : undefined}>
        <BuyerFeedBackFormModalPopup
          quickIncId={shown.id}
          onPost={body => void run([JSON.stringify(body)], () => post(body))}
          isPosting={isPending}
          hasFailed={shown.hasFailed}
          closeModal={close}
          goToMyRequirement={goToMyRequirement ?? close}
        />
      </ModalPopup>
    ),
  };
}
