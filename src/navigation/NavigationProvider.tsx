import type { Route } from '@react-navigation/native';
import { alerts, pause } from '@wren/device';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { onAccountLeft } from '#/core/accountCleanup';
import { closeAll, container } from '#/core/routing';
import type { State } from '#/core/routing/tree';
import { actions as appConfigActions } from '#/core/store/appConfig';
import { selectors } from '#/core/store/auth';
import { actions } from '#/core/store/navigation';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { logScreen } from './logScreen';
import { ScreenTree } from './ScreenTree';

/** Counts remounts of the tree, needed when a screen's unsaved text blocks closing it at a sign-out. */
const useRemountKey = () => {
  const dispatch = useThunkDispatch();
  const [count, setCount] = useState(0);
  useEffect(
    () =>
      onAccountLeft(async () => {
        alerts.dismiss();
        // Lets the screens that are left behind unmount first, and their exit guards with them.
        await pause();
        if (await closeAll()) return;
        setCount(last => last + 1);
        await dispatch(appConfigActions.appConfigLoad());
      }),
    [dispatch],
  );
  return count;
};

const focusedPath = (state?: State): string[] => {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? [route.name, ...focusedPath(route.state)] : [];
};

/** While the package's navigators are loading, their parent is the deepest route but isn't a screen. */
const isLoadingNavigator = (isSignedIn: boolean) => {
  const path = focusedPath(container.getRootState());
  return path.slice(-2).includes('BridgeRoot') || (isSignedIn && path.at(-1) === 'Messages');
};

/** Wraps the app's navigation tree, and closes all of a patient's screens when they sign out. */
export const NavigationProvider = ({ children }: PropsWithChildren) => {
  const dispatch = useThunkDispatch();
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);

  const onScreen = (route?: Route<string>) => {
    dispatch(actions.setCurrentRouteName(route?.name ?? ''));
    if (!isLoadingNavigator(isSignedIn)) logScreen(route);
  };

  return (
    <ScreenTree key={useRemountKey()} container={container} onScreen={onScreen}>
      {children}
    </ScreenTree>
  );
};
