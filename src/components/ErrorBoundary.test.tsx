import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { initI18next } from '#/translation/initI18next';
import { ErrorBoundary } from './ErrorBoundary';

let isBroken = true;

const Visit = () => {
  if (isBroken) throw new Error('no such visit');
  return <Text>Your visit</Text>;
};

test('a screen that throws can be retried', async () => {
  await initI18next();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <ErrorBoundary>
      <Visit />
    </ErrorBoundary>,
  );
  isBroken = false;
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(screen.getByText('Your visit')).toBeTruthy();
});
