import { useDispatch, useSelector } from 'react-redux';

import type { AppDispatch, AppState } from './store';

export type { AppState };
/** Select single stored fields: a new object would redraw the screen with every action. */
export const useAppSelector = useSelector.withTypes<AppState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
