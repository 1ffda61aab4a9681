import type { BiometricUnlock } from '#/core/lock';

export interface Facts {
  guard: BiometricUnlock['guard'];
  /** The device's biometric capabilities have been read. */
  isPhoneKnown: boolean;
  isSignedIn: boolean;
  /** A sign-in or sign-out is in progress. */
  isBusy: boolean;
  /** Who last had the app's screens open since launch. */
  lastOpenFor: 'nobody' | 'guest' | 'patient';
  /** The onboarding screens are open above the tabs. */
  isOnboarding: boolean;
  /** Whether the signed-in patient's account is known to be complete. */
  account: 'unchecked' | 'unreachable' | 'checked';
}

interface Stage {
  name:
    | 'starting'
    | 'locked'
    | 'busy'
    | 'guest arrives'
    | 'guest'
    | 'onboarding'
    | 'patient arrives'
    | 'patient signs in'
    | 'patient without network'
    | 'patient';
  when: (facts: Facts) => boolean;
  /** Incoming links and notifications are handled in this stage; in the others they are queued. */
  takesLinks?: true;
  takesNotifications?: true;
  hasSpinner?: true;
}

const needsAccountCheck = ({ account }: Facts) => account === 'unchecked';
const open = { takesLinks: true, takesNotifications: true } as const;

/** The stages from launch or sign-in to the home tab. The first match applies. */
export const stages: Stage[] = [
  { name: 'starting', when: facts => facts.guard === 'undecided' || !facts.isPhoneKnown },
  { name: 'locked', when: facts => facts.guard === 'closed' },
  { name: 'busy', when: facts => facts.isBusy, takesNotifications: true, hasSpinner: true },
  { name: 'guest arrives', when: facts => !facts.isSignedIn && facts.lastOpenFor === 'nobody' },
  { name: 'guest', when: facts => !facts.isSignedIn, ...open },
  { name: 'onboarding', when: facts => facts.isOnboarding, ...open },
  {
    name: 'patient signs in',
    when: facts => needsAccountCheck(facts) && facts.lastOpenFor === 'guest',
    takesNotifications: true,
    hasSpinner: true,
  },
  { name: 'patient arrives', when: needsAccountCheck, takesNotifications: true },
  { name: 'patient without network', when: facts => facts.account === 'unreachable', ...open },
  { name: 'patient', when: () => true, ...open },
];

export const stageOf = (facts: Facts) => stages.find(stage => stage.when(facts))!;
