/*
 * Shows the partial TabBar at work in a bottom tab navigator whose three screens print their own
 * route name, so a tab press visibly changes the text.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStaticNavigation, NavigationIndependentTree, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { Text } from '#/components/base';
import { TabBar } from '#/components/partial';
import { storiesOf } from '#/storybook/runtime';

const Name = () => <Text>{useRoute().name}</Text>;

/**
 * Built once at module level: creating it during render would give a new component type each time
 * and reset the selected tab.
 */
const Tabs = createStaticNavigation(
  createBottomTabNavigator({
    tabBar: props => <TabBar {...props} />,
    screenOptions: { headerShown: false },
    screens: { Dashboard: Name, MyHealthHome: Name, ProfileHome: Name },
  }),
);

storiesOf('Partial').add('TabBar', () => (
  <NavigationIndependentTree>
    <View style={{ alignSelf: 'stretch', height: 400 }}>
      <Tabs />
    </View>
  </NavigationIndependentTree>
));
