import { useNavigation } from '@react-navigation/native';
import { AmwellMessagingModule, withinTime } from '@wren/device';
import { sendOnce, UnclearError, useWrite } from '@wren/mobile-ui';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { jump } from '#/core/routing';
import { useAmwellMessaging } from '#/core/telehealth/amwellMessaging';
import { useToasts } from '#/core/toasts';
import { folderSubject } from '#/screens/mailbox/folderSubject';
import { useErrorToast } from '#/screens/mailbox/useErrorToast';
import { findSent } from './findSent';
import { useUnsentDraft } from './useUnsentDraft';

const LONGEST_READ = 2000;

/** Sends the draft, as a reply or as a new message, and leaves the composer. */
export const useSend = () => {
  const { t } = useTranslation('screen-SecureMessagingComposer-Editor');
  const navigation = useNavigation();
  const composer = navigation.getParent();
  const { showToast } = useToasts();
  const { showError, hideError } = useErrorToast();
  const {
    recipientName,
    recipientHash,
    topicHash,
    replyToMessageHash,
    subject,
    body,
    dropContent,
    ...draft
  } = useAmwellMessaging();
  const input = useUnsentDraft();
  const { write, isWriting } = useWrite(folderSubject('sent'));

  // A message on its way is no longer a draft: the composer may open again before the answer, for another one.
  const drop = useEffectEvent(() => dropContent(input.values));
  useEffect(
    () => (isWriting ? navigation.addListener('beforeRemove', () => drop()) : undefined),
    [isWriting, navigation],
  );

  const leaveComposer = () => {
    if (replyToMessageHash) jump(['ModalStack', 'SecureMessagingStack', 'SecureMessagingMailboxStack']);
    else composer?.goBack();
  };

  const handlePressSend = () => {
    hideError();
    const { includeHealthSummary, attachment } = draft;
    const content = [subject ?? '', body ?? '', includeHealthSummary, attachment?.uri ?? null] as const;
    const send = async () => {
      if (replyToMessageHash) await AmwellMessagingModule.sendReply(replyToMessageHash, ...content);
      else await AmwellMessagingModule.sendMessage(recipientHash ?? '', topicHash ?? '', ...content);
      return true;
    };
    const sendUnlessSent = () =>
      // Restored text may be sent under another topic.
      sendOnce(JSON.stringify([recipientHash, replyToMessageHash, content]), {
        readBefore: () => withinTime(LONGEST_READ, findSent(content[0])).catch(() => undefined),
        send,
        find: async before => {
          const found = await findSent(content[0]);
          if (found.length > 0 && !before) throw new Error('One of them may be older');
          return found.some(hash => !before?.includes(hash)) || undefined;
        },
      });

    return write(sendUnlessSent, {
      input,
      onDone: () => {
        dropContent(input.values);
        showToast({ content: t(replyToMessageHash ? 'replySent' : 'messageSent'), icon: 'check' });
      },
      onFailure: (error, hasLeft) => {
        if (error instanceof UnclearError)
          return showError(new Error(t('sendingUnclear', { recipientName })));
        if (!hasLeft) return showError(error);
        const reason = (error as Error).message;
        showError(new Error(t('messageNotSent', { recipientName, reason })));
      },
      goOn: leaveComposer,
    });
  };

  return { handlePressSend, isSending: isWriting };
};
