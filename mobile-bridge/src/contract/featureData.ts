/** The feature data of "visits", "visitDetails" and "visitsWebView". */
export interface VisitsFeatureData {
  /** "past" opens the list on its past tab; anything else on the upcoming one. */
  appointmentsTimeFrame?: string;
  appointmentId?: number;
  virtualJoinEnabled?: boolean;
  uri?: string;
}

interface PostalAddress {
  line1?: string | null;
  line2?: string | null;
  city?: string | null;
  state?: string | null;
  postalCode?: string | null;
}

/**
 * An urgent-care centre as the host knows it. The scheduler's page gets all of it; the package itself reads only
 * `ehrLocationIds`, `id` and `waitTimeSeconds`.
 */
export interface UrgentCareLocation {
  id: number | string;
  facilityNameLong?: string | null;
  facilityNameShort?: string | null;
  address?: PostalAddress | null;
  coordinates?: { lat: number; lng: number } | null;
  alertUrl?: string | null;
  clinical?: boolean | null;
  contactInfo?: unknown;
  ehrLocationIds?: (string | number)[] | null;
  hoursOfOperation?: unknown;
  imageUrl?: string | null;
  org?: string | null;
  preRegistrationLive?: boolean | null;
  supportedServices?: unknown;
  urgentCareWalkIn?: boolean | null;
  waitTimeSeconds?: number | null;
}

/** The feature data of the urgent-care slots and the signed-in scheduler. */
export interface UrgentCareSchedulingData {
  location: UrgentCareLocation;
  patient: {
    firstName: string | null;
    lastName: string | null;
    dateOfBirth: string | null;
    email: string | null;
    homePhone: string | null;
    genderIdentity: string | null;
    address: PostalAddress;
  };
  auth: { accessToken: string };
  /** The chosen slot, in the care engine's format. */
  appointment?: { date: string; time: string } | null;
  onAppointmentBooked?: () => void;
  onSchedulerClosed?: () => void;
  onLocationDirections?: () => void;
}

/** The appearance and callbacks of the signed-in primary-care scheduler. */
export interface WebSchedulerOptions {
  initialUrl?: string;
  title?: string;
  showBackButton?: boolean;
  showCloseButton?: boolean;
  hideHeader?: boolean;
  hasDefaultHeader?: boolean;
  onClose?: () => void;
  onBack?: () => void;
  /** Called with each message that the page posts. */
  onMessage?: (message: object) => void;
}
