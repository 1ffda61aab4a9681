import { type Facts, stageOf } from './stages';

const start: Facts = {
  guard: 'open',
  isPhoneKnown: true,
  isSignedIn: false,
  isBusy: false,
  lastOpenFor: 'nobody',
  isOnboarding: false,
  account: 'unchecked',
};
const atHome: Partial<Facts> = { isSignedIn: true, lastOpenFor: 'patient', account: 'checked' };

it.each<[when: string, Partial<Facts>, stage: string, does: string]>([
  ['the start', { guard: 'undecided' }, 'starting', ''],
  ['… before the phone has told what it offers', { isPhoneKnown: false }, 'starting', ''],
  ['… of a locked app', { guard: 'closed', isSignedIn: true }, 'locked', ''],
  ['… for a guest', {}, 'guest arrives', ''],
  ['… for a patient', { isSignedIn: true }, 'patient arrives', 'notifications'],
  ['a guest looks round', { lastOpenFor: 'guest' }, 'guest', 'links notifications'],
  ['… signs in', { lastOpenFor: 'guest', isBusy: true }, 'busy', 'notifications spinner'],
  [
    '… has signed in',
    { lastOpenFor: 'guest', isSignedIn: true },
    'patient signs in',
    'notifications spinner',
  ],
  [
    '… is still on the way through the sign-up',
    { lastOpenFor: 'guest', isSignedIn: true, isOnboarding: true },
    'onboarding',
    'links notifications',
  ],
  ['the account can be used', atHome, 'patient', 'links notifications'],
  [
    'no network to read the account',
    { ...atHome, account: 'unreachable' },
    'patient without network',
    'links notifications',
  ],
  ['a patient was away for long', { ...atHome, guard: 'closed' }, 'locked', ''],
  ['a patient signs out', { lastOpenFor: 'patient' }, 'guest', 'links notifications'],
])('%s', (_, facts, name, does) => {
  const { takesLinks, takesNotifications, hasSpinner, ...stage } = stageOf({ ...start, ...facts });
  expect(stage.name).toBe(name);
  const doing = [takesLinks && 'links', takesNotifications && 'notifications', hasSpinner && 'spinner'];
  expect(doing.filter(Boolean).join(' ')).toBe(does);
});
