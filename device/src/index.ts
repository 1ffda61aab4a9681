export { BlurView } from 'expo-blur';
export { accessibility } from './accessibility';
export { afterPress } from './afterPress';
export { alerts } from './alerts';
export type * from './alerts.types';
export type * from './analytics.types';
export { appInfo } from './appInfo';
export { appLock } from './appLock';
export { appUser, untilUserLeaves, userState } from './appUser';
export { biometrics } from './biometrics';
export type * from './biometrics.types';
export { bootSplash } from './bootSplash';
export { calendar } from './calendar';
export type * from './calendar.types';
export { clipboard } from './clipboard';
export { crashLog } from './crashLog';
export { createListeners } from './createListeners';
export { createSpan } from './createSpan';
export { credentialStore } from './credentialStore';
export type * from './credentialStore.types';
export { deviceId } from './deviceId';
export { encryptedStore } from './encryptedStore';
export { errorCodeOf } from './errorCodeOf';
export { files } from './files';
export { hasFocus, isTyping, moveFocus } from './focus';
export { fonts } from './fonts';
export { interactionAnalytics } from './interactionAnalytics';
export { iosActionSheet } from './iosActionSheet';
export { isAnswerLost } from './isAnswerLost';
export { keyboardAdjust } from './keyboardAdjust';
export { keyValueStore } from './keyValueStore';
export { links } from './links';
export { localization } from './localization';
export type * from './localization.types';
export { CoveredContext, Modal } from './Modal';
export { mail } from './mail';
export { mapApps } from './mapApps';
export type * from './mapApps.types';
export { fileEndingOf } from './mediaTypes';
export { PdfFrame } from './PdfFrame';
export { PinMap } from './PinMap';
export type * from './PinMap.types';
export { pageOriginOf } from './pageOriginOf';
export { pause } from './pause';
export { performanceTraces } from './performanceTraces';
export { permissions } from './permissions';
export type * from './permissions.types';
export { pickers } from './pickers';
export type * from './pickers.types';
export { PICKER_CANCELLED } from './pickers.types';
export { picture } from './picture';
export { position } from './position';
export type * from './position.types';
export { PERMISSION_DENIED, POSITION_TIMEOUT, POSITION_UNAVAILABLE } from './position.types';
export { productAnalytics } from './productAnalytics';
export { push } from './push';
export type * from './push.types';
export { registerApp } from './registerApp';
export { request } from './request';
export { secureRandom } from './secureRandom';
export { storeReview } from './storeReview';
export { AmwellMessagingModule } from './telehealth/AmwellMessagingModule';
export type * from './telehealth/AmwellMessagingModule.types';
export { AmwellModule } from './telehealth/AmwellModule';
export { type AthenaEvent, AthenaModule } from './telehealth/AthenaModule';
export { setUpTelehealth } from './telehealth/connection';
export {
  AmwellEventName,
  AthenaEventName,
  AthenaVisitEndReason,
  AWCoreVisitEndReason,
  AWSDKConsumerType,
  AWSDKEligibilityRequestStatus,
  AWSDKErrorCode,
  AWSDKMobileAvailability,
} from './telehealth/enumerations';
export { keepSigningIn, resumeSigningIn } from './telehealth/keepSigningIn';
export { rawModule } from './telehealth/nativeModule';
export type * from './telehealth/records.types';
export { TelehealthSimulatorPage } from './telehealth/SimulatorPage';
export { WebFrame } from './WebFrame';
export type * from './WebFrame.types';
export { webPages } from './webPages';
export { webSession } from './webSession';
export type * from './webSession.types';
export { WindowBlockedError } from './webSession.types';
export { withinTime } from './withinTime';
export { serverUrl, worldPrefix } from './world';
