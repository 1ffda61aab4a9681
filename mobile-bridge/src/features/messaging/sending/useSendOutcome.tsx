import { useNavigation } from '@react-navigation/native';
import { useToast, WuiIcon } from '@wren/mobile-ui';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AppContextType, useApp } from '../../../contract';
import { SvgAssets } from '../../../pictures';
import { BottomSheetMessageSendFailure } from '../support/sheets';
import { useMessagingEvent } from '../useMessagingEvent';

const FAILURES_BEFORE_SHEET = 3;

/**
 * Shared by every screen that sends a message. `send` runs a request that resolves with whether the service
 * accepted it, tells the patient, and returns that result. The screen renders `failureSheet`.
 */
export const useSendOutcome = (segments: Record<string, string>) => {
  const { t } = useTranslation('messaging');
  const isKestrel = useApp().appContext === AppContextType.kestrel;
  const navigation = useNavigation();
  const toast = useToast();
  const recordEvent = useMessagingEvent();
  const failures = useRef(0);
  const isUnderWay = useRef(false);
  const [isSending, setIsSending] = useState(false);
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  const send = async (request: () => Promise<boolean>) => {
    // A second press can come before the button renders as disabled.
    if (isUnderWay.current) return false;
    isUnderWay.current = true;
    setIsSending(true);
    recordEvent('clickSendMessage', segments);
    const isSent = await request();
    isUnderWay.current = false;
    setIsSending(false);

    recordEvent(isSent ? 'composeMessageSent' : 'errorSendFailure', segments);
    failures.current = isSent ? 0 : failures.current + 1;
    if (isSent) toast.show(t(isKestrel ? 'messageSentToastTextKestrel' : 'messageSentToastTextWren'));
    // A page that was left during the send can't show its sheet.
    else if (failures.current >= FAILURES_BEFORE_SHEET && navigation.isFocused()) setIsSheetOpen(true);
    else
      toast.show(t('messageFailedToSendPleaseTryAgain'), {
        icon: <WuiIcon.Simple src={SvgAssets.AlertTriangle} iconSize="size-20" />,
      });
    return isSent;
  };

  return {
    send,
    isSending,
    failureSheet: (
      <BottomSheetMessageSendFailure isOpen={isSheetOpen} handleClose={() => setIsSheetOpen(false)} />
    ),
  };
};
