import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CoveredContext } from '@wren/device';
import { DateDialog } from './DateDialog.android';
import { DateInput } from './DateInput';

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}));
jest.mock('./DateDialog', () => require('./DateDialog.android'));

const at = (time: string) => new Date(`2024-03-05T${time}`);
const pick = (date: Date) =>
  jest.mocked(DateTimePickerAndroid.open).mock.lastCall?.[0].onValueChange?.({} as never, date);

it.each([
  ['07:00', '08:00'],
  ['09:15', '09:15'],
  ['22:00', '14:30'],
])('on Android, picking %s with limits of 08:00 and 14:30 confirms %s', (picked, confirmed) => {
  const onConfirm = jest.fn();
  render(
    <DateDialog
      mode="datetime"
      value={at('12:00')}
      minimumDate={at('08:00')}
      maximumDate={at('14:30')}
      onConfirm={onConfirm}
      onCancel={() => {}}
    />,
  );

  const nextDay = new Date('2024-03-06T12:00');
  pick(nextDay);
  expect(jest.mocked(DateTimePickerAndroid.open).mock.lastCall?.[0]).toMatchObject({
    mode: 'time',
    value: nextDay,
  });
  pick(at(picked));
  expect(onConfirm.mock.calls).toEqual([[at(confirmed)]]);
});

it('on Android, a date before 1970 can be picked where only past dates count', () => {
  render(
    <DateDialog
      mode="date"
      value={at('12:00')}
      maximumDate={at('12:00')}
      onConfirm={() => {}}
      onCancel={() => {}}
    />,
  );
  const { minimumDate } = jest.mocked(DateTimePickerAndroid.open).mock.lastCall?.[0] ?? {};
  expect(minimumDate?.getFullYear()).toBe(1900);
});

it('on Android, the lock closes the dialog', () => {
  const input = (isLocked: boolean) => (
    <CoveredContext value={isLocked}>
      <DateInput onChange={() => {}} />
    </CoveredContext>
  );
  render(input(false));
  fireEvent.press(screen.getByRole('spinbutton'));
  jest.mocked(DateTimePickerAndroid.dismiss).mockClear();
  screen.rerender(input(true));
  expect(DateTimePickerAndroid.dismiss).toHaveBeenCalledWith('date');
});
