import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import type { Action } from 'redux';

import { useAppDispatch } from '@/state';

/** A cleared field is nullish or an empty string, array or object. */
const hasResponse = (field: unknown) => Boolean(field && typeof field === 'object' ? Object.keys(field).length : field);

/**
 * Calls `onResponse` once for each response that a worker stores, then clears the field. A response that was already
 * there on mount, or that arrives while the screen is covered, is cleared without the call.
 */
export function useResponse<T>(response: T, clear: () => Action, onResponse: (response: T) => void) {
  const dispatch = useAppDispatch();
  const navigation = useContext(NavigationContext);
  const isStale = useRef(hasResponse(response));

  const receive = useEffectEvent((received: T) => {
    if (!hasResponse(received)) {
      isStale.current = false;
      return;
    }
    const wanted = !isStale.current && (!navigation || navigation.isFocused());
    dispatch(clear());
    if (wanted) onResponse(received);
  });

  useEffect(() => receive(response), [response]);
}
