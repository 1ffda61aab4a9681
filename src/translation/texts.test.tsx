/*
 * Checks the i18next setup against the real bundled texts: language fallback, plurals,
 * interpolation and missing keys. The tests share one i18next instance, which initI18next sets up
 * only once; later calls return early.
 */
import { render, screen } from '@testing-library/react-native';
import { localization } from '@wren/device';
import i18next from 'i18next';
import { useTranslation } from 'react-i18next';
import { I18nManager, Text } from 'react-native';
import { initI18next } from './initI18next';
import { TranslationProvider } from './TranslationProvider';

const Close = () => <Text>{useTranslation().t('accessibility.close')}</Text>;

it("has the English texts on the first render, whatever the device's language", () => {
  // With no best language, initI18next falls back to en and left-to-right. This test has to come
  // first, as forceRTL is called only during the first initialisation.
  jest.spyOn(localization, 'bestLanguage').mockReturnValue(undefined);
  const forceRTL = jest.spyOn(I18nManager, 'forceRTL');
  render(<Close />, { wrapper: TranslationProvider });
  expect(screen.getByText('Close')).toBeTruthy();
  expect(forceRTL).toHaveBeenCalledWith(false);
  expect(i18next.t('discard', { ns: 'commons' })).toBe('Discard');
});

it('uses the plural for every count except 1', () => {
  initI18next();
  const t = i18next.getFixedT('en', 'screen-ProviderFilter');
  // 1 selects the singular text; 0 and 50 both select the plural.
  expect([0, 1, 50].map(count => t('withinMiles', { count }))).toEqual([
    'Within a radius of 0 miles',
    'Within a radius of 1 mile',
    'Within a radius of 50 miles',
  ]);
});

it('doesn’t escape interpolated values', () => {
  initI18next();
  // Added at run time only, so the key is unknown to the types.
  i18next.addResource('en', 'commons', 'with', 'Visit with {{ name }}');
  // @ts-expect-error This text isn't in a file.
  expect(i18next.t('with', { ns: 'commons', name: 'O’Neil & <Sons>' })).toBe('Visit with O’Neil & <Sons>');
});

it('rejects unknown keys at compile time, and reports a missing one at run time', () => {
  initI18next();
  const log = jest.spyOn(console, 'log').mockImplementation();
  const t = i18next.getFixedT('en', 'commons');
  // @ts-expect-error
  t('nowhere');
  // The handler logs five lines of one string each, which flat() joins into one list. Without a
  // default value, the key itself is the fallback.
  expect(log.mock.calls.flat()).toEqual([
    '--- Missing Translation',
    '    * namespace:      commons',
    '    * language:       en',
    '    * key:            nowhere',
    '    * fallbackValue:  nowhere',
  ]);
  // @ts-expect-error
  i18next.getFixedT('en', 'screen-Nowhere');
});
