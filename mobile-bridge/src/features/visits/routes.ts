/** The screens of all stacks that show visits. */
export const VisitsStackRoutes = {
  LandingScreen: 'My Visits',
  UpcomingVisits: 'Upcoming Visits',
  DetailScreen: 'Visit',
  WebViewScreen: 'Web View',
  AppointmentCancellationError: 'Appointment Cancellation Error',
} as const;

export type VisitsRouteParams = {
  'My Visits': { appointmentsTimeFrame?: string } | undefined;
  'Upcoming Visits': undefined;
  Visit: { appointmentId?: number } | undefined;
  'Web View': { uri?: string } | undefined;
  'Appointment Cancellation Error': undefined;
};
