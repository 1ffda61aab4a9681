import { type ReactNode, useMemo } from 'react';
import { type AppActions, AppActionsContext } from '../contract';
import { mobileBridgeNative } from './nativeModules';

const reports = [
  'nonFatalReporting',
  'startManualTracking',
  'stopManualTracking',
  'startEvent',
  'cancelEvent',
  'endEvent',
  'recordEvent',
  'navigate',
] as const;
const switches = ['isLegacyHeaderColorsEnabled', 'isRequestProviderNoteEnabled'] as const;

const actionsOf = (given: Partial<AppActions>) => {
  const native = mobileBridgeNative();
  const report = (name: (typeof reports)[number]) =>
    given[name] ?? native?.[name] ?? (() => console.debug(`${name} not passed to MobileBridge`));
  const ask = (name: (typeof switches)[number]) => native?.[name] ?? (async () => false);
  return Object.fromEntries([
    ...reports.map(name => [name, report(name)]),
    ...switches.map(name => [name, ask(name)]),
  ]) as unknown as AppActions;
};

interface AppActionsProviderProps {
  /** Override the callbacks of the host's native module. */
  value?: Partial<AppActions>;
  children: ReactNode;
}

/** For a host whose callbacks are in a native module. */
export const AppActionsProvider = ({ value, children }: AppActionsProviderProps) => {
  const actions = useMemo(() => actionsOf(value ?? {}), [value]);
  return <AppActionsContext value={actions}>{children}</AppActionsContext>;
};
