import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { FormFrame } from '#/components/forms/FormFrame';
import { BottomButtons } from '#/components/partial';
import { isAndroid } from '#/core/platform';
import { useToasts } from '#/hooks';
import { DecisionSupportKickout } from './DecisionSupportKickout';
import { DecisionSupportProvider, useDecisionSupport } from './DecisionSupportProvider';
import { QuestionPage } from './QuestionPage';
import { useFlowSession } from './useFlowSession';
import { useOpenTimes } from './useOpenTimes';

const DecisionSupport = () => {
  const { t } = useTranslation('screen-DecisionSupportForm');
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { showToast } = useToasts();
  const flow = useDecisionSupport();
  const { submit, isBusy, isSteppingBack, hasFailed, isAskedToExit } = useFlowSession();
  const openTimes = useOpenTimes();
  const isBookable = flow.isFlowFinished && !flow.finishedDueToKickout && !flow.hasValidationErrors;

  // In an effect, so that the exit guard is off by then; only while focused, or going back would close
  // another screen.
  const mustLeave = isFocused && !isBusy && !isAskedToExit && (isBookable || hasFailed);
  const leave = useEffectEvent(() => {
    navigation.goBack();
    if (isBookable) openTimes();
    else showToast({ content: t('startError'), type: 'error' });
  });
  useEffect(() => {
    if (mustLeave) leave();
  }, [mustLeave]);

  if (flow.isFlowFinished && flow.finishedDueToKickout)
    return <DecisionSupportKickout kickoutMessage={flow.kickoutMessage} />;

  const isLoading = !flow.flowSessionId || isSteppingBack || isBookable;
  const continueButton = {
    title: t('continue'),
    isDisabled: isLoading || isBusy || !flow.canSubmit,
    isLoading: isBusy,
    onPress: submit,
  };

  return (
    // The key remounts the form for each page received, even a rejected one, resetting scroll and fields.
    <FormFrame
      key={flow.pageKey}
      extraScrollHeight={isAndroid ? 100 : 50}
      bottomBar={<BottomButtons primary={continueButton} />}
    >
      {isLoading ? <ScreenSpinner /> : <QuestionPage disabled={isBusy} />}
    </FormFrame>
  );
};

/** Runs one questionnaire, ending in the slot list or a kickout. */
export const DecisionSupportFormWithProvider = () => (
  <DecisionSupportProvider>
    <DecisionSupport />
  </DecisionSupportProvider>
);
