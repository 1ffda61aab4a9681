import { request } from './request';

test('a request without a response fails after a minute, and an upload goes on', async () => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockImplementation(() => new Promise(() => {}));
  const failures: string[] = [];
  const send = (name: string, init?: RequestInit) =>
    request('https://service/', init).catch(error => failures.push(`${name}: ${error.message}`));
  void send('question');
  void send('upload', { body: new FormData() });
  await jest.advanceTimersByTimeAsync(59_000);
  expect(failures).toEqual([]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(failures).toEqual(['question: Network request failed']);
  jest.useRealTimers();
});
