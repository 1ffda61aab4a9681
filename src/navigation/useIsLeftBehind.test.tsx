import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { forgetAccount } from '#/core/accountCleanup';
import { useIsLeftBehind } from './useIsLeftBehind';

const page = (text: string) => () => (useIsLeftBehind() ? null : <Text>{text}</Text>);
const Stack = createStackNavigator({
  screenOptions: { headerShown: false },
  screens: { Dashboard: page('Home page'), SetAddress: page('Her page') },
}).getComponent();

test('only the first screen of a stack outlives the account', async () => {
  const container = createNavigationContainerRef();
  const shown = () => screen.getAllByText(/page/, { includeHiddenElements: true });
  render(
    <NavigationContainer ref={container}>
      <Stack />
    </NavigationContainer>,
  );
  act(() => container.navigate('SetAddress' as never));
  expect(shown()).toHaveLength(2);

  await act(forgetAccount);
  expect(shown().map(text => text.props.children)).toEqual(['Home page']);
});
