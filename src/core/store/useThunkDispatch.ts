import { useDispatch } from 'react-redux';
import type { AppDispatch } from '.';

/** The store's dispatch: a thunk gives back its own result. */
export const useThunkDispatch = useDispatch.withTypes<AppDispatch>();
