import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { render } from '@testing-library/react-native';
import { DateDialog } from './DateDialog.android';

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}));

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

  pick(at('12:00'));
  pick(at(picked));
  expect(onConfirm.mock.calls).toEqual([[at(confirmed)]]);
});
