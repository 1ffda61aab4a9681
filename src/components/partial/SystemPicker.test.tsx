import { Picker as NativePicker } from '@react-native-picker/picker';
import { fireEvent, render } from '@testing-library/react-native';
import { Children, type ReactElement } from 'react';
import { DialogContext } from '#/core/dialogs';
import { initI18next } from '#/translation/initI18next';
import { SystemPicker } from './SystemPicker';
import { SystemPicker as AndroidPicker } from './SystemPicker.android';

const arizona = { label: 'Arizona', value: 'AZ' };
const texas = { label: 'Texas', value: 'TX' };
const state = {
  accessibilityLabelPrefix: 'State',
  placeholder: 'Choose a state',
  options: [arizona, texas],
};

beforeAll(initI18next);

it("on iOS, selects the wheel's initial option when it opens", () => {
  const onChange = jest.fn();
  const showDialog = jest.fn();
  const queue = { showDialog, hideCurrentDialog: jest.fn(), removeDialog: jest.fn(), whenClosed: jest.fn() };
  const { getByLabelText, rerender } = render(<SystemPicker {...state} onChange={onChange} />, {
    wrapper: ({ children }) => (
      <DialogContext value={{ ...queue, transitioning: false, visible: false }}>{children}</DialogContext>
    ),
  });
  fireEvent.press(getByLabelText('State: Choose a state'));
  expect(onChange.mock.calls).toEqual([[arizona]]);

  rerender(<SystemPicker {...state} value="TX" onChange={onChange} />);
  fireEvent.press(getByLabelText('State: Texas'));
  expect(onChange).toHaveBeenCalledTimes(1);

  const sheet = render(showDialog.mock.lastCall[0].content);
  fireEvent(sheet.UNSAFE_getByType(NativePicker), 'valueChange', 'AZ', 0);
  expect(onChange.mock.lastCall).toEqual([arizona]);
});

it('on Android, offers the placeholder only while nothing is selected, and never passes it to onChange', () => {
  const onChange = jest.fn();
  const { rerender, UNSAFE_getByType } = render(<AndroidPicker {...state} value="NY" onChange={onChange} />);
  const items = () =>
    Children.toArray(UNSAFE_getByType(NativePicker).props.children).map(
      item => (item as ReactElement<{ label: string }>).props.label,
    );
  const choose = (value?: string) => fireEvent(UNSAFE_getByType(NativePicker), 'valueChange', value);

  expect(items()).toEqual(['Choose a state', 'Arizona', 'Texas']);
  choose(undefined);
  expect(onChange).not.toHaveBeenCalled();
  choose('TX');
  expect(onChange.mock.calls).toEqual([[texas]]);
  rerender(<AndroidPicker {...state} value="TX" onChange={onChange} />);
  expect(items()).toEqual(['Arizona', 'Texas']);
  expect(UNSAFE_getByType(NativePicker).props.accessibilityLabel).toBe('State: Texas');
});
