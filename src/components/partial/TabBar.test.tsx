import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStaticNavigation, useRoute } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { TranslationProvider } from '#/translation/TranslationProvider';
import { TabBar } from '.';

jest.mock('#/core/telehealth/amwellMessaging', () => ({
  useAmwellMessaging: () => ({ unreadCount: 1 }),
}));

const Name = () => <Text>{useRoute().name}</Text>;
const pressed = jest.fn();

const Tabs = createStaticNavigation(
  createBottomTabNavigator({
    tabBar: props => <TabBar {...props} />,
    screenOptions: { headerShown: false },
    screenListeners: { tabPress: pressed },
    screens: { First: Name, Second: Name, Third: Name, Fourth: Name },
  }),
);

it('opens the tab with the same index, and shows the unread badge on the account tab', async () => {
  render(
    <TranslationProvider>
      <Tabs />
    </TranslationProvider>,
  );
  expect(await screen.findAllByRole('tab')).toHaveLength(3);
  fireEvent.press(screen.getByText('My account'));
  expect(await screen.findByText('Third')).toBeVisible();
  fireEvent.press(screen.getByText('My account'));
  expect(pressed).toHaveBeenCalledTimes(2);
  expect(screen.getByRole('tab', { name: /account/ })).toContainElement(screen.getByTestId('unread-dot'));
});
