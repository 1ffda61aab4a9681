import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsSource } from '#/core/analytics/interactionEvents';
import {
  useAbandonDecisionSupport,
  useContinueDecisionSupport,
  usePreviousDecisionSupport,
  useStartDecisionSupport,
} from '#/core/booking/decisionSupport.host';
import { useRouteParams } from '#/core/routing';
import { DSValueType } from '#/core/schema/enumerations';
import { useAppointmentBooking, useConfirmAbandonDecisionSupport, useToasts } from '#/hooks';
import { useDecisionSupport } from './DecisionSupportProvider';

const getStartingFields = (athenaId?: string) =>
  athenaId
    ? [
        { fieldName: 'SelectedProviderNpi', currentValue: athenaId, valueType: DSValueType.STRING },
        { fieldName: 'IsEstablishedPatient', currentValue: 'true', valueType: DSValueType.BOOL },
      ]
    : [];

/** A rejected operation is treated like a response without a flow response. */
const noResponse = () => ({ data: undefined });

/**
 * Starts the route's flow session and moves through its pages on the server. Back goes back a page; leaving
 * abandons it.
 */
export const useFlowSession = () => {
  const { t } = useTranslation('screen-DecisionSupportForm');
  const navigation = useNavigation();
  const { athenaId, flowId } = useRouteParams<'DecisionSupportForm'>();
  const { showToast } = useToasts();
  const { resetBooking } = useAppointmentBooking();
  const { elementSet, flowSessionId, isFlowFinished, responses, startFlow, updateFlow } =
    useDecisionSupport();
  const [sendStart] = useStartDecisionSupport();
  const [sendContinue, { loading: isSubmitting }] = useContinueDecisionSupport();
  const [sendPrevious, { loading: isSteppingBack }] = usePreviousDecisionSupport();
  const [sendAbandon] = useAbandonDecisionSupport();
  const [hasStartFailed, setStartFailed] = useState(false);
  const [pagesBehind, setPagesBehind] = useState(0);
  const isBusy = isSubmitting || isSteppingBack;

  const start = useEffectEvent(async () => {
    resetBooking();
    const input = { fields: getStartingFields(athenaId), flowId };
    const { data } = await sendStart({ variables: { input } }).catch(noResponse);
    const flowResponse = data?.startDecisionSupport?.flowResponse;
    if (flowResponse) startFlow(flowResponse);
    else setStartFailed(true);
  });
  useEffect(() => void start(), []);

  const submit = async () => {
    const input = { elementSetRef: elementSet?.elementSetRef ?? '', flowSessionId, responses };
    const { data } = await sendContinue({ variables: { input } }).catch(noResponse);
    const flowResponse = data?.continueDecisionSupport?.flowResponse;
    if (flowResponse) {
      updateFlow(flowResponse);
      if (!flowResponse.hasValidationErrors) setPagesBehind(count => count + 1);
    } else if (navigation.isFocused()) showToast({ content: t('continueError') });
  };

  const stepBack = async () => {
    // Concurrent operations could leave the screen on a different page than the server.
    if (isBusy) return;
    const { data } = await sendPrevious({ variables: { flowSessionId } }).catch(noResponse);
    const flowResponse = data?.previousDecisionSupport?.flowResponse;
    if (!flowResponse) return;
    updateFlow(flowResponse);
    setPagesBehind(count => count - 1);
  };

  useConfirmAbandonDecisionSupport(
    AnalyticsSource.DECISION_SUPPORT_FORM,
    Boolean(flowSessionId) && !isFlowFinished,
    pagesBehind > 0 || isBusy,
    () => sendAbandon({ variables: { flowSessionId } }).catch(noResponse),
    stepBack,
  );

  return { submit, isBusy, isSteppingBack, hasStartFailed };
};
