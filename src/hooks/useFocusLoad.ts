import { useAppSelector } from '@/state';
import { useFocus } from './useFocus';

/**
 * Loads whenever the screen gains focus and, while it has it, when the session got new tokens or `key` changes: the
 * search text, tab or filter as one text. Clears before each further load and when the focus goes.
 */
export function useFocusLoad(load: () => void, clear?: () => void, key: string | number = '') {
  const renewed = useAppSelector(state => state.authReducer.refressTimeStamp);
  useFocus(load, clear, `${Number(new Date(renewed ?? 0))} ${key}`);
}
