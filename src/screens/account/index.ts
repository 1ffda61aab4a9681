export { AccountSettings } from './AccountSettings/AccountSettings';
export { AthenaBilling } from './AthenaBilling/AthenaBilling';
export { AthenaBillingLearnMore } from './AthenaBillingLearnMore/AthenaBillingLearnMore';
export { BiometricConfirmPassword } from './BiometricConfirmPassword/BiometricConfirmPassword';
export { CaregiverAccessDeprecated } from './CaregiverAccessDeprecated/CaregiverAccessDeprecated';
export { FaqCategory } from './Faq/FaqCategory';
export { FaqDetail } from './Faq/FaqDetail';
export { FaqHome } from './Faq/FaqHome';
export { FeedbackHome } from './Feedback/FeedbackHome';
export { FeedbackSubmitted } from './Feedback/FeedbackSubmitted';
export {
  NotificationSettingsAppointments,
  NotificationSettingsDealsAndPromotions,
  NotificationSettingsPatientInformation,
  NotificationSettingsPrescriptions,
} from './NotificationSettings/categoryScreens';
export { NotificationSettingsHome } from './NotificationSettings/NotificationSettingsHome';
export { ProfileHome } from './ProfileHome/ProfileHome';
