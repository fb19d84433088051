import { useSyncExternalStore } from 'react';

import { ModalPopup } from '../overlays/ModalPopup';
import { ModalPopupBuyLead } from '../overlays/ModalPopupBuyLead';

interface Prompt {
  owner: string;
  onBuy: () => void;
  onCancel: () => void;
  onBackKey: () => void;
}

let current: Prompt | undefined;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function showPlanPrompt(prompt: Prompt | undefined) {
  current = prompt;
  listeners.forEach(listener => listener());
}

export function hidePlanPrompt(owner: string) {
  if (current?.owner === owner) showPlanPrompt(undefined);
}

/** The prompt of `useLeadAccess`. Mounted at the root, since the screen that ran the check may be covered and frozen. */
export function LeadPlanPrompt() {
  const prompt = useSyncExternalStore(subscribe, () => current);
  if (!prompt) return null;
  return (
    <ModalPopup visible onRequestClose={prompt.onBackKey}>
      <ModalPopupBuyLead onOkPress={prompt.onBuy} onCancel={prompt.onCancel} />
    </ModalPopup>
  );
}
