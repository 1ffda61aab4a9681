import type { TFunction } from 'i18next';
import { handleChangeExpirationDate, paymentRules } from './paymentRules';

const { shape } = paymentRules(((key: string) => key) as TFunction<'form-PaymentForm'>);

beforeAll(() => jest.useFakeTimers({ now: new Date(2030, 5, 30, 23, 59) }));
afterAll(() => jest.useRealTimers());

test.each([
  ['cardNumber', '4242 4242 4242 4242', undefined],
  ['cardNumber', '4222222222222', undefined],
  ['cardNumber', '378282246310005', undefined],
  ['cardNumber', '2223003122003222', undefined],
  ['cardNumber', '6011111111111117000', undefined],
  ['cardNumber', '6511111111111117', undefined],
  ['cardNumber', '42424242424242424', 'error.creditCardInvalid'],
  ['cardNumber', '368282246310005', 'error.creditCardInvalid'],
  ['cardNumber', '42424242424242424242', 'error.creditCardInvalid'],
  ['cardNumber', '', 'error.required'],
  ['expirationDate', '06/30', undefined],
  ['expirationDate', '05/30', 'error.expirationDateExpired'],
  ['expirationDate', '00/20', 'error.expirationDateExpired'],
  ['expirationDate', '13/99', 'error.expirationDateInvalid'],
  ['expirationDate', '12/', 'error.expirationDateInvalid'],
  ['expirationDate', '', 'error.required'],
  ['securityCode', '1e3', 'error.nan'],
  ['securityCode', '', 'error.required'],
] as const)('in the last minute of June 2030, the %s "%s" gives %s', (field, text, error) => {
  expect(shape[field].safeParse(text).error?.issues[0].message).toBe(error);
});

test.each([
  ['1', '12', '12/'],
  ['12/', '12', '12'],
  ['1', '1.', '1'],
  ['12/34', '12/345', '12/34'],
])('the expiry "%s" changed to "%s" reads "%s"', (previous, typed, shown) => {
  expect(handleChangeExpirationDate(typed, previous)).toBe(shown);
});
