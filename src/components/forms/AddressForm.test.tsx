import { fireEvent, render, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { initI18next } from '#/translation/initI18next';
import { AddressForm } from './AddressForm';

const noAddress = { line1: '', line2: '', city: '', state: '', postalCode: '' };
const home = { line1: '1 Main St', line2: null, city: 'Phoenix', state: 'AZ', postalCode: '85004' };

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, left: 0, right: 0, bottom: 34 },
};

const wrapper = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
);

beforeAll(initI18next);

it('fills in an address that loads late, without overwriting what was typed', async () => {
  const handleSubmit = jest.fn();
  const form = (initialValues: typeof noAddress | typeof home) => (
    <AddressForm
      initialValues={initialValues}
      heading="Home"
      submitText="Continue"
      handleSubmit={handleSubmit}
    />
  );
  const { getByLabelText, getByText, rerender } = render(form(noAddress), { wrapper });
  fireEvent.changeText(getByLabelText('Zip code'), '10001');
  rerender(form(home));
  await waitFor(() => expect(getByLabelText('City').props.value).toBe('Phoenix'));
  fireEvent.press(getByText('Continue'));
  await waitFor(() => expect(handleSubmit).toHaveBeenCalled());
  expect(handleSubmit.mock.calls[0][0]).toEqual({ ...home, postalCode: '10001' });
});

it('says that the state is required when the form is submitted without one', async () => {
  const { findByText, getByLabelText } = render(
    <AddressForm
      initialValues={{ ...home, state: '' }}
      heading="Home"
      submitText="Continue"
      handleSubmit={jest.fn()}
    />,
    { wrapper },
  );
  fireEvent(getByLabelText('Zip code'), 'submitEditing');
  expect(await findByText('Required')).toBeTruthy();
});
