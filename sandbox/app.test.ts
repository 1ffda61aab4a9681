/** @jest-environment node */
import { app } from './app';

test('answers', async () => {
  const answer = await app.request('/control/traffic/requests', { method: 'POST', body: '[]' });
  expect(await answer.json()).toEqual([]);
});
