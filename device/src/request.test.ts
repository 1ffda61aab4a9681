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

test('a response whose connection breaks off fails after five minutes', async () => {
  jest.useFakeTimers();
  const response = Object.assign(new Response(), { text: () => new Promise<string>(() => {}) });
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(response);
  const failure = request('https://service/').then(answer => answer.text().catch(String));
  await jest.advanceTimersByTimeAsync(5 * 60_000);
  expect(await failure).toBe('TypeError: Network request failed');
  jest.useRealTimers();
});
