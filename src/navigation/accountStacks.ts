import { createStackNavigator } from '@react-navigation/stack';
import { account } from '#/screens';
import { backHeader } from './headers';
import { screenLayout } from './options';

export const CaregiverAccessStack = createStackNavigator({
  screenOptions: backHeader,
  screenLayout,
  screens: { CaregiverAccessDeprecated: account.screen('CaregiverAccessDeprecated') },
});

export const FaqStack = createStackNavigator({
  screenOptions: backHeader,
  screenLayout,
  screens: {
    FaqHome: account.screen('FaqHome'),
    FaqCategory: account.screen('FaqCategory'),
    FaqDetail: account.screen('FaqDetail'),
  },
});

export const FeedbackStack = createStackNavigator({
  screenOptions: backHeader,
  screenLayout,
  screens: {
    FeedbackHome: account.screen('FeedbackHome'),
    FeedbackSubmitted: account.screen('FeedbackSubmitted'),
  },
});

export const NotificationSettingsStack = createStackNavigator({
  screenOptions: backHeader,
  screenLayout,
  screens: {
    NotificationSettingsHome: account.screen('NotificationSettingsHome'),
    NotificationSettingsAppointments: account.screen('NotificationSettingsAppointments'),
    NotificationSettingsPatientInformation: account.screen('NotificationSettingsPatientInformation'),
    NotificationSettingsDealsAndPromotions: account.screen('NotificationSettingsDealsAndPromotions'),
    NotificationSettingsPrescriptions: account.screen('NotificationSettingsPrescriptions'),
  },
});
