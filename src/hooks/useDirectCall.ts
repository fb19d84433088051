import { type ApiResponse, isAccepted, isSuccess } from '@/services/envelope';
import { useAppDispatch } from '@/state';
import { isAlert, setError } from '@/state/api/slice';
import { requestRefreshToken } from '@/state/auth/slice';
import { type RequestResult, statusOf } from '@/state/requests';
import { showGenericError } from '@/state/worker';
import { useSingleFlight } from './useRequest';

/**
 * `useRequest` for a service call that has no worker: `const { status } = await call(services.save, form)`. Anything but
 * a success shows an error. `isRead` is for a read whose caller shows its own; a new one replaces the pending one.
 */
export function useDirectCall({ isRead = false } = {}) {
  const dispatch = useAppDispatch();
  const { run, isPending } = useSingleFlight({ latestWins: isRead });

  const call = <Args extends unknown[], Data, Extras>(
    service: (...args: Args) => ApiResponse<Data, Extras>,
    ...args: Args
  ): Promise<RequestResult<Data, Extras>> =>
    run([service, JSON.stringify(args)], async () => {
      const response = await service(...args).catch(() => undefined);
      const status = statusOf(response, isRead ? isSuccess : isAccepted);
      if (status === 'unauthorized') dispatch(requestRefreshToken());
      if (status !== 'success' && !isRead) {
        dispatch(status !== 'unauthorized' && isAlert(response?.msg) ? setError(response.msg) : showGenericError());
      }
      return { status, response } as RequestResult<Data, Extras>;
    });

  return { call, isPending };
}
