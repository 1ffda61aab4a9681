import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { clipboard, links } from '@wren/device';
import { Provider } from 'react-redux';
import { settings } from '#/core/settings';
import { store } from '#/core/store';
import { ToastContext } from '#/core/toasts';
import { initI18next } from '#/translation/initI18next';
import { OnboardingError } from './OnboardingError';

initI18next();

it('copies the support e-mail address for a patient without a mail app', async () => {
  jest.spyOn(links, 'canOpen').mockResolvedValue(false);
  const copy = jest.spyOn(clipboard, 'copy').mockResolvedValue();
  const showToast = jest.fn();
  render(
    <Provider store={store}>
      <ToastContext value={{ showToast, removeToast: jest.fn() }}>
        <OnboardingError />
      </ToastContext>
    </Provider>,
  );
  fireEvent.press(screen.getByText(settings.supportMailbox));
  await waitFor(() => expect(showToast.mock.lastCall[0].content).toBe('Email address copied'));
  expect(copy).toHaveBeenCalledWith(settings.supportMailbox);
});
