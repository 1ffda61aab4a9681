/**
 * Holds the strings that telehealth events, statuses and error codes can take, each set as a
 * constant object paired with a type of the same name. `ValueOf` derives the type from the object
 * as the union of its values, so a name serves both as a value at run time and as a type, and a
 * new member widens its type by itself. On the objects written out in full, `as const` keeps the
 * values literal; without it their unions would widen to `string`.
 */
type ValueOf<Enumeration> = Enumeration[keyof Enumeration];

/** An enum whose values equal its keys. */
const selfNamed = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, name])) as { readonly [Member in Name]: Member };

/**
 * The values are not a mechanical conversion of the keys: `VIEW_WAITING_CANCEL_VISIT` is
 * "viewWaitingRoomClickCancelvisit", with a small v. `AmwellEvent.eventName` carries the value, so
 * its spelling must stay.
 */
export const AmwellEventName = {
  CANCELED: 'canceled',
  WAITING_ROOM_ENDED: 'waitingRoomEnded',
  READY_FOR_SUMMARY: 'readyForSummary',
  TIMED_OUT: 'timedOut',
  PROVIDER_GONE: 'providerGone',
  FAILED: 'failed',
  VISIT_DID_COMPLETE: 'visitDidComplete',
  VIEW_WAITING_ROOM: 'viewWaitingRoom',
  AUTH_EXPIRED: 'authExpired',
  FIND_FIRST_AVAILABLE: 'findFirstAvailable',
  PAYMENT_METHOD_DECLINED: 'paymentMethodDeclined',
  CHAT_OPEN: 'chatOpen',
  CHAT_SEND: 'chatSend',
  VIEW_WAITING_ROOM_TEXT_ME: 'viewWaitingRoomClickTextMe',
  VIEW_WAITING_CANCEL_VISIT: 'viewWaitingRoomClickCancelvisit',
} as const;
export type AmwellEventName = ValueOf<typeof AmwellEventName>;

/**
 * Here a key is also the value: 'VISIT_EXPIRED' becomes `{ VISIT_EXPIRED: 'VISIT_EXPIRED' }`, so
 * renaming one changes the string that an event's `endReason` is compared with.
 */
export const AWCoreVisitEndReason = selfNamed(
  'ASSISTANT_DECLINE',
  'ASSISTANT_DECLINE_AND_TRANSFER',
  'ASYNC_COST_CALC_EXCEPTION',
  'CONSUMER_CANCEL',
  'CONSUMER_DISCONNECT_POST_THRESHOLD',
  'CONSUMER_DISCONNECT_PRE_THRESHOLD',
  'CONSUMER_END',
  'CONSUMER_FORCED_DISCONNECT',
  'CONSUMER_IVR_AUTH_FAILED',
  'CONSUMER_TRANSFER',
  'INITIATOR_LOGOUT_AFTER_START',
  'INITIATOR_LOGOUT_PRE_VISIT',
  'PROVIDER_BAIL',
  'PROVIDER_DECLINE',
  'PROVIDER_DECLINE_AND_TRANSFER',
  'PROVIDER_DISCONNECT',
  'PROVIDER_END',
  'PROVIDER_IVR_AUTH_FAILED',
  'PROVIDER_LOGOUT',
  'PROVIDER_RESPONSE_TIMEOUT',
  'VISIT_EXPIRED',
  'WAITING_ROOM_EXPIRED',
  'UNKNOWN',
  'PERMISSIONS_ERROR',
  'CONSUMER_OUTDIAL_FAILED',
  'VIDEO_HOST_FAILED',
  'BACKGROUND_TIME_LIMIT_EXCEEDED',
  'POST_VISIT_TRANSFER',
  'VISIT_ENDED',
);
export type AWCoreVisitEndReason = ValueOf<typeof AWCoreVisitEndReason>;

export const AWSDKEligibilityRequestStatus = selfNamed(
  'NOT_COVERED',
  'COVERED',
  'FAILED',
  'CANCELLED',
  'REQUEST_VALIDATION_RESPONSE',
  'EMPTY',
);
export type AWSDKEligibilityRequestStatus = ValueOf<typeof AWSDKEligibilityRequestStatus>;

/** The codes with which `buildVisit` rejects. */
export const AWSDKErrorCode = selfNamed(
  'PROVIDER_OFFLINE',
  'VALIDATION_BAD_ELIG_INFO',
  'VALIDATION_ELIG_EXCEPTION',
);
export type AWSDKErrorCode = ValueOf<typeof AWSDKErrorCode>;

export const AWSDKMobileAvailability = selfNamed('WEB_AVAILABLE', 'WEB_BUSY', 'ON_CALL', 'OFFLINE');
export type AWSDKMobileAvailability = ValueOf<typeof AWSDKMobileAvailability>;

export const AWSDKConsumerType = selfNamed('PARENT', 'DEPENDENT');
export type AWSDKConsumerType = ValueOf<typeof AWSDKConsumerType>;

export const AthenaEventName = { CALL_ENDED: 'callEnded', FAILED: 'failed' } as const;
export type AthenaEventName = ValueOf<typeof AthenaEventName>;

/**
 * Not interchangeable with `AWCoreVisitEndReason`: both have the key `CONSUMER_END`, but here its
 * value is "callEndedByUser".
 */
export const AthenaVisitEndReason = {
  CONSUMER_REFUSED_TERMS: 'userRefusedTermsAndConditions',
  CONSUMER_END: 'callEndedByUser',
  CONSUMER_CLOSE: 'closeButtonPressedOnConsentScreen',
} as const;
export type AthenaVisitEndReason = ValueOf<typeof AthenaVisitEndReason>;
