import { useNavigation } from '@react-navigation/native';
import { AmwellMessagingModule } from '@wren/device';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { jump } from '#/core/routing';
import { useAmwellMessaging } from '#/core/telehealth/amwellMessaging';
import { useToasts } from '#/core/toasts';
import { useErrorToast } from '#/screens/mailbox/useErrorToast';

/** Sends the draft, as a reply or as a new message, and leaves the composer. */
export const useSend = () => {
  const { t } = useTranslation('screen-SecureMessagingComposer-Editor');
  const composer = useNavigation().getParent();
  const { showToast } = useToasts();
  const showError = useErrorToast();
  const { recipientHash, topicHash, replyToMessageHash, subject, body, includeHealthSummary, attachment } =
    useAmwellMessaging();
  const [isSending, setSending] = useState(false);

  const leaveComposer = () => {
    // The patient may have closed the composer while the message was sending.
    if (!composer?.isFocused()) return;
    if (replyToMessageHash) jump(['ModalStack', 'SecureMessagingStack', 'SecureMessagingMailboxStack']);
    else composer.goBack();
  };

  const handlePressSend = async () => {
    const content = [subject ?? '', body ?? '', includeHealthSummary, attachment?.uri ?? null] as const;
    setSending(true);
    try {
      if (replyToMessageHash) await AmwellMessagingModule.sendReply(replyToMessageHash, ...content);
      else await AmwellMessagingModule.sendMessage(recipientHash ?? '', topicHash ?? '', ...content);
      leaveComposer();
      showToast({ content: t(replyToMessageHash ? 'replySent' : 'messageSent'), icon: 'check' });
    } catch (error) {
      showError(error);
    } finally {
      setSending(false);
    }
  };

  return { handlePressSend, isSending };
};
