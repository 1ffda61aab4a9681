import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Button } from '#/components/base';
import { BottomButtons } from './BottomButtons';

const press = () => fireEvent.press(screen.getByText('Pay'));

test('a loading button ignores presses', () => {
  const onPress = jest.fn();
  render(<Button title="Pay" isLoading onPress={onPress} />);
  press();
  expect(onPress).not.toHaveBeenCalled();
});

test('a bottom button ignores further presses while its action is pending', async () => {
  let finish = () => {};
  const onPress = jest.fn(
    () =>
      new Promise<void>(resolve => {
        finish = resolve;
      }),
  );
  render(
    <SafeAreaInsetsContext value={{ top: 0, left: 0, right: 0, bottom: 0 }}>
      <BottomButtons primary={{ title: 'Pay', onPress }} />
    </SafeAreaInsetsContext>,
  );
  press();
  press();
  expect(onPress).toHaveBeenCalledTimes(1);

  await act(async () => finish());
  press();
  expect(onPress).toHaveBeenCalledTimes(2);
});
