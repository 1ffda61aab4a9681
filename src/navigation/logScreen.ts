import type { Route } from '@react-navigation/native';
import { crashLog } from '@wren/device';
import { logScreenViewEvent } from '#/core/analytics/firebase';

export const logScreen = (
  { name, params }: Pick<Route<string>, 'name' | 'params'> = { name: '', params: {} },
) => {
  logScreenViewEvent(name, params);
  crashLog.log(name);
};
