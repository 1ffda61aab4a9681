import { settings } from '../../../settings';
import { portalUrl } from './portalUrl';

test.each([
  ['13103', 'https://13103-1.portal.athenahealth.example'],
  ['evil.example/x', undefined],
  ['evil.example#', undefined],
  [null, undefined],
])('in production the tablespace %s leads to %s', (tablespace, address) => {
  expect(portalUrl(settings.billing.productionEndpoint, tablespace)).toBe(address);
});
