/** The routes of the two urgent-care features. */
export const AuthenticatedOrioleStackRoutes = {
  Appointments: 'OrioleAppointmentsScreen',
  SchedulerWebview: 'AuthenticatedOrioleSchedulerWebViewScreen',
} as const;
