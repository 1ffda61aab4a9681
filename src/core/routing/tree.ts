import type { NavigationState, PartialState } from '@react-navigation/native';

export type Wanted = PartialState<NavigationState>;
export type State = NavigationState | Wanted;

/** The part of a navigator's config that lists its screens. */
export interface Navigator {
  config: { initialRouteName?: string; screens?: Record<string, object> };
}

const isNavigator = (screen: object): screen is Navigator => 'config' in screen;

/** The nested navigator of a route, if it has one. */
export const navigatorAt = (name: string, around?: Navigator): Navigator | undefined => {
  const screen = around?.config.screens?.[name];
  const inner = screen && 'screen' in screen ? (screen.screen as object) : screen;
  return inner && isNavigator(inner) ? inner : undefined;
};

export const firstScreen = ({ config }: Navigator) =>
  config.initialRouteName ?? Object.keys(config.screens ?? {})[0];

/** The declared routes that currently exist, or all current routes if none are declared. */
const routesIn = (navigator?: Navigator, state?: State) => {
  const declared = Object.keys(navigator?.config.screens ?? {});
  const present = state?.routeNames ?? declared;
  return declared.length ? declared.filter(name => present.includes(name)) : present;
};

/** The paths of all declared screens. */
export const allPaths = (navigator: Navigator): string[][] =>
  Object.keys(navigator.config.screens ?? {}).flatMap(name => {
    const inner = navigatorAt(name, navigator);
    return inner ? allPaths(inner).map(path => [name, ...path]) : [[name]];
  });

const endsIn = (path: string[], end: readonly string[]) =>
  path.length >= end.length && end.every((name, index) => path.at(index - end.length) === name);

/** The full path from the root navigator to the screen whose path ends with `end`. */
export const pathTo = (
  end: readonly string[],
  navigator?: Navigator,
  state?: State,
  above: string[] = [],
): string[] | undefined => {
  for (const name of routesIn(navigator, state)) {
    const path = [...above, name];
    const open = state?.routes.findLast(route => route.name === name);
    const found = endsIn(path, end) ? path : pathTo(end, navigatorAt(name, navigator), open?.state, path);
    if (found) return found;
  }
};
