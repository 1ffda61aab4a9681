import { crashLog } from '@wren/device';
import { UnclearError, useWrite } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { useDialog } from '#/core/dialogs';
import { beginOpening } from '#/core/routing/beginOpening';
import { PlaceError } from '#/core/telehealth/PlaceError';
import { VISIT } from '#/core/telehealth/visit';
import { useFailureToast } from '#/core/toasts/useFailureToast';

/**
 * For the steps of a video visit. The toast of `reportFailure` goes once the patient tries again. A patient who is being
 * asked whether they want to exit goes on only after their answer.
 */
export const useVisitWrite = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-steps');
  const { write, isWriting } = useWrite(VISIT);
  const { showFailure, hideFailure } = useFailureToast(VISIT);
  const { whenClosed } = useDialog();

  const reportFailure = (error: unknown, message: string) => {
    crashLog.recordError(error);
    showFailure(message);
  };
  /** For an answer that wasn't saved. `message` is for a patient who is still there. */
  const reportUnsaved = (error: unknown, message: string, hasLeft = false) => {
    if (error instanceof PlaceError) reportFailure(error, t('placeNotSent'));
    else if (error instanceof UnclearError) reportFailure(error, t('unclear'));
    else reportFailure(error, hasLeft ? t('notSaved') : message);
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
  return { write: writeAnew, isWriting, reportFailure, reportUnsaved, hideFailure };
};
