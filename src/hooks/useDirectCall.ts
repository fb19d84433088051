import { type ApiResponse, isAccepted, isSuccess } from '@/services/envelope';
import { useAppDispatch } from '@/state';
import { isAlert, setError } from '@/state/api/slice';
import { requestRefreshToken } from '@/state/auth/slice';
import { type RequestResult, statusOf } from '@/state/requests';
import { showGenericError } from '@/state/worker';
import { useSingleFlight } from './useRequest';

/**
 * `useRequest` for a service call that has no worker: `const { status } = await call(() => services.save(form))`.
 * Anything but a success shows an error. `quiet` is for a read whose caller shows its own.
 */
export function useDirectCall({ quiet = false } = {}) {
  const dispatch = useAppDispatch();
  const { run, isPending } = useSingleFlight();

  const call = <Data, Extras>(request: () => ApiResponse<Data, Extras>): Promise<RequestResult<Data, Extras>> =>
    run(async () => {
      const response = await request().catch(() => undefined);
      const status = statusOf(response, quiet ? isSuccess : isAccepted);
      if (status === 'unauthorized') dispatch(requestRefreshToken());
      if (status !== 'success' && !quiet) {
        dispatch(status !== 'unauthorized' && isAlert(response?.msg) ? setError(response.msg) : showGenericError());
      }
      return { status, response } as RequestResult<Data, Extras>;
    });

  return { call, isPending };
}
