import i18next from 'i18next';
import { initI18next } from '#/translation/initI18next';
import { addressRules } from './addressRules';

const address = { line1: '12 Main St', line2: '', city: 'Phoenix', state: 'AZ', postalCode: '85004' };
const INVALID = 'The following characters are not allowed: *&%$#@?';

beforeAll(initI18next);

test.each([
  [{}, undefined],
  [{ line2: null }, undefined],
  [{ line1: '' }, 'Street address is required'],
  [{ line1: '  ' }, 'Street address is required'],
  [{ line1: '12 Main St #4' }, INVALID],
  [{ line1: '12 Main St\nPhoenix' }, INVALID],
  [{ line2: 'Apt #4' }, INVALID],
  [{ line2: 'Apt 4-B' }, undefined],
  [{ city: '' }, 'Required'],
  [{ city: 'Phoenix?' }, INVALID],
  [{ state: '' }, 'Required'],
  [{ postalCode: '' }, 'Required'],
  [{ postalCode: '85004-1234' }, undefined],
  [{ postalCode: '8500' }, 'Zip invalid'],
  [{ postalCode: '850041' }, 'Zip invalid'],
  [{ postalCode: '85004-12' }, 'Zip invalid'],
])('%j gives %s', (change, message) => {
  const result = addressRules(i18next.getFixedT(null, 'form-AddressForm')).safeParse({
    ...address,
    ...change,
  });
  expect(result.error?.issues[0].message).toBe(message);
});
