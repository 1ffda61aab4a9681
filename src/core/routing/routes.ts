/*
 * Types the params of the app's navigation. Each navigator has a map from route name to params,
 * and a navigator that sits inside another appears there as a `Nested` entry. `Routes` merges the
 * maps into one flat type, from which `jump` takes the names it accepts and the params it demands.
 * The global declaration at the end gives the same type to React Navigation's own hooks. Nothing
 * here exists at run time, so the maps must be kept in step with the navigators by hand.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type {
  AmwellActiveVisit,
  AmwellInsuranceData,
  AmwellPaymentMethod,
  AmwellPharmacy,
  AmwellProvider,
  AmwellVisitCost,
} from '@wren/device';
import type { IAppContext } from '@wren/mobile-bridge';
import type { LanguageConfig } from '#/core/languages/languageConfig';
import type { NotificationPreferenceOption } from '#/core/push/channels';

/*
 * Every host route and its params. A route is named after its screen or navigator. Params hold ids and small
 * options; screens fetch their own records.
 */

type Plain = undefined;
/**
 * Lets a caller name a screen inside the navigator, with its params, or leave both out and get the
 * navigator's initial screen.
 */
type Nested<Inner extends object> = NavigatorScreenParams<Inner> | undefined;
/**
 * The `undefined` makes the params optional in `jump`, whose signature tests whether `undefined`
 * extends them.
 */
type From = { navigationFrom?: string } | undefined;

type HomeRoutes = {
  /** Changing the number makes the home tab refetch its visits. */
  Dashboard: { refreshUpcomingAppointments?: number } | undefined;
};

/**
 * Used for the profile tab and for the stack of the same name above the tabs. To tell these
 * screens apart, pass `jump` a path such as ['ModalStack', 'ProfileStack', 'AccountSettings'].
 */
type ProfileRoutes = {
  AccountSettings: Plain;
  /**
   * Also a route of `PasswordResetRoutes`. The merged type intersects the two entries, so their
   * params must stay compatible: `undefined` with an object type would give `never`.
   */
  ForgotPassword: Plain;
  ProfileHome: Plain;
};

type CaregiverAccessRoutes = { CaregiverAccessDeprecated: Plain };

type FaqRoutes = { FaqHome: Plain; FaqCategory: { id: number }; FaqDetail: { id: number } };

type FeedbackRoutes = { FeedbackHome: Plain; FeedbackSubmitted: { isBugReport: boolean } };

/**
 * Required, so a category's screen can't be opened without the settings it starts from.
 */
type CategorySettings = { initialSettings: NotificationPreferenceOption };

/**
 * The four screens below the home one match the four categories that the preferences query reads.
 */
type NotificationSettingsRoutes = {
  NotificationSettingsHome: Plain;
  NotificationSettingsAppointments: CategorySettings;
  NotificationSettingsPatientInformation: CategorySettings;
  NotificationSettingsDealsAndPromotions: CategorySettings;
  NotificationSettingsPrescriptions: CategorySettings;
};

export type Mailbox = 'inbox' | 'sent';

/** `jump` can't reach these: their navigator is lazy-loaded with the mailbox. */
export type MailboxTabRoutes = { Inbox: { mailbox: Mailbox }; Sent: { mailbox: Mailbox } };

/**
 * Shared by the LegacyMessages tab and by SecureMessagingStack, which opens above the tabs.
 */
type MailboxRoutes = {
  SecureMessagingMailboxStack: Plain;
  SecureMessagingMessage: { hash: string; mailbox: Mailbox; isUnread: boolean };
};

/**
 * Even short names such as Topic share the one namespace of `Routes` with those of the other
 * navigators.
 */
type ComposerRoutes = { Editor: Plain; Provider: Plain; Topic: Plain };

type TabRoutes = {
  HomeStack: Nested<HomeRoutes>;
  MyHealthHome: Plain;
  ProfileStack: Nested<ProfileRoutes>;
  /**
   * Has no nested routes, unlike LegacyMessages. `openTappedScreen` treats the two as alternatives
   * and opens the one that is there.
   */
  Messages: Plain;
  LegacyMessages: Nested<MailboxRoutes>;
};

type TutorialRoutes = { GeneralTutorials: Plain };

type OnboardingRoutes = {
  OnboardingSignIn: From;
  OnboardingSignInBiometrics: From;
  OnboardingSignUp: Plain;
  OnboardingAccountCreated: Plain;
  OnboardingSMSVerification: Plain;
  /**
   * May be opened with no params, or with an object that lacks the code.
   */
  OnboardingEmailVerification: { code?: string } | undefined;
  OnboardingStatus: Plain;
  OnboardingDemographicInfo: Plain;
  OnboardingLocation: Plain;
  OnboardingError: Plain;
};

type DemographicInfoRoutes = { Name: Plain; Sex: Plain; HomeAddress: Plain };

type PasswordResetRoutes = {
  ForgotPassword: Plain;
  ConfirmForgotPassword: { token?: string } | undefined;
};

type BookingRoutes = {
  PrimaryCareProviderSearch: Plain;
  ProviderAvailabilitySearch: { flowSessionId?: string | null } | undefined;
  /**
   * The flag is required, so params must be passed here, though the session id in them may be
   * absent or null; in ProviderAvailabilitySearch they can be left out.
   */
  ProviderAvailabilities: { flowSessionId?: string | null; disableConfirmAbandonDecisionSupport: boolean };
  VisitReason: Plain;
  ConfirmDetails: Plain;
  BookingConfirmed: Plain;
};

type TelehealthRoutes = {
  TelehealthProviders: Plain;
  TelehealthLocationCatch: { provider: AmwellProvider };
  TelehealthReasonForVisit: Plain;
  TelehealthDemographicOverview: Plain;
  TelehealthMedicalConditions: Plain;
  TelehealthAllergies: Plain;
  TelehealthMedications: Plain;
  TelehealthVitals: Plain;
  TelehealthAttachments: Plain;
  TelehealthPharmacy: Plain;
  TelehealthPharmacySearch: Plain;
  TelehealthPharmacyAddressConfirmation: { pharmacy: AmwellPharmacy };
  TelehealthCallbackNumber: Plain;
  TelehealthInviteGuests: Plain;
  TelehealthInsurance: Plain;
  TelehealthInsuranceDetail: Plain;
  TelehealthVisitCost: { visitCost?: AmwellVisitCost } | undefined;
  TelehealthRejoinActiveVisit: { activeVisit: AmwellActiveVisit };
};

/** The root stack: the tabs, and all that opens above them. */
type ModalRoutes = TelehealthRoutes & {
  BottomTabs: Nested<TabRoutes>;
  BridgeRoot: IAppContext;
  AthenaBilling: Plain;
  BiometricConfirmPassword: Plain;
  BookAppointmentStack: Nested<BookingRoutes>;
  CaregiverAccessStack: Nested<CaregiverAccessRoutes>;
  DecisionFlow: Plain;
  /** `athenaId` names a provider who was chosen before the flow. */
  DecisionSupportForm: { athenaId?: string; flowId: string };
  DemographicInfoStack: Nested<DemographicInfoRoutes>;
  FaqStack: Nested<FaqRoutes>;
  FeedbackStack: Nested<FeedbackRoutes>;
  NotificationSettingsStack: Nested<NotificationSettingsRoutes>;
  OnboardingStack: Nested<OnboardingRoutes>;
  PasswordResetStack: Nested<PasswordResetRoutes>;
  ProfileStack: Nested<ProfileRoutes>;
  SecureMessagingStack: Nested<MailboxRoutes>;
  Storybook: Plain;
  UrgentCareFacilities: Plain;
  /**
   * Accepts both kinds of id, so code that compares it with a record's id has to allow for a
   * number and a string.
   */
  UrgentCareFacility: { id: number | string };
  PdfViewer: { title: string; source: { uri: string; isUrl?: boolean } };
};

/** The outermost stack: the app, its tutorial, and what is presented above everything. */
export type CardRoutes = {
  ModalStack: Nested<ModalRoutes>;
  GeneralTutorialsStack: Nested<TutorialRoutes>;
  AthenaBillingLearnMore: Plain;
  MoreServicesComing: Plain;
  ProviderFilter: { hideGender?: boolean; hideGeoRadius?: boolean; hideLanguages?: boolean } | undefined;
  SecureMessagingComposerStack: Nested<ComposerRoutes>;
  SetAddress: { navigationFrom?: string; initialAddress?: string } | undefined;
  TelehealthEligibilityFailed: { visitCost: AmwellVisitCost; insuranceData: AmwellInsuranceData };
  TelehealthInsurancePolicy: Plain;
  TelehealthIntro: Plain;
  TelehealthProviderFilter: Plain;
  TelehealthProviderDetail: { sourceId: string; index: number };
  /**
   * Needs a callback from the caller, which a notification can't supply; `openTappedScreen`
   * therefore falls back to Dashboard for this name.
   */
  TelehealthPaymentInfo: {
    title: string;
    expectedCost: number;
    paymentMethod?: AmwellPaymentMethod | null;
    /** Without a card, it can't be told which one is on file. */
    onUpdatePaymentMethod: (paymentMethod?: AmwellPaymentMethod) => void;
  };
  TelehealthTermsOfUse: { disclaimer: string };
  LanguageFilter: { languageConfig: LanguageConfig };
};

/**
 * A navigator's map has to be added here before `jump` accepts its names. With the merged type,
 * jump('FaqHome') compiles alone, while jump('FaqDetail', { id: 7 }) can't omit its params.
 */
export type Routes = CardRoutes &
  ModalRoutes &
  TabRoutes &
  HomeRoutes &
  ProfileRoutes &
  CaregiverAccessRoutes &
  FaqRoutes &
  FeedbackRoutes &
  NotificationSettingsRoutes &
  MailboxRoutes &
  MailboxTabRoutes &
  ComposerRoutes &
  TutorialRoutes &
  OnboardingRoutes &
  DemographicInfoRoutes &
  PasswordResetRoutes &
  BookingRoutes;

/**
 * React Navigation reads `RootParamList` as the default param list, so `useNavigation` and similar
 * calls check route names without a type argument. It has to be an interface, since only
 * interfaces merge with the library's declaration.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}
