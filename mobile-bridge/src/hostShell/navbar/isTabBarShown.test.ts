import { isTabBarShown } from './isTabBarShown';

const stack = (...names: string[]) => ({ routes: names.map(name => ({ name })) });

test.each([
  ['Messages', undefined, true],
  ['Messages', stack('MessagesScreen'), true],
  ['Messages', stack('MessagesScreen', 'MessageThreadScreen'), false],
  ['ProfileStack', undefined, true],
  ['ProfileStack', stack('ProfileHome'), true],
  ['ProfileStack', stack('ProfileHome', 'AccountSettings'), false],
  ['ProfileStack', stack('ProfileHome', 'ForgotPassword'), true],
  ['HomeStack', stack('Dashboard', 'AccountSettings'), true],
])('%s with %j shows the bar: %s', (name, state, isShown) => {
  const threadBehind = { name: 'Messages', state: stack('MessagesScreen', 'MessageThreadScreen') };
  expect(isTabBarShown({ index: 1, routes: [threadBehind, { name, state }] })).toBe(isShown);
});
