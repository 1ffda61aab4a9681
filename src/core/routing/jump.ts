import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';
import { pause } from '@wren/device';
import type { Routes } from './routes';
import { allPaths, firstScreen, type Navigator, navigatorAt, pathTo, type State, type Wanted } from './tree';

/** The navigation container's ref. */
export const container = createNavigationContainerRef();

let root: Navigator = { config: {} };

/** Looks screens up in the navigation tree, so that no screen has to know where another one is nested. */
export const jumpWithin = (tree: Navigator) => {
  root = tree;
};

/** The paths of all screens of the app. */
export const allScreens = () => allPaths(root);

/** A tab that was never opened gets its initial screen beneath the target. */
const openTab = (name: string, tab?: Navigator): State | undefined =>
  tab && firstScreen(tab) !== name ? { routes: [{ name: firstScreen(tab) }] } : undefined;

let lastKey = 0;
const newKey = (name: string) => {
  lastKey += 1;
  return `${name}-jump-${lastKey}`;
};

/** Returns the state with that screen focused: pops the screens above it, or pushes it if it isn't open. */
const bringToFront = (
  [name, ...inner]: string[],
  params: object | undefined,
  navigator?: Navigator,
  state?: State,
): Wanted => {
  const routes = (state?.routes ?? []) as Wanted['routes'];
  const isTabs = state?.type === 'tab';
  const at = routes.findLastIndex(route => route.name === name);
  const open = routes[at];
  const innerNavigator = navigatorAt(name, navigator);
  const innerState = open?.state ?? (isTabs ? openTab(inner[0], innerNavigator) : undefined);
  const front = inner.length
    ? {
        key: open?.key,
        name,
        params: open?.params,
        state: bringToFront(inner, params, innerNavigator, innerState),
      }
    : { ...open, name, params: params ?? open?.params };
  if (isTabs) return { routes: routes.with(at, front), index: at };
  const stack = [...(open ? routes.slice(0, at) : routes), { ...front, key: front.key ?? newKey(name) }];
  // Complete where the stack is open: React Navigation would fill in a partial state from the last one, and bring back
  // the screens that this closes.
  const whole = state?.stale === false ? { ...state, index: stack.length - 1 } : {};
  return { ...whole, routes: stack } as Wanted;
};

/** Whether the navigators have that screen now: a flag may add or remove it. */
export const isThere = (screen: keyof Routes) =>
  container.isReady() && pathTo([screen], root, container.getRootState()) !== undefined;

type Jump = <Name extends keyof Routes>(
  screen: Name | [...(keyof Routes)[], Name],
  ...params: undefined extends Routes[Name] ? [params?: Routes[Name]] : [params: Routes[Name]]
) => void;

/** The next jump waits until the navigators have applied this one. */
let isMoving = false;
const arrive = () => {
  isMoving = false;
};
container.addListener('state', arrive);

/**
 * Navigates to a screen in any navigator. Other tabs keep their stacks; a screen with unsaved text may block
 * the jump. If the name exists in two navigators, pass the path to it.
 */
export const jump: Jump = (screen, ...[params]) => jumpUnchecked(screen, params);

/** For a destination that is known only at run time. */
export const jumpUnchecked = (screen: string | string[], params?: object) => {
  if (isMoving) {
    setTimeout(() => jumpUnchecked(screen, params));
    return;
  }
  const now = container.isReady() ? container.getRootState() : undefined;
  const path = now && pathTo([screen].flat(), root, now);
  if (!path) {
    if (__DEV__) console.warn(`No screen to jump to: ${[screen].flat().join(' in ')}`);
    return;
  }
  isMoving = true;
  // Also when a screen prevents the jump and the state doesn't change.
  setTimeout(arrive);
  container.dispatch({ ...CommonActions.reset(bringToFront(path, params, root, now)), target: now.key });
};

/** Resets every tab to its initial state and removes the screens above the tabs. */
const withNothingOpen = (navigator: Navigator | undefined, { type, routes }: State): Wanted => {
  const first = routes[0].name;
  if (type !== 'tab') {
    const [{ key, state }] = routes;
    return {
      routes: [{ key, name: first, state: state && withNothingOpen(navigatorAt(first, navigator), state) }],
    };
  }
  const tabs = routes.map(({ key, name, state }) => {
    const tab = navigatorAt(name, navigator);
    return state
      ? { key, name, state: { routes: [{ name: tab ? firstScreen(tab) : state.routes[0].name }] } }
      : { name };
  });
  return { routes: tabs, index: 0 };
};

/** Closes every screen; resolves with false if one with unsaved text prevented it. */
export const closeAll = async () => {
  const now = container.isReady() ? container.getRootState() : undefined;
  if (!now) return true;
  const { key } = container.getCurrentRoute() ?? {};
  container.dispatch({ ...CommonActions.reset(withNothingOpen(root, now)), target: now.key });
  await pause();
  return container.getCurrentRoute()?.key !== key;
};
