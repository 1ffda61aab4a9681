import type { Route } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { onAccountLeft } from '../core/accountCleanup';
import { closeAll, container } from '../core/routing';
import { actions as appConfigActions } from '../core/store/appConfig';
import { actions } from '../core/store/navigation';
import { useThunkDispatch } from '../core/store/useThunkDispatch';
import { logScreen } from './logScreen';
import { ScreenTree } from './ScreenTree';

/** Counts how often the tree had to begin anew, because a screen held on to what the last patient typed. */
const useFreshStarts = () => {
  const dispatch = useThunkDispatch();
  const [count, setCount] = useState(0);
  useEffect(
    () =>
      onAccountLeft(async () => {
        if (await closeAll()) return;
        setCount(last => last + 1);
        await dispatch(appConfigActions.appConfigLoad());
      }),
    [dispatch],
  );
  return count;
};

/** The frame around the app's navigation tree. Of what a patient had open nothing is left after they have gone. */
export const NavigationProvider = ({ children }: PropsWithChildren) => {
  const dispatch = useThunkDispatch();

  const onScreen = (route?: Route<string>) => {
    dispatch(actions.setCurrentRouteName(route?.name ?? ''));
    logScreen(route);
  };

  return (
    <ScreenTree key={useFreshStarts()} container={container} onScreen={onScreen}>
      {children}
    </ScreenTree>
  );
};
