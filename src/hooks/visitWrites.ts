import { AmwellModule, crashLog } from '@wren/device';
import { sendInTurn, useWrite, whenWritten } from '@wren/mobile-ui';
import { onAccountLeaving, onAccountLeft } from '#/core/accountCleanup';
import { useDialog } from '#/core/dialogs';
import { container } from '#/core/routing';
import { beginOpening } from '#/core/routing/beginOpening';
import { lookForOpenVisit, offerOpenVisit } from '#/core/telehealth/openVisit';
import { cancelVisit, joinWaitingRoom } from '#/core/telehealth/waitingRoom';
import { useFailureToast } from '#/core/toasts/useFailureToast';

/*
 * The vendor prepares one visit at a time, and its calls don't name it. So they are sent in turn, and whatever reads
 * or builds the visit waits for them.
 */
const VISIT = 'visit';

/**
 * The toast of `reportFailure` goes once the patient tries again. A patient who is being asked whether they want to exit
 * goes on only after their answer.
 */
export const useVisitWrite = () => {
  const { write, isWriting } = useWrite(VISIT);
  const { showFailure, hideFailure } = useFailureToast(VISIT);
  const { whenClosed } = useDialog();

  const reportFailure = (error: unknown, message: string) => {
    crashLog.recordError(error);
    showFailure(message);
  };
  const writeAnew: typeof write = (request, { goOn, ...outcome }) => {
    hideFailure();
    const goOnAfterAnswer: typeof goOn = async result => {
      const isAwaited = beginOpening();
      await whenClosed();
      if (isAwaited()) await goOn?.(result);
    };
    return write(request, { ...outcome, goOn: goOn && goOnAfterAnswer });
  };
  return { write: writeAnew, isWriting, reportFailure, hideFailure };
};

/** For a change that doesn't come from a press in the visit's steps. */
export const sendInVisitsTurn = <Result>(request: () => Promise<Result>) => sendInTurn(request, VISIT);

export const whenVisitWritten = () => whenWritten(VISIT);

// After a sign-out nothing could undo a visit or a choice that the patient has just turned down.
onAccountLeaving(whenVisitWritten);

/** For a patient who left while their visit was starting: it would go on, and cost them. */
export const cancelAbandonedVisit = async (tellFailure: (error: unknown) => void) => {
  // Else the waiting room would cover whatever they went to, and what they are told.
  await AmwellModule.closeVisitScreens().catch(crashLog.recordError);
  try {
    if (!(await cancelVisit())) throw new Error('The vendor hasn’t cancelled the visit');
  } catch (error) {
    tellFailure(error);
    void offerOpenVisit();
  }
};

/** The vendor doesn't tell whether the visit has started. */
export class UnclearStartError extends Error {}

/** Starts the visit that has been prepared. For a patient who has left, whoever calls this cancels it afterwards. */
export const startVisit = async (hasLeft: () => boolean) => {
  try {
    await joinWaitingRoom();
  } catch (error) {
    // If only the answer was lost, the visit is open, and costs the patient whether they see it or not.
    const found = await lookForOpenVisit();
    if (found === 'none') throw error;
    // One that may be open is cancelled for them.
    if (hasLeft()) return;
    if (found === 'open') return joinWaitingRoom();
    void offerOpenVisit();
    throw new UnclearStartError(undefined, { cause: error });
  }
};

let isJoining = false;
onAccountLeft(() => {
  isJoining = false;
});

/** Two searches, the first of them abandoned, may both find a provider. */
export const isJoiningProvider = () => isJoining;

/** Joins the first available provider, once one is found for the patient who waits on the visit's last step. */
export const joinFoundProvider = (tellFailure: (error: unknown) => void) => {
  const step = container.getCurrentRoute()?.key;
  const hasLeft = () => container.getCurrentRoute()?.key !== step;
  isJoining = true;
  const joining = sendInVisitsTurn(async () => {
    await startVisit(hasLeft);
    if (hasLeft()) await cancelAbandonedVisit(tellFailure);
  });
  // Not `joining` itself: if the vendor never answers, a later search must still lead to its provider.
  void whenVisitWritten().then(() => {
    isJoining = false;
  });
  return joining;
};
