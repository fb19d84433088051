import { useDispatch, useSelector, useStore } from 'react-redux';

import type { AppDispatch, AppState, AppStore } from './store';

export type { AppState };
/** Select single fields: returning a new object re-renders the screen on every action. */
export const useAppSelector = useSelector.withTypes<AppState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
/** For reading the store inside handlers, without subscribing. */
export const useAppStore = useStore.withTypes<AppStore>();
