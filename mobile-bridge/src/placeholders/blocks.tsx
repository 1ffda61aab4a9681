/*
 * The blocks and hooks that a host shows or runs beside the package's screens and that aren't built yet, each as
 * the least that a host asks of it. Whoever builds one takes it out of here.
 */
import type { ReactNode } from 'react';
import type { IAppContext } from '../contract';

interface Block {
  bridgeParams: IAppContext;
}

interface BillingReminderProps extends Block {
  onPress: () => void;
  testID?: string;
}

export const BillingReminder = (_: BillingReminderProps): ReactNode => null;
