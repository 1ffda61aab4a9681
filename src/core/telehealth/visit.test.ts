import { AmwellModule } from '@wren/device';
import { forgetAccount } from '#/core/accountCleanup';
import { jump } from '#/core/routing/jump';
import { beginSearch, endVisit, offerOpenVisit } from './visit';

jest.mock('#/core/routing/jump');

test.each([
  ['offered once the vendor answers', false],
  ['not offered to the next patient', true],
])('an open visit is %s', async (_, hasSignedOut) => {
  jest.useFakeTimers();
  jest.mocked(jump).mockClear();
  const activeVisit = {} as Awaited<ReturnType<typeof AmwellModule.findActiveVisit>>;
  const find = jest.spyOn(AmwellModule, 'findActiveVisit').mockRejectedValueOnce(new Error('offline'));
  find.mockResolvedValue(activeVisit);
  void offerOpenVisit();
  await jest.advanceTimersByTimeAsync(1000);
  if (hasSignedOut) await forgetAccount();
  await jest.advanceTimersByTimeAsync(60_000);
  const offers = [['TelehealthRejoinActiveVisit', { activeVisit }]];
  expect(jest.mocked(jump).mock.calls).toEqual(hasSignedOut ? [] : offers);
});

test('an open visit is offered after a search for another provider, not during it', async () => {
  jest.useFakeTimers();
  jest.mocked(jump).mockClear();
  jest
    .spyOn(AmwellModule, 'findActiveVisit')
    .mockResolvedValue({} as Awaited<ReturnType<typeof AmwellModule.findActiveVisit>>);
  beginSearch();
  void offerOpenVisit();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(jump).not.toHaveBeenCalled();
  endVisit();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(jump).toHaveBeenCalledTimes(1);
});
