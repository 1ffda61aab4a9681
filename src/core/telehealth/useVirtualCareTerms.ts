import { AmwellModule, crashLog, resumeSigningIn, withinTime } from '@wren/device';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { beginOpening } from '#/core/routing/beginOpening';
import { useFailureToast } from '#/core/toasts/useFailureToast';

/** A call may already wait ten seconds for the sign-in to the vendor. */
const LONGEST_WAIT = 15_000;

type Terms = string | null;

/** For a press that opens virtual urgent care: reads the vendor's terms of use first, if any are left to accept. */
export const useVirtualCareTerms = () => {
  const { t } = useTranslation('screen-Dashboard');
  const { showFailure, hideFailure } = useFailureToast('virtualCare');
  const [answer, setAnswer] = useState<Promise<Terms>>();

  const readTerms = async (goOn: (terms: Terms) => void) => {
    resumeSigningIn();
    hideFailure();
    const isAwaited = beginOpening();
    // A patient who presses again gets the answer that is on its way, not a later one.
    const pending = answer ?? withinTime(LONGEST_WAIT, AmwellModule.getOutstandingDisclaimer());
    setAnswer(pending);
    try {
      const terms = await pending;
      if (isAwaited()) goOn(terms);
    } catch (error) {
      crashLog.recordError(error);
      if (isAwaited()) showFailure(t('toastError'));
    } finally {
      setAnswer(undefined);
    }
  };

  return { readTerms, isReading: Boolean(answer) };
};
