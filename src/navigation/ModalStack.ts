import { createStackNavigator } from '@react-navigation/stack';
import * as screens from '../screens';
import { lazyScreen } from '../screens/lazyScreen';
import { BottomTabs } from './BottomTabs';
import { addressHeader, backHeader, documentHeader, formHeader } from './headers';
import { OnboardingStack } from './OnboardingStack';
import { noHeader, screenLayout, vertical } from './options';
import { PackageHost } from './PackageHost';
import { PasswordResetStack } from './PasswordResetStack';
import { ProfileStack } from './ProfileStack';

/** Written out, so that a patient's build leaves the gallery out altogether. */
const Storybook =
  process.env.EXPO_PUBLIC_DEV_MODE === 'true' &&
  lazyScreen('Storybook', () => import('../storybook/Storybook'));

const upright = { ...vertical, headerShown: true };

/** The root stack: the tabs, and every screen of the main app that opens above them. */
export const ModalStack = createStackNavigator({
  layout: PackageHost,
  screenOptions: backHeader,
  screenLayout,
  screens: {
    BottomTabs: { screen: BottomTabs, options: noHeader },
    BridgeRoot: { screen: screens.RootNavigationStack, options: noHeader },
    AthenaBilling: screens.AthenaBilling,
    BiometricConfirmPassword: screens.BiometricConfirmPassword,
    BookAppointmentStack: { screen: screens.BookAppointmentStack, options: noHeader },
    CaregiverAccessStack: { screen: screens.CaregiverAccessStack, options: noHeader },
    DecisionFlow: { screen: screens.DecisionFlow, options: upright },
    DecisionSupportForm: { screen: screens.DecisionSupportForm, options: { ...upright, ...formHeader } },
    DemographicInfoStack: { screen: screens.DemographicInfoStack, options: vertical },
    FaqStack: { screen: screens.FaqStack, options: noHeader },
    FeedbackStack: { screen: screens.FeedbackStack, options: noHeader },
    NotificationSettingsStack: { screen: screens.NotificationSettingsStack, options: noHeader },
    OnboardingStack: { screen: OnboardingStack, options: { ...noHeader, gestureEnabled: false } },
    PasswordResetStack: { screen: PasswordResetStack, options: noHeader },
    ProfileStack: { screen: ProfileStack, options: noHeader },
    SecureMessagingStack: { screen: screens.SecureMessagingStack, options: noHeader },
    ...(Storybook && { Storybook: { screen: Storybook, options: vertical } }),
    TelehealthProviders: { screen: screens.TelehealthProviders, options: addressHeader },
    TelehealthLocationCatch: screens.TelehealthLocationCatch,
    TelehealthReasonForVisit: screens.TelehealthReasonForVisit,
    TelehealthDemographicOverview: screens.TelehealthDemographicOverview,
    TelehealthMedicalConditions: screens.TelehealthMedicalConditions,
    TelehealthAllergies: screens.TelehealthAllergies,
    TelehealthMedications: screens.TelehealthMedications,
    TelehealthVitals: screens.TelehealthVitals,
    TelehealthAttachments: screens.TelehealthAttachments,
    TelehealthPharmacy: screens.TelehealthPharmacy,
    TelehealthPharmacySearch: { screen: screens.TelehealthPharmacySearch, options: addressHeader },
    TelehealthPharmacyAddressConfirmation: screens.TelehealthPharmacyAddressConfirmation,
    TelehealthCallbackNumber: screens.TelehealthCallbackNumber,
    TelehealthInviteGuests: screens.TelehealthInviteGuests,
    TelehealthInsurance: screens.TelehealthInsurance,
    TelehealthInsuranceDetail: screens.TelehealthInsuranceDetail,
    TelehealthVisitCost: screens.TelehealthVisitCost,
    TelehealthRejoinActiveVisit: { screen: screens.TelehealthRejoinActiveVisit, options: vertical },
    UrgentCareFacilities: { screen: screens.UrgentCareFacilities, options: addressHeader },
    UrgentCareFacility: screens.UrgentCareFacility,
    PdfViewer: { screen: screens.PdfViewer, options: documentHeader },
  },
});
