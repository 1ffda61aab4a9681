import { useRoute } from '@react-navigation/native';
import type { Routes } from './routes';

const NONE = {};

type Params<Declared> = undefined extends Declared ? Partial<NonNullable<Declared>> : Declared;

/** The parameters of the current route, `useRouteParams<'PdfViewer'>()`; an empty object where it has none. */
export const useRouteParams = <Name extends keyof Routes>() =>
  (useRoute().params ?? NONE) as Params<Routes[Name]>;
