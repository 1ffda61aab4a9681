/*
 * Re-exports the shared hooks for screens and navigation. Lower layers import each hook from its own file.
 */
export { useSetAccessibilityFocus } from '#/core/accessibility';
export { useAppointmentBooking } from '#/core/booking/appointmentBooking';
export { useAvailabilitySearch } from '#/core/booking/availabilitySearch';
export { useDialog, useQueue } from '#/core/dialogs';
export { useFeatureFlags } from '#/core/flags/useFeatureFlags';
export { useIsFeatureFlagEnabled } from '#/core/flags/useIsFeatureFlagEnabled';
export { useOutages } from '#/core/outages/useOutages';
export { useFetch } from '#/core/places/useFetch';
export { useGeocode } from '#/core/places/useGeocode';
export { useGeolocation } from '#/core/places/useGeolocation';
export { usePlaceAutocomplete } from '#/core/places/usePlaceAutocomplete';
export { usePlaceDetails } from '#/core/places/usePlaceDetails';
export { useAppReview } from '#/core/prompts/useAppReview';
export { useOSPushNotifications } from '#/core/push/useOSPushNotifications';
export { useThunkDispatch } from '#/core/store/useThunkDispatch';
export { useContactSupport } from '#/core/support/useContactSupport';
export { useAmwellAuth } from '#/core/telehealth/useAmwellAuth';
export { useToasts } from '#/core/toasts';
export { useAppTrackingPermission } from '#/core/useAppTrackingPermission';
export { useDebounce } from '#/core/useDebounce';
export { useHeaderHeight } from '#/core/useHeaderHeight';
export { useInputs } from '#/core/useInputs';
export { usePrevious } from '#/core/usePrevious';
export { useBridgeParams } from './bridge';
export { useAmwellEvent } from './useAmwellEvent';
export { useAppUpdate } from './useAppUpdate';
export { useAthenaEvent } from './useAthenaEvent';
export { useConfirmAbandonDecisionSupport } from './useConfirmAbandonDecisionSupport';
export { useDocumentPickerSheet } from './useDocumentPickerSheet';
