import { isAnswerLost } from '@wren/device';
import { sendInTurn, useWrite } from '@wren/mobile-ui';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsSource } from '#/core/analytics/interactionEvents';
import { useAppointmentBooking } from '#/core/booking/appointmentBooking';
import {
  type FlowResponse,
  useAbandonDecisionSupport,
  useContinueDecisionSupport,
  usePreviousDecisionSupport,
  useStartDecisionSupport,
} from '#/core/booking/decisionSupport.host';
import { useRouteParams } from '#/core/routing';
import { DSValueType } from '#/core/schema/enumerations';
import { useToasts } from '#/core/toasts';
import { useConfirmAbandonDecisionSupport } from '#/hooks/useConfirmAbandonDecisionSupport';
import { useDecisionSupport } from './DecisionSupportProvider';

const SUBJECT = 'questionnaire';

const getStartingFields = (athenaId?: string) =>
  athenaId
    ? [
        { fieldName: 'SelectedProviderNpi', currentValue: athenaId, valueType: DSValueType.STRING },
        { fieldName: 'IsEstablishedPatient', currentValue: 'true', valueType: DSValueType.BOOL },
      ]
    : [];

/** An operation can fail without an error, by responding without a page. */
const present = <Response extends Pick<FlowResponse, 'elementSet' | 'isFlowFinished'>>(
  response: Response | null | undefined,
) => {
  if (!response || !(response.isFlowFinished || response.elementSet?.elements))
    throw new Error('The questionnaire has no page');
  return response;
};

/**
 * Starts the route's flow session and moves through its pages on the server. Back goes back a page; leaving
 * abandons it.
 */
export const useFlowSession = () => {
  const { t } = useTranslation('screen-DecisionSupportForm');
  const { athenaId, flowId } = useRouteParams<'DecisionSupportForm'>();
  const { showToast } = useToasts();
  const { resetBooking } = useAppointmentBooking();
  const { elementSet, flowSessionId, isFlowFinished, responses, startFlow, updateFlow } =
    useDecisionSupport();
  const [sendStart] = useStartDecisionSupport();
  const [sendContinue] = useContinueDecisionSupport();
  const [sendPrevious, { loading: isSteppingBack }] = usePreviousDecisionSupport();
  const [sendAbandon] = useAbandonDecisionSupport();
  const { write, isWriting } = useWrite(SUBJECT);
  const [hasFailed, setFailed] = useState(false);
  const isAwaitingPage = useRef(false);
  // How many pages come before the one shown, and before the one that the server is on.
  const shownPage = useRef(0);
  const serverPage = useRef(0);
  // Whether the server may be a page further than that, because the response to "Continue" was lost.
  const isUnclear = useRef(false);

  const abandon = (id: string) =>
    sendInTurn(() => sendAbandon({ variables: { flowSessionId: id } }), SUBJECT).catch(() => {});

  const start = useEffectEvent(() => {
    resetBooking();
    const input = { fields: getStartingFields(athenaId), flowId };
    const request = async () => {
      const { data } = await sendStart({ variables: { input } });
      return present(data?.startDecisionSupport?.flowResponse);
    };
    return write(request, {
      onDone: startFlow,
      onFailure: () => setFailed(true),
      undo: response => void abandon(response.flowSessionId),
    });
  });
  useEffect(() => void start(), []);

  const requestPage = async (send: () => Promise<FlowResponse | null | undefined>) => {
    isAwaitingPage.current = true;
    try {
      return present(await send());
    } finally {
      isAwaitingPage.current = false;
    }
  };

  const showPage = (response: FlowResponse) => {
    updateFlow(response);
    shownPage.current = serverPage.current;
    isUnclear.current = false;
  };

  const requestPrevious = async () => {
    const response = await requestPage(async () => {
      const { data } = await sendPrevious({ variables: { flowSessionId } });
      return data?.previousDecisionSupport?.flowResponse;
    });
    const isSamePage = response.elementSet?.elementSetRef === elementSet?.elementSetRef;
    if (!isUnclear.current || !isSamePage) serverPage.current -= 1;
    return { response, isSamePage };
  };

  const tellFailure = (text: string) => (error: unknown, hasLeft: boolean) => {
    // Leaving abandons the answers anyway.
    if (hasLeft) return;
    // The lost response was the last one, and nothing can bring it back.
    if (isUnclear.current && !isAnswerLost(error)) setFailed(true);
    else showToast({ content: text });
  };

  const submit = () => {
    const input = { elementSetRef: elementSet?.elementSetRef ?? '', flowSessionId, responses };
    const requestNext = async () => {
      const response = await requestPage(async () => {
        const { data } = await sendContinue({ variables: { input } });
        return data?.continueDecisionSupport?.flowResponse;
      });
      if (!response.hasValidationErrors) serverPage.current += 1;
      return response;
    };
    const request = async () => {
      try {
        return await requestNext();
      } catch (error) {
        if (isAnswerLost(error)) isUnclear.current = true;
        if (isAnswerLost(error) || !isUnclear.current) throw error;
        // The server refuses the answers because it has them already.
        const { response, isSamePage } = await requestPrevious();
        return isSamePage ? requestNext() : response;
      }
    };
    return write(request, { onDone: showPage, onFailure: tellFailure(t('continueError')) });
  };

  /** Returns false if there is no page to go back to, or the server doesn't respond. */
  const stepBack = () => {
    // After a Back that waited for another operation, the server isn't on the page shown.
    const target = Math.min(shownPage.current, serverPage.current) - 1;
    if (isAwaitingPage.current || target < 0) return false;
    const request = async () => {
      let response: FlowResponse;
      do {
        ({ response } = await requestPrevious());
      } while (serverPage.current > target);
      return response;
    };
    void write(request, { onDone: showPage, onFailure: tellFailure(t('backError')) });
    return true;
  };

  const isAskedToExit = useConfirmAbandonDecisionSupport(
    AnalyticsSource.DECISION_SUPPORT_FORM,
    Boolean(flowSessionId) && !isFlowFinished && !hasFailed,
    () => void abandon(flowSessionId),
    stepBack,
  );

  return {
    submit,
    isBusy: isWriting && Boolean(flowSessionId),
    isSteppingBack,
    hasFailed,
    isAskedToExit,
  };
};
