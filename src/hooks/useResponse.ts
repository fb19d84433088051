import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import type { Action } from 'redux';

import { useAppDispatch } from '@/state';

/** Cleared fields hold nothing, an empty text, list or record. */
const holdsAnswer = (field: unknown) => Boolean(field && typeof field === 'object' ? Object.keys(field).length : field);

/**
 * Acts once on every answer that a worker leaves in the store, and clears it there for the next one. An answer that was
 * there before the screen opened is only cleared: whoever asked for it has gone. So is one that finds the screen covered
 * by another.
 */
export function useResponse<T>(answer: T, clear: () => Action, act: (answer: T) => void) {
  const dispatch = useAppDispatch();
  const navigation = useContext(NavigationContext);
  const isOld = useRef(holdsAnswer(answer));

  const receive = useEffectEvent((received: T) => {
    if (!holdsAnswer(received)) {
      isOld.current = false;
      return;
    }
    const wanted = !isOld.current && (!navigation || navigation.isFocused());
    dispatch(clear());
    if (wanted) act(received);
  });

  useEffect(() => receive(answer), [answer]);
}
