import { createContext, type ReactNode, useContext, useState } from 'react';
import type { Action } from 'redux';

import { useFocusLoad } from '@/hooks/useFocusLoad';
import { type AppState, useAppStore } from '@/state';
import { whenSettled } from '@/state/requests';

export type Requests = (state: AppState) => Iterable<Action>;

/** Undefined until the first load has started. */
const PendingRequests = createContext<Action[] | undefined>(undefined);

/** Sends a home's requests on focus and after a token refresh, and provides the pending ones to its sections. */
export function HomeRequests({ requests, children }: { requests: Requests; children: ReactNode }) {
  const { dispatch, getState } = useAppStore();
  const [pending, setPending] = useState<Action[]>();

  useFocusLoad(() => {
    const batch = [...requests(getState())];
    setPending(batch);
    for (const request of batch) {
      void whenSettled(request).then(() => setPending(current => current?.filter(other => other !== request)));
      dispatch(request);
    }
  });

  return <PendingRequests value={pending}>{children}</PendingRequests>;
}

/** Whether the home is still waiting for its request of this kind. */
export function useIsPending({ type }: { type: string }) {
  return useContext(PendingRequests)?.some(request => request.type === type) ?? true;
}
