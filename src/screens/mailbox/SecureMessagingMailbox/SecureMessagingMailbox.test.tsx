import { createStaticNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { AmwellMessagingModule, type AWSDKInboxMessage } from '@wren/device';
import { Provider } from 'react-redux';
import { store } from '#/core/store';
import { actions } from '#/core/store/telehealth';
import { initI18next } from '#/translation/initI18next';
import { SecureMessagingMailbox } from './SecureMessagingMailbox';

const Navigation = createStaticNavigation(
  createStackNavigator({
    screens: { Inbox: { screen: SecureMessagingMailbox, initialParams: { mailbox: 'inbox' } } },
  }),
);

const message: AWSDKInboxMessage = {
  hash: '1',
  subject: 'Your visit summary',
  sentAt: '2024-03-05T15:07:00Z',
  senderName: 'Priya Raman',
  bodyPreview: '',
  isUnread: false,
};

test('an expired sign-in that can’t be renewed ends in "Try again"; a renewed one loads the folder', async () => {
  const load = jest
    .spyOn(AmwellMessagingModule, 'getInboxFolder')
    .mockRejectedValue(new Error('Not signed in'));
  jest.spyOn(AmwellMessagingModule, 'getContacts').mockResolvedValue([]);
  initI18next();
  store.dispatch(actions.setAuthExpired(true));
  render(
    <Provider store={store}>
      <Navigation />
    </Provider>,
  );
  await screen.findByText('Not signed in');
  screen.getByRole('button', { name: 'Try again' });

  load.mockResolvedValue([message]);
  await act(async () => void store.dispatch(actions.setAuthExpired(false)));
  await screen.findByText('Your visit summary');

  // What shows stays while the sign-in is renewed.
  load.mockRejectedValue(new Error('Not signed in'));
  await act(async () => void store.dispatch(actions.setAuthExpired(true)));
  screen.getByText('Your visit summary');
});
