import { UnclearError, useToast, useWrite, WuiIcon } from '@wren/mobile-ui';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { LayoutChangeEvent } from 'react-native';
import { AppContextType, useApp } from '../../../contract';
import { SvgAssets } from '../../../pictures';
import { BottomSheetMessageSendFailure } from '../support/sheets';
import { useMessagingEvent } from '../useMessagingEvent';
import type { useDraft } from './useDraft';

const FAILURES_BEFORE_SHEET = 3;

interface Message {
  /** Resolves with whether the service accepted the message. */
  request: () => Promise<boolean>;
  draft: Pick<ReturnType<typeof useDraft>, 'input' | 'clear'>;
  /** For a patient who has left the page: says which message has failed. */
  failureText: string;
  /** Opens the next page. */
  goOn?: () => void;
}

/**
 * Shared by every screen that sends a message. `send` sends it and tells the patient what became of it. The screen
 * renders `failureSheet`, and gives `onFooterLayout` to the view around its button, so that the notice of a failure
 * doesn't cover that.
 */
export const useSendOutcome = (segments: Record<string, string>, subject?: string) => {
  const { t } = useTranslation('messaging');
  const isKestrel = useApp().appContext === AppContextType.kestrel;
  const toast = useToast();
  const recordEvent = useMessagingEvent();
  const failures = useRef(0);
  const footerHeight = useRef(0);
  const { write, isWriting } = useWrite(subject);
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  const send = ({ request, draft, failureText, goOn }: Message) => {
    const sendMessage = async () => {
      toast.hideAll();
      recordEvent('clickSendMessage', segments);
      if (!(await request())) throw new Error('The service hasn’t accepted the message');
    };
    const onDone = () => {
      recordEvent('composeMessageSent', segments);
      failures.current = 0;
      draft.clear();
      toast.show(t(isKestrel ? 'messageSentToastTextKestrel' : 'messageSentToastTextWren'));
    };
    const onFailure = (error: unknown, hasLeft: boolean) => {
      const isUnclear = error instanceof UnclearError;
      recordEvent('errorSendFailure', segments);
      failures.current += 1;
      if (!hasLeft && failures.current >= FAILURES_BEFORE_SHEET) return setIsSheetOpen(true);
      const failure = hasLeft ? failureText : t('messageFailedToSendPleaseTryAgain');
      toast.show(isUnclear ? t('sendingUnclear') : failure, {
        icon: <WuiIcon.Simple src={SvgAssets.AlertTriangle} iconSize="size-20" />,
        footerHeight: hasLeft ? 0 : footerHeight.current,
      });
    };
    return write(sendMessage, { input: draft.input, onDone, onFailure, goOn });
  };

  return {
    send,
    isSending: isWriting,
    onFooterLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      footerHeight.current = nativeEvent.layout.height;
    },
    failureSheet: (
      <BottomSheetMessageSendFailure isOpen={isSheetOpen} handleClose={() => setIsSheetOpen(false)} />
    ),
  };
};
