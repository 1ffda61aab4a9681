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

it.each<[when: string, stage: string, facts: Partial<Facts>, does: string]>([
  ['at launch', 'starting', { guard: 'undecided' }, ''],
  ['while the device’s biometrics are unknown', 'starting', { isPhoneKnown: false }, ''],
  ['at a locked launch', 'locked', { guard: 'closed', isSignedIn: true }, ''],
  ['at a guest’s launch', 'guest arrives', {}, ''],
  ['at a patient’s launch', 'patient arrives', { isSignedIn: true }, 'notifications'],
  ['after a guest’s launch', 'guest', { lastOpenFor: 'guest' }, 'links notifications'],
  ['during a sign-in', 'busy', { lastOpenFor: 'guest', isBusy: true }, 'notifications spinner'],
  [
    'after a sign-in',
    'patient signs in',
    { lastOpenFor: 'guest', isSignedIn: true },
    'notifications spinner',
  ],
  [
    'during the sign-up',
    'onboarding',
    { lastOpenFor: 'guest', isSignedIn: true, isOnboarding: true },
    'links notifications',
  ],
  ['once the account is checked', 'patient', atHome, 'links notifications'],
  [
    'if the account can’t be checked offline',
    'patient without network',
    { ...atHome, account: 'unreachable' },
    'links notifications',
  ],
  ['after a long time in the background', 'locked', { ...atHome, guard: 'closed' }, ''],
  ['after a sign-out', 'guest', { lastOpenFor: 'patient' }, 'links notifications'],
])('%s the stage is "%s"', (_, name, facts, does) => {
  const stage = stageOf({ ...start, ...facts });
  expect(stage.name).toBe(name);
  const doing = [
    stage.takesLinks && 'links',
    stage.takesNotifications && 'notifications',
    stage.hasSpinner && 'spinner',
  ];
  expect(doing.filter(Boolean).join(' ')).toBe(does);
});
