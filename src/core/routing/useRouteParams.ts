import { useRoute } from '@react-navigation/native';
import type { Routes } from './routes';

const NONE = {};

type Params<Declared> = undefined extends Declared ? Partial<NonNullable<Declared>> : Declared;

/**
 * The current route's typed params, as in `useRouteParams<'PdfViewer'>()`; an empty object if it has none.
 */
export const useRouteParams = <Name extends keyof Routes>() =>
  (useRoute().params ?? NONE) as Params<Routes[Name]>;
