import { useDispatch } from 'react-redux';
import type { AppDispatch } from '.';

/** `useDispatch`, typed so that dispatching a thunk returns its result. */
export const useThunkDispatch = useDispatch.withTypes<AppDispatch>();
