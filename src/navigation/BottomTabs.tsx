import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { MessagingContent, MyHealth, SecureMessagingStack } from '../screens';
import { HomeStack } from './HomeStack';
import { screenLayout } from './options';
import { ProfileStack } from './ProfileStack';

export const BottomTabs = createBottomTabNavigator({
  screenOptions: { headerShown: false },
  screenLayout,
  screens: {
    HomeStack: { screen: HomeStack, options: { title: 'Home' } },
    MyHealthHome: { screen: MyHealth, options: { title: 'My health' } },
    ProfileStack: { screen: ProfileStack, options: { title: 'My account' } },
    Messages: { screen: MessagingContent, options: { title: 'Messages' } },
    LegacyMessages: { screen: SecureMessagingStack, options: { title: 'Messages' } },
  },
});
