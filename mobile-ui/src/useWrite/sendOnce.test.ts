import { appUser } from '@wren/device';
import { sendOnce, UnclearError } from './sendOnce';

const lost = new TypeError('Network request failed');
const refused = new Error('No');
const hang = () => new Promise<never>(() => {});

/** Each press sends the same change; `answers` and `looks` are what the service says to them in turn. */
const serviceWith = (answers: unknown[], looks: unknown[]) => {
  const answer = (list: unknown[]) => async () => {
    const next = list.shift();
    if (next instanceof Error) throw next;
    return next as string | undefined;
  };
  const send = jest.fn(answer(answers));
  const find = jest.fn(answer(looks));
  const press = () =>
    sendOnce('the change', { send, find }).catch(error =>
      error instanceof UnclearError ? 'unclear' : error,
    );
  return { press, send, find };
};

beforeEach(() => jest.useFakeTimers());
afterEach(appUser.leave);

test.each<[string, unknown[], unknown[], unknown[]]>([
  ['refused', [refused], [], [refused]],
  ['made, but its answer is lost', [lost], ['done'], ['done']],
  ['lost on the way, and then sent again', [lost, 'done'], [undefined, undefined], [lost, 'done']],
  ['made, which the service tells only at the next press', [lost], [lost, 'done'], ['unclear', 'done']],
  ['made, and refused the next time', [lost, refused], [undefined, undefined, 'done'], [lost, 'done']],
])('a change that is %s', async (_, answers, looks, outcomes) => {
  const { press, send, find } = serviceWith([...answers], [...looks]);
  for (const outcome of outcomes) expect(await press()).toBe(outcome);
  expect([send.mock.calls.length, find.mock.calls.length]).toEqual([answers.length, looks.length]);
});

test('what is sent again an hour later is another change', async () => {
  const { press, send } = serviceWith([lost, 'done anew'], [lost, 'done']);
  await press();
  jest.advanceTimersByTime(60 * 60_000);
  expect(await press()).toBe('done anew');
  expect(send).toHaveBeenCalledTimes(2);
});

test('a change isn’t sent again once its patient has left', async () => {
  const { press, send, find } = serviceWith([lost], [lost]);
  await press();
  find.mockImplementation(hang);
  void press();
  appUser.leave();
  await jest.advanceTimersByTimeAsync(20_000);
  expect(send).toHaveBeenCalledTimes(1);
});
