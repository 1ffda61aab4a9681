/*
 * Checks that `createVisit` discards a running search: one is begun, a visit is created, and
 * nothing is left to take.
 */
import { AmwellModule } from '@wren/device';
import { beginSearch, takeSearch } from '#/core/telehealth/visit';
import { createVisit } from './createVisit';

test('a provider who is found for an earlier visit isn’t joined in the steps of a new one', async () => {
  jest.spyOn(AmwellModule, 'createVisitContext').mockResolvedValue();
  beginSearch();
  await createVisit('createVisitContext');
  expect(takeSearch()).toBeUndefined();
});
