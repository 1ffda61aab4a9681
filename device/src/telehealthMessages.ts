import { requireOptionalNativeModule } from 'expo';
import type { TelehealthMessages } from './telehealthMessages.types';

/** Nothing where the native projects were made without the vendor's kit. */
export const telehealthMessages =
  requireOptionalNativeModule<TelehealthMessages>('AmwellMessagingModule') ?? undefined;
