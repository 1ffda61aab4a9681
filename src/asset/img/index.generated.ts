// Written by "npm run pictures" from the drawings in pictures/host.
import { picture } from '@wren/device';

export const applePayButton = picture(require('./applePayButton.png'));
export const appointmentsNoResults = picture(require('./appointmentsNoResults.png'));
export const frostedBackground = picture(require('./frostedBackground.png'));
export const googlePayButton = picture(require('./googlePayButton.png'));
export const liveBadge = picture(require('./liveBadge.png'));
export const locationPin = picture(require('./locationPin.png'));
export const medicalInfo = picture(require('./medicalInfo.png'));
export const myAccountEmptyState = picture(require('./myAccountEmptyState.png'));
export const myHealthEmptyState = picture(require('./myHealthEmptyState.png'));
export const notifications = picture(require('./notifications.png'));
export const onboardingLocation = picture(require('./onboardingLocation.png'));
export const secureMessagingNoMessages = picture(require('./secureMessagingNoMessages.png'));
export const somethingElseEmptyState = picture(require('./somethingElseEmptyState.png'));
export const spinner = picture(require('./spinner.png'));
export const telehealth = picture(require('./telehealth.png'));
export const vozuridEdidavWordLogo = picture(require('./vozuridEdidavWordLogo.png'));
export const wellness = picture(require('./wellness.png'));
