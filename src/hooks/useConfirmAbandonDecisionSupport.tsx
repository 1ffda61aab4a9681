import { type NavigationAction, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ExitDialog } from '#/components/dialog/ExitDialog';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { useAppointmentBooking } from '#/core/booking/appointmentBooking';
import { useDialog } from '#/core/dialogs';

const TIME_LISTS = [AnalyticsSource.PROVIDER_AVAILABILITY_SEARCH, AnalyticsSource.PROVIDER_AVAILABILITIES];

/**
 * Android's back button and the escape gesture have no `source`; treat them as coming from the guarded
 * screen.
 */
const requestOf = ({ type, source }: NavigationAction, guardedKey: string) => {
  if (type === 'POP_TO_TOP') return 'close';
  if (type !== 'GO_BACK') return undefined;
  const sender = source ?? guardedKey;
  if (sender.includes(AnalyticsSource.DECISION_SUPPORT_FORM)) return 'formBack';
  return TIME_LISTS.some(name => sender.includes(name)) ? 'close' : undefined;
};

/**
 * Guards the focused screen of an open flow session against being left by accident. Closing asks for
 * confirmation, the form's Back goes back a page or leaves at once, and any other removal is blocked. Returns
 * whether the patient is being asked: until they have answered, the flow must not move on.
 */
export const useConfirmAbandonDecisionSupport = (
  source: AnalyticsSource,
  enabled = true,
  onExit?: () => void,
  /** Goes back a page; returns false if it can't. */
  onFormBack?: () => boolean,
) => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const { showDialog, removeDialog } = useDialog();
  const { loading: isReserving } = useAppointmentBooking();
  const isConfirmed = useRef(false);
  const dialogId = useRef<string>(undefined);
  const [isAsking, setIsAsking] = useState(false);
  // The flow can finish while the dialog is open.
  const isGuarding = enabled || isAsking;
  const reportPress = pressReporter(AnalyticsUserFlow.SCHEDULE_VISIT, source);

  const closeDialog = () => {
    if (dialogId.current) removeDialog(dialogId.current);
    setIsAsking(false);
  };

  const exit = () => {
    if (isConfirmed.current) return;
    isConfirmed.current = true;
    if (navigation.canGoBack()) navigation.goBack();
    onExit?.();
  };

  const ask = () => {
    reportPress('Close (icon)');
    // A double press must not queue the dialog twice.
    closeDialog();
    setIsAsking(true);
    dialogId.current = showDialog({
      content: <ExitDialog reportPress={reportPress} onClose={closeDialog} onExit={exit} />,
    });
  };

  const guard = useEffectEvent((action: NavigationAction, refuse: () => void) => {
    if (isConfirmed.current || !navigation.isFocused()) return;
    const request = requestOf(action, key);
    if (request === 'formBack' && !onFormBack?.()) return onExit?.();
    // The reservation itself may lead home, if the patient has booked this time already.
    if (!request && isReserving) return;
    refuse();
    if (request === 'close') ask();
  });
  const withdrawQuestion = useEffectEvent(closeDialog);

  useEffect(() => {
    if (!isGuarding) return;
    const stopListening = navigation.addListener('beforeRemove', event => {
      // `useWrite` holds it until the server has responded, and then repeats it.
      if (!event.defaultPrevented) guard(event.data.action, () => event.preventDefault());
    });
    // A notification can open another screen while the dialog is open.
    const stopWatching = navigation.addListener('blur', () => withdrawQuestion());
    return () => {
      stopListening();
      stopWatching();
      withdrawQuestion();
    };
  }, [isGuarding, navigation]);

  return isAsking;
};
