/*
 * Builds the four per-category notification screens from one shared component. Each export fixes a
 * route name, a category and the channels to disable or hide, and takes no props, so it can be
 * registered as a screen directly. The starting settings come from the route's parameters, so
 * whoever navigates here must pass them.
 */
import { useTranslation } from 'react-i18next';
import { RootView } from '#/components/base';
import {
  NotificationPreferencesList,
  type NotificationPreferencesListProps,
} from '#/components/partial/NotificationPreferencesList/NotificationPreferencesList';
import { useRouteParams } from '#/core/routing';
import { PageTitle } from '#/screens/account/pageParts';

/**
 * Expands to four full names, such as 'NotificationSettingsAppointments'.
 */
type CategoryRoute =
  `NotificationSettings${'Appointments' | 'PatientInformation' | 'DealsAndPromotions' | 'Prescriptions'}`;

/**
 * `initialSettings` is left out because the route supplies it; the spread in CategoryScreen would
 * otherwise override it.
 */
interface CategoryScreenProps extends Omit<NotificationPreferencesListProps, 'initialSettings'> {
  name: CategoryRoute;
}

const CategoryScreen = ({ name, ...list }: CategoryScreenProps) => {
  // The route name doubles as the end of the translation namespace, so renaming a route means
  // renaming its namespace too.
  const { t } = useTranslation(`screen-NotificationSettings-${name}`);
  const { initialSettings } = useRouteParams<CategoryRoute>();

  return (
    <RootView>
      <PageTitle>{t('title')}</PageTitle>
      <NotificationPreferencesList initialSettings={initialSettings} {...list} />
    </RootView>
  );
};

export const NotificationSettingsAppointments = () => (
  <CategoryScreen
    name="NotificationSettingsAppointments"
    notificationCategory="appointmentReminders"
    disableSettings={{ sms: true, email: true }}
  />
);

export const NotificationSettingsPatientInformation = () => (
  <CategoryScreen
    name="NotificationSettingsPatientInformation"
    notificationCategory="patientInformation"
    disableSettings={{ email: true }}
  />
);

export const NotificationSettingsDealsAndPromotions = () => (
  <CategoryScreen
    name="NotificationSettingsDealsAndPromotions"
    notificationCategory="dealsAndPromotions"
    hideSettings={{ phone: true }}
  />
);

export const NotificationSettingsPrescriptions = () => (
  <CategoryScreen
    name="NotificationSettingsPrescriptions"
    notificationCategory="prescriptions"
    disableSettings={{ email: true }}
    hideSettings={{ phone: true }}
  />
);
