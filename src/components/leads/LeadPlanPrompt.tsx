import { createSharedValue } from '@/hooks/sharedValue';
import { ModalPopup } from '../overlays/ModalPopup';
import { ModalPopupBuyLead } from '../overlays/ModalPopupBuyLead';

interface Prompt {
  owner: string;
  onBuy: () => void;
  onCancel: () => void;
  onBackKey: () => void;
}

const [usePrompt, showPlanPrompt, getPrompt] = createSharedValue<Prompt | undefined>(undefined);
export { showPlanPrompt };

export function hidePlanPrompt(owner: string) {
  if (getPrompt()?.owner === owner) showPlanPrompt(undefined);
}

/** The prompt of `useLeadAccess`. Mounted at the root, since the screen that ran the check may be covered and frozen. */
export function LeadPlanPrompt() {
  const prompt = usePrompt();
  if (!prompt) return null;
  return (
    <ModalPopup visible onRequestClose={prompt.onBackKey}>
      <ModalPopupBuyLead onOkPress={prompt.onBuy} onCancel={prompt.onCancel} />
    </ModalPopup>
  );
}
