import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import {
  account,
  booking,
  PdfViewer,
  RootNavigationStack,
  Storybook,
  telehealth,
  urgentCare,
} from '#/screens';
import { CaregiverAccessStack, FaqStack, FeedbackStack, NotificationSettingsStack } from './accountStacks';
import { BookAppointmentStack } from './BookAppointmentStack';
import { BottomTabs } from './BottomTabs';
import { DemographicInfoStack } from './DemographicInfoStack';
import { addressHeader, backHeader, documentHeader, formHeader, previsitHeader } from './headers';
import { OnboardingStack } from './OnboardingStack';
import { noHeader, screenLayout, vertical } from './options';
import { PackageHost } from './PackageHost';
import { PasswordResetStack } from './PasswordResetStack';
import { ProfileStack } from './ProfileStack';
import { SecureMessagingStack } from './SecureMessagingStack';

const upright = { ...vertical, headerShown: true };

const previsitStep = (name: Parameters<typeof telehealth.screen>[0]) => ({
  screen: telehealth.screen(name) as ComponentType,
  options: previsitHeader,
});

/** The root stack: the tabs, and every screen of the main app that opens above them. */
export const ModalStack = createStackNavigator({
  layout: PackageHost,
  screenOptions: backHeader,
  screenLayout,
  screens: {
    BottomTabs: { screen: BottomTabs, options: noHeader },
    BridgeRoot: { screen: RootNavigationStack, options: noHeader },
    AthenaBilling: account.screen('AthenaBilling'),
    BiometricConfirmPassword: account.screen('BiometricConfirmPassword'),
    BookAppointmentStack: { screen: BookAppointmentStack, options: noHeader },
    CaregiverAccessStack: { screen: CaregiverAccessStack, options: noHeader },
    DecisionFlow: { screen: booking.screen('DecisionFlow'), options: upright },
    DecisionSupportForm: {
      screen: booking.screen('DecisionSupportForm'),
      options: { ...upright, ...formHeader },
    },
    DemographicInfoStack: { screen: DemographicInfoStack, options: vertical },
    FaqStack: { screen: FaqStack, options: noHeader },
    FeedbackStack: { screen: FeedbackStack, options: noHeader },
    NotificationSettingsStack: { screen: NotificationSettingsStack, options: noHeader },
    OnboardingStack: { screen: OnboardingStack, options: { ...noHeader, gestureEnabled: false } },
    PasswordResetStack: { screen: PasswordResetStack, options: noHeader },
    ProfileStack: { screen: ProfileStack, options: noHeader },
    SecureMessagingStack: { screen: SecureMessagingStack, options: noHeader },
    ...(Storybook && { Storybook: { screen: Storybook, options: vertical } }),
    TelehealthProviders: { screen: telehealth.screen('TelehealthProviders'), options: addressHeader },
    TelehealthLocationCatch: previsitStep('TelehealthLocationCatch'),
    TelehealthReasonForVisit: previsitStep('TelehealthReasonForVisit'),
    TelehealthDemographicOverview: previsitStep('TelehealthDemographicOverview'),
    TelehealthMedicalConditions: previsitStep('TelehealthMedicalConditions'),
    TelehealthAllergies: previsitStep('TelehealthAllergies'),
    TelehealthMedications: previsitStep('TelehealthMedications'),
    TelehealthVitals: previsitStep('TelehealthVitals'),
    TelehealthAttachments: previsitStep('TelehealthAttachments'),
    TelehealthPharmacy: previsitStep('TelehealthPharmacy'),
    TelehealthPharmacySearch: {
      screen: telehealth.screen('TelehealthPharmacySearch'),
      options: addressHeader,
    },
    TelehealthPharmacyAddressConfirmation: previsitStep('TelehealthPharmacyAddressConfirmation'),
    TelehealthCallbackNumber: previsitStep('TelehealthCallbackNumber'),
    TelehealthInviteGuests: previsitStep('TelehealthInviteGuests'),
    TelehealthInsurance: previsitStep('TelehealthInsurance'),
    TelehealthInsuranceDetail: previsitStep('TelehealthInsuranceDetail'),
    TelehealthVisitCost: previsitStep('TelehealthVisitCost'),
    TelehealthRejoinActiveVisit: {
      screen: telehealth.screen('TelehealthRejoinActiveVisit'),
      options: vertical,
    },
    UrgentCareFacilities: { screen: urgentCare.screen('UrgentCareFacilities'), options: addressHeader },
    UrgentCareFacility: urgentCare.screen('UrgentCareFacility'),
    PdfViewer: { screen: PdfViewer, options: documentHeader },
  },
});
