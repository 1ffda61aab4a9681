import { useNavigation } from '@react-navigation/native';
import { AmwellMessagingModule } from '@wren/device';
import { useWrite } from '@wren/mobile-ui';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useDialog } from '#/core/dialogs';
import { useRouteParams } from '#/core/routing';
import { useToasts } from '#/core/toasts';
import { folderSubject } from '#/screens/mailbox/folderSubject';
import { useErrorToast } from '#/screens/mailbox/useErrorToast';
import { DeleteDialog } from './DeleteDialog';

/** Returns a function that asks whether to delete the open message, and then does. */
export const useDeletion = (goBack: () => void) => {
  const { hash, mailbox } = useRouteParams<'SecureMessagingMessage'>();
  const { t } = useTranslation('screen-SecureMessagingMessage');
  const navigation = useNavigation();
  const { showDialog, hideCurrentDialog, removeDialog } = useDialog();
  const { showToast } = useToasts();
  const showError = useErrorToast();
  const { write } = useWrite(folderSubject(mailbox));
  const question = useRef('');

  // The question belongs to this message.
  useEffect(
    () => navigation.addListener('blur', () => removeDialog(question.current)),
    [navigation, removeDialog],
  );

  return (subject: string) => {
    const { deleteInboxMessage, deleteSentMessage } = AmwellMessagingModule;
    const deleteMessage = () =>
      write(() => (mailbox === 'inbox' ? deleteInboxMessage : deleteSentMessage)(hash), {
        onDone: () => {
          removeDialog(question.current);
          showToast({ content: t('messageDeleted'), icon: 'check' });
        },
        onFailure: (error, hasLeft) => {
          const reason = (error as Error).message;
          showError(hasLeft ? new Error(t('messageNotDeleted', { subject, reason })) : error);
        },
        goOn: goBack,
      });
    question.current = showDialog({
      content: <DeleteDialog onConfirm={deleteMessage} onCancel={hideCurrentDialog} />,
    });
  };
};
