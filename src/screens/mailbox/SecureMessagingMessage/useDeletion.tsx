import { AmwellMessagingModule } from '@wren/device';
import { sendOnce, UnclearError, useWrite } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { Dialog } from '#/components/dialog/Dialog';
import { useScreenDialog } from '#/core/dialogs';
import { useLiveContent } from '#/core/dialogs/useLiveContent';
import { useGoBack, useRouteParams } from '#/core/routing';
import { useToasts } from '#/core/toasts';
import { folderSubject } from '#/screens/mailbox/folderSubject';
import { readFolder } from '#/screens/mailbox/readFolder';
import { useErrorToast } from '#/screens/mailbox/useErrorToast';

/** More than a folder holds. */
const ALL = 1000;

/** Returns a function that asks whether to delete the open message, and then does. */
export const useDeletion = (subject: string) => {
  const { hash, mailbox } = useRouteParams<'SecureMessagingMessage'>();
  const { t } = useTranslation('screen-SecureMessagingMessage');
  const goBack = useGoBack();
  const { showDialog, hideDialog } = useScreenDialog();
  const { showToast } = useToasts();
  const { showError, hideError } = useErrorToast();
  const { write, isWriting } = useWrite(folderSubject(mailbox));

  const deleteMessage = () => {
    hideError();
    const { deleteInboxMessage, deleteSentMessage } = AmwellMessagingModule;
    const deleteOnce = () =>
      sendOnce(`delete message ${hash}`, {
        send: async () => {
          await (mailbox === 'inbox' ? deleteInboxMessage : deleteSentMessage)(hash);
          return true;
        },
        find: async () =>
          !(await readFolder(mailbox, 0, ALL)).some(entry => entry.hash === hash) || undefined,
      });

    void write(deleteOnce, {
      onDone: () => {
        hideDialog();
        showToast({ content: t('messageDeleted'), icon: 'check' });
      },
      onFailure: (error, hasLeft) => {
        if (error instanceof UnclearError) return showError(new Error(t('deletionUnclear', { subject })));
        const reason = (error as Error).message;
        showError(hasLeft ? new Error(t('messageNotDeleted', { subject, reason })) : error);
      },
      goOn: goBack,
    });
  };

  const question = useLiveContent(
    <Dialog
      title={t('deleteDialog.title')}
      confirmLabel={t('deleteDialog.confirmButton')}
      onConfirm={deleteMessage}
      cancelLabel={t('deleteDialog.cancelButton')}
      onCancel={hideDialog}
      isBusy={isWriting}
    />,
  );

  return () => showDialog({ content: question });
};
