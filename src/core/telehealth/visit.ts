import { AmwellModule, appLock, crashLog, errorCodeOf, pause, userState } from '@wren/device';
import { sendOnce, UnclearError } from '@wren/mobile-ui/src/useWrite/sendOnce';
import { sendInTurn, whenWritten } from '@wren/mobile-ui/src/useWrite/writes';
import { onAccountLeaving } from '#/core/accountCleanup';
import { jump } from '#/core/routing/jump';

/*
 * The vendor prepares one visit at a time, and neither its calls nor its events name it. So each visit, and each search
 * for a provider, has an object here; whatever waits for one holds its object.
 */
interface Visit {
  /** Whether the patient has closed the step that started it. */
  hasLeft: () => boolean;
  /** The vendor may raise several events for its end. Only the first may show or open something. */
  isOver: boolean;
  /** The app has locked before the waiting room could open. */
  isMissed: boolean;
}

export const newVisit = (hasLeft = () => false): Visit => ({ hasLeft, isOver: false, isMissed: false });

const current = userState(() => ({
  visit: { ...newVisit(), isOver: true },
  /** The search for the first available provider, until it ends. */
  search: undefined as Visit | undefined,
}));

export const beginSearch = (hasLeft?: () => boolean) => {
  current().search = newVisit(hasLeft);
};

/** Resolves the search into its visit. Undefined if nobody waits for a provider any more, or one was found before. */
export const takeSearch = () => {
  const { search } = current();
  current().search = undefined;
  return search?.hasLeft() ? undefined : search;
};

/** Returns false if the visit was over already. */
export const endVisit = () => {
  const ending = current().search ?? current().visit;
  current().search = undefined;
  const wasOpen = !ending.isOver;
  ending.isOver = true;
  return wasOpen;
};

/** Changes to the visit are sent one after the other; whatever reads or builds the visit waits for them. */
export const VISIT = 'visit';

/** For a change that doesn't come from a press in the visit's steps. */
export const sendInVisitsTurn = <Result>(request: () => Promise<Result>) => sendInTurn(request, VISIT);

export const whenVisitWritten = () => whenWritten(VISIT);

// After a sign-out nothing could undo a visit or a choice that the patient has just turned down.
onAccountLeaving(whenVisitWritten);

/** The visit that is open with the vendor. */
export const findVisit = () =>
  AmwellModule.findActiveVisit().catch(error => {
    if (errorCodeOf(error) !== 'NO_ACTIVE_VISIT') throw error;
  });

const enter = (visit: Visit) => Object.assign(current(), { visit, search: undefined });

/** Opens the vendor's waiting room, but not while the app is locked. */
export const joinWaitingRoom = async (visit = newVisit()) => {
  await new Promise<void>(appLock.whenUnlocked);
  enter(visit);
  const stopListening = appLock.onClose(() => {
    visit.isMissed = true;
  });
  await AmwellModule.joinWaitingRoom().finally(stopListening);
};

/** Like `joinWaitingRoom`, for a visit that has already begun. */
export const rejoinVisit = () => {
  enter(newVisit());
  return AmwellModule.rejoinVisit();
};

/** Whether the app has locked before the waiting room could open. True only once. */
export const takeMissedWaitingRoom = () => {
  const { visit } = current();
  const wasMissed = visit.isMissed;
  visit.isMissed = false;
  return wasMissed;
};

const FIRST_PAUSE = 2500;
const LONGEST_PAUSE = 60_000;

/**
 * Offers to rejoin a video visit that is still open. Asks until the vendor answers: a patient whose visit isn't found
 * would miss the provider, and still pay. Gives up once another visit begins or the patient signs out.
 */
export const offerOpenVisit = async (isWanted = () => true) => {
  const { visit } = current();
  const isAwaited = () => isWanted() && visit === current().visit;
  for (let wait = FIRST_PAUSE; isAwaited(); wait = Math.min(2 * wait, LONGEST_PAUSE)) {
    const found = await findVisit().catch(() => 'unknown' as const);
    if (!found || !isAwaited()) return;
    const { search } = current();
    // A provider who is found would join the patient over the offer.
    const isSearching = search && !search.hasLeft();
    if (found !== 'unknown' && !isSearching) {
      enter(newVisit());
      return jump('TelehealthRejoinActiveVisit', { activeVisit: found });
    }
    await pause(wait);
  }
};

/** Resolves with whether the visit is cancelled. */
export const cancelVisit = (visit = current().visit) => {
  visit.isOver = true;
  return sendOnce('cancel the visit', {
    send: () => AmwellModule.cancelVisit(),
    find: async () => ((await findVisit()) ? undefined : true),
    // It may have ended by itself.
    isOpen: () => true,
  });
};

/** For a patient who left while their visit was starting: it would go on, and cost them. */
export const cancelAbandonedVisit = async (visit: Visit, tellFailure: (error: unknown) => void) => {
  // Else the waiting room would cover whatever they went to, and what they are told.
  await AmwellModule.closeVisitScreens().catch(crashLog.recordError);
  try {
    if (!(await cancelVisit(visit))) throw new Error('The vendor hasn’t cancelled the visit');
  } catch (error) {
    tellFailure(error);
    void offerOpenVisit();
  }
};

/**
 * Starts the visit that has been prepared. If nobody can tell whether it has started, it is offered once it is found. For
 * a patient who has left, whoever calls this cancels it afterwards, also one that only may be open.
 */
export const startVisit = async (visit: Visit) => {
  const start = async () => {
    const isShowing = await sendOnce(visit, {
      send: async () => {
        await joinWaitingRoom(visit);
        return true;
      },
      find: async () => ((await findVisit()) ? false : undefined),
    });
    if (isShowing || visit.hasLeft()) return;
    await joinWaitingRoom(visit).catch(error => {
      throw new UnclearError(undefined, { cause: error });
    });
  };
  try {
    await start();
  } catch (error) {
    if (!(error instanceof UnclearError)) throw error;
    if (visit.hasLeft()) return;
    void offerOpenVisit();
    throw error;
  }
};

/** Joins the first available provider. */
export const joinFoundProvider = (visit: Visit, tellFailure: (error: unknown) => void) =>
  sendInVisitsTurn(async () => {
    await startVisit(visit);
    if (visit.hasLeft()) await cancelAbandonedVisit(visit, tellFailure);
  });
