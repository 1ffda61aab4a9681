import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import type { Routes } from './routes';

type State = NavigationState | PartialState<NavigationState>;

/** As much of a navigator as tells which screens lie in it. */
export interface Navigator {
  config: { screens?: Record<string, object> };
}

/** The container of the whole tree. */
export const container = createNavigationContainerRef<Routes>();

let root: Navigator = { config: {} };

/** The navigation tree says what it holds: no screen has to know where another one lives. */
export const jumpWithin = (tree: Navigator) => {
  root = tree;
};

const navigatorOf = (screen: object): Navigator | undefined => {
  const inner = 'screen' in screen ? screen.screen : screen;
  return typeof inner === 'object' && inner && 'config' in inner ? (inner as Navigator) : undefined;
};

/** Routes that are declared, and for navigators that are no part of the tree those that they have right now. */
const routesIn = (navigator?: Navigator, state?: State): [string, Navigator?][] => {
  const declared = Object.entries(navigator?.config.screens ?? {});
  if (!declared.length) return state?.routeNames?.map(name => [name]) ?? [];
  const isOpen = (name: string) => !state?.routeNames || state.routeNames.includes(name);
  return declared.filter(([name]) => isOpen(name)).map(([name, screen]) => [name, navigatorOf(screen)]);
};

const endsIn = (path: string[], end: readonly string[]) =>
  path.length >= end.length && end.every((name, index) => path.at(index - end.length) === name);

/** The names from the outermost navigator down to the screen. */
const pathTo = (
  end: readonly string[],
  navigator?: Navigator,
  state?: State,
  above: string[] = [],
): string[] | undefined => {
  for (const [name, inner] of routesIn(navigator, state)) {
    const path = [...above, name];
    const open = state?.routes.findLast(route => route.name === name);
    const found = endsIn(path, end) ? path : pathTo(end, inner, open?.state, path);
    if (found) return found;
  }
};

/** The state with that screen in front: what lay above it is closed, and a screen not open yet is put on top. */
const bringToFront = (
  state: State | undefined,
  [name, ...inner]: string[],
  params?: object,
): PartialState<NavigationState> => {
  const routes = (state?.routes ?? []) as PartialState<NavigationState>['routes'];
  const at = routes.findLastIndex(route => route.name === name);
  const open = routes[at];
  const front = inner.length
    ? { key: open?.key, name, params: open?.params, state: bringToFront(open?.state, inner, params) }
    : { ...open, name, params: params ?? open?.params };
  if (state?.type === 'tab') return { routes: routes.with(at, front), index: at };
  return { routes: [...(open ? routes.slice(0, at) : routes), front] };
};

type Jump = <Name extends keyof Routes>(
  screen: Name | [...(keyof Routes)[], Name],
  params?: Routes[Name],
) => void;

/**
 * Goes to a screen wherever it lives. What other tabs have open stays; a screen with unsaved text that this
 * closes may hold it back. For a name that stands in two navigators, give the names around it too.
 */
export const jump: Jump = (screen, params) => {
  const now = container.isReady() ? container.getRootState() : undefined;
  const path = now && pathTo([screen].flat(), root, now);
  if (!path) {
    if (__DEV__) console.warn(`No screen to jump to: ${[screen].flat().join(' in ')}`);
    return;
  }
  container.dispatch({ ...CommonActions.reset(bringToFront(now, path, params)), target: now.key });
};
