import type { PropsWithChildren } from 'react';

export const AmwellMessagingProvider = ({ children }: PropsWithChildren) => children;
