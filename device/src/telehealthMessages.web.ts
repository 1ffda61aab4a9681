import type { TelehealthMessages } from './telehealthMessages.types';

export const telehealthMessages = undefined as TelehealthMessages | undefined;
