import { useDispatch, useSelector, useStore } from 'react-redux';

import type { AppDispatch, AppState, AppStore } from './store';

export type { AppState };
/** Select single stored fields: a new object would redraw the screen with every action. */
export const useAppSelector = useSelector.withTypes<AppState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
/** For handlers, which read the store when they are called. */
export const useAppStore = useStore.withTypes<AppStore>();
