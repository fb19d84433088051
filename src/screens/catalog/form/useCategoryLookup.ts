import type { Form } from '@/hooks/useForm';
import { useAppStore } from '@/state';
import { pendingRequest } from '@/state/requests';
import { requestCat } from '@/state/requirement/slice';
import type { BasicDetails } from './basicDetails';

/** Fetches the categories that fit the typed name, unless a picked suggestion has already done so. */
export function useCategoryLookup(details: Form<BasicDetails>) {
  const { dispatch, getState } = useAppStore();
  return () => {
    const { name } = details.getValues();
    const isDone = getState().postbyreqReducer.catResponse.length > 0 || pendingRequest(requestCat.type);
    if (name.trim() && !isDone) dispatch(requestCat({ product_name: name }));
  };
}
