import { useAppSelector } from '@/state';
import { useFocus } from './useFocus';

/**
 * Runs `load` on focus, and again while focused when the tokens are refreshed or `key` changes (the search text, tab or
 * filter, as one string). Runs `clear` before each reload and on blur.
 */
export function useFocusLoad(load: () => void, clear?: () => void, key: string | number = '') {
  const renewed = useAppSelector(state => state.authReducer.refressTimeStamp);
  useFocus(load, clear, `${Number(new Date(renewed ?? 0))} ${key}`);
}
