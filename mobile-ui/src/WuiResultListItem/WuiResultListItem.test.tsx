import { render, screen } from '@testing-library/react-native';
import { flexOf, WuiResultListItem } from './WuiResultListItem';

test.each([
  ['12345678', '12', [2, 1]],
  ['1234567', '123', [1, 1]],
  ['1', '12345678', [1, 2]],
  ['', '', [1, 1]],
])("%j and %j split the row's width", (title, value, shares) => {
  expect([flexOf(title, value), flexOf(value, title)]).toEqual(shares);
});

test.each([
  ['HIGH', 'High'],
  ['l', 'L'],
])('the flag %s is shown as %s', (flag, shown) => {
  render(<WuiResultListItem title="Glucose" value="92" flag={flag} />);
  expect(screen.getByText(shown)).toBeTruthy();
});
