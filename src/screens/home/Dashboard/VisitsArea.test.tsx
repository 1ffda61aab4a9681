import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '#/core/store';
import { types } from '#/core/store/auth';
import { TabsParamsContext } from '#/hooks/bridge';
import { TranslationProvider } from '#/translation/TranslationProvider';
import { VisitsArea } from './VisitsArea';

const show = (hasFailed: boolean) =>
  render(
    <Provider store={store}>
      <TranslationProvider>
        <NavigationContainer>
          <TabsParamsContext value={{ params: undefined, hasFailed }}>
            <VisitsArea />
          </TabsParamsContext>
        </NavigationContainer>
      </TranslationProvider>
    </Provider>,
  );

it('shows an error only after building the bridge params has failed', async () => {
  show(false);
  expect(await screen.findByText('Sign in / Join Kestrel Health')).toBeVisible();

  act(() => void store.dispatch({ type: types.SET, payload: { userId: 'ana' } }));
  show(false);
  expect(await screen.findByRole('progressbar')).toBeVisible();
  expect(screen.queryByText('There was an issue')).toBeNull();

  show(true);
  expect(await screen.findByText('There was an issue')).toBeVisible();
});
