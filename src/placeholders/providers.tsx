import type { PropsWithChildren } from 'react';

export const AmwellMessagingProvider = ({ children }: PropsWithChildren) => children;
export const AppointmentBookingProvider = ({ children }: PropsWithChildren) => children;
