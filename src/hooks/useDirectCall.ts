import { useRef, useState } from 'react';

import { type Answer, isRefused, isSuccess } from '@/services/envelope';
import { useAppDispatch } from '@/state';
import { setError } from '@/state/api/slice';
import { requestRefreshToken } from '@/state/auth/slice';

/**
 * For a screen that asks a service itself: `if (await call(() => services.save(form))) leave()`. One request runs at a
 * time, further presses count for nothing. What the service refuses is shown, and gives no answer to the screen.
 */
export function useDirectCall() {
  const dispatch = useAppDispatch();
  const [isBusy, setIsBusy] = useState(false);
  const isRunning = useRef(false);

  const call = async <Data, Extras>(request: () => Answer<Data, Extras>) => {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setIsBusy(true);
    const answer = await request();
    isRunning.current = false;
    setIsBusy(false);

    if (isSuccess(answer)) return answer;
    if (isRefused(answer)) dispatch(requestRefreshToken());
    if (answer) dispatch(setError(answer.msg));
    return undefined;
  };

  return { call, isBusy };
}
