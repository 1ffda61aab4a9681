import { fireEvent, render, screen } from '@testing-library/react-native';
import { mapApps } from '@wren/device';
import { WuiButton } from './WuiButton';

test.each([
  ['can be pressed', {}, 1],
  ['can be pressed while it shows a spinner', { isOnPressLoadingEnabled: true }, 1],
  ['can’t be pressed while it is disabled', { isDisabled: true }, 0],
])('a button %s', (_, props, presses) => {
  const onPress = jest.fn();
  render(<WuiButton text="Send" onPress={onPress} {...props} />);
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

test('a directions button opens the map app chooser and calls onPress without waiting', () => {
  const openPlace = jest.spyOn(mapApps, 'openPlace').mockReturnValue(new Promise(() => undefined));
  const onPress = jest.fn();
  render(
    <WuiButton
      text="Get directions"
      isDirectionButton
      mapViewLat="33.5"
      mapViewLon=""
      mapViewAddr="1 Main St"
      mapViewTitle="Pharmacy"
      onPress={onPress}
    />,
  );
  fireEvent.press(screen.getByRole('button'));

  expect(openPlace).toHaveBeenCalledWith(
    expect.objectContaining({ latitude: 33.5, longitude: undefined, address: '1 Main St', name: 'Pharmacy' }),
  );
  expect(onPress).toHaveBeenCalled();
});
