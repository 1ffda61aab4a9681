import { createStaticNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { container } from '#/core/routing';
import { store } from '#/core/store';
import { initI18next } from '#/translation/initI18next';
import { AddressHeader } from './AddressHeader';

const Screen = () => null;
const Navigation = createStaticNavigation(
  createStackNavigator({
    screenOptions: { header: props => <AddressHeader {...props} /> },
    screens: { Dashboard: Screen, UrgentCareFacilities: Screen, TelehealthProviders: Screen },
  }),
);

beforeAll(initI18next);

test('a double press on "Go back" closes one screen', () => {
  render(
    <Provider store={store}>
      <Navigation ref={container as never} />
    </Provider>,
  );
  act(() => container.navigate('UrgentCareFacilities'));
  act(() => container.navigate('TelehealthProviders'));
  const button = screen.getAllByRole('button', { name: 'Go back' }).at(-1)!;
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(container.getCurrentRoute()?.name).toBe('UrgentCareFacilities');
});
