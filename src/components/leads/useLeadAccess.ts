import { useNavigation } from '@react-navigation/native';
import { useEffect, useId } from 'react';

import { useDirectCall } from '@/hooks/useDirectCall';
import { useBlur } from '@/hooks/useFocus';
import { useScreenEvents } from '@/hooks/useScreenEvents';
import { navigationRef, open, targets } from '@/navigation';
import { isYes } from '@/services/envelope';
import { homeServices } from '@/services/home';
import { useAppDispatch } from '@/state';
import { isAlert, setError } from '@/state/api/slice';
import { clearBuyleadBalance } from '@/state/home/slice';
import { showGenericError } from '@/state/worker';
import { hidePlanPrompt, showPlanPrompt } from './LeadPlanPrompt';

interface LeadAccessOptions {
  /** Logs the prompt's two buttons to the session recording under this screen name. */
  screenTag?: string;
  /** Called when the user closes the prompt; for "BUY NOW", before the plans open. */
  onClose?: () => void;
  /** Shows the service's error message in place of the common alert. */
  onError?: (message: string) => void;
  /** Leaves the stored balance alone before a check. */
  keepsBalance?: boolean;
}

/** `unauthorized` has started a token refresh; `cancelled` is a second press, another check, or a screen left meanwhile. */
type Verdict = 'purchased' | 'notPurchased' | 'unauthorized' | 'failed' | 'cancelled';

/**
 * Guards a step with the seller's lead package: `if ((await checkBuylead(id)) === 'purchased') …`. The plan prompt and
 * errors are shown from here, so the caller only renders its loader.
 */
export function useLeadAccess({ screenTag, onClose, onError, keepsBalance }: LeadAccessOptions = {}) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const track = useScreenEvents(screenTag);
  const { call, isPending } = useDirectCall({ isRead: true });
  const owner = useId();
  useEffect(() => () => hidePlanPrompt(owner), [owner]);
  useBlur(() => hidePlanPrompt(owner));

  const closeBuyLeadModal = () => {
    dispatch(clearBuyleadBalance());
    hidePlanPrompt(owner);
  };

  const leavePrompt = (event?: string) => {
    if (event) track(event);
    closeBuyLeadModal();
    onClose?.();
  };

  const onBuyPurches = () => {
    leavePrompt('buyleads_buynow_account');
    open(targets.plans);
  };

  const showError = (message?: string) => {
    if (!isAlert(message)) dispatch(showGenericError());
    else if (onError) onError(message);
    else dispatch(setError(message));
  };

  /** `isGlobal` checks access to the buyer's contact details rather than to a chat. */
  const checkBuylead = async (leadId?: string | number, isGlobal?: boolean): Promise<Verdict> => {
    if (!keepsBalance) dispatch(clearBuyleadBalance());
    // False if a notification has just opened the lead inbox, where the response may act too.
    const wasFocused = navigation.isFocused();
    const isInInbox = () => !wasFocused && navigationRef.getCurrentRoute()?.name === targets.buyLeads.screen;
    const { status, response } = await call(homeServices.checkBuylead, { lead_id: leadId, isGlobal });
    if (status === 'cancelled' || status === 'unauthorized') return status;
    if (!navigation.isFocused() && !isInInbox()) return 'cancelled';
    if (status !== 'success') {
      showError(response?.msg);
      return 'failed';
    }
    if (isYes(response.data.is_lead_purchased)) return 'purchased';
    showPlanPrompt({
      owner,
      onBuy: onBuyPurches,
      onCancel: () => leavePrompt('buyleads_cancel_account'),
      onBackKey: () => leavePrompt(),
    });
    return 'notPurchased';
  };

  return { checkBuylead, isPending, closeBuyLeadModal };
}
