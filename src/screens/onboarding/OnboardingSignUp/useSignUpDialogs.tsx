/*
 * Builds the dialogs that explain a failed sign-up and returns one function for each. They share
 * `show`, which puts a modal on the screen, and two of them also offer a login as the cancel
 * action. The e-mail and record dialogs report themselves to analytics before they appear.
 */
import { interactionAnalytics } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { Dialog } from '#/components/dialog';
import type { DialogProps } from '#/components/dialog/Dialog';
import { AnalyticsEvent, AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { useScreenDialog } from '#/core/dialogs';
import { jump } from '#/core/routing';
import { settings } from '#/core/settings';
import { actions } from '#/core/store/auth';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';

/**
 * The event isn't awaited, so the dialog doesn't wait for analytics. Callers pass fixed English
 * titles, which keeps the reports independent of the app's language.
 */
const reportDialog = (modal_name: AnalyticsSource, modal_title: string) =>
  void interactionAnalytics.logEvent(AnalyticsEvent.APP_MODAL_VIEW, {
    user_flow: AnalyticsUserFlow.ONBOARDING_NEW,
    modal_name,
    modal_title,
  });

/** The sign-up's error dialogs. The form stays mounted behind them. */
export const useSignUpDialogs = () => {
  const { t } = useTranslation('screen-Onboarding-OnboardingSignUp');
  const { showDialog, hideDialog } = useScreenDialog();
  const dispatch = useThunkDispatch();

  // `onConfirm` comes after the spread props, so confirming closes the dialog whatever the caller
  // passed.
  const show = (props: DialogProps) =>
    showDialog({ variant: 'modal', content: <Dialog {...props} onConfirm={hideDialog} /> });

  const showGenericModal = () =>
    show({
      title: t('dialog.errorDialog.title'),
      subTitle: t('dialog.errorDialog.text'),
      confirmLabel: t('dialog.errorDialog.confirm'),
    });

  // The dialog stays up until the login has answered. Without tokens the patient is back on the
  // form, with no jump.
  const login = async () => {
    const tokens = await dispatch(actions.logIn());
    hideDialog();
    if (tokens) jump('Dashboard');
  };

  // The account may already exist here, so a login is offered beside the return to the form.
  const showUnclear = () =>
    show({
      title: t('dialog.unclear.title'),
      subTitle: t('dialog.unclear.text'),
      confirmLabel: t('dialog.errorDialog.confirm'),
      cancelLabel: t('dialog.emailExists.logIn'),
      onCancel: login,
    });

  /** `mayBeOwn`: an earlier try, whose answer was lost, may have created the account. */
  const showEmailInUse = (mayBeOwn: boolean) => {
    reportDialog(AnalyticsSource.MODAL_EMAIL_EXISTS, 'Email already in use');
    show({
      title: t('dialog.emailExists.title'),
      subTitle: t(mayBeOwn ? 'dialog.emailExists.mayBeOwn' : 'dialog.emailExists.text'),
      confirmLabel: t('dialog.emailExists.confirm'),
      cancelLabel: t('dialog.emailExists.logIn'),
      onCancel: login,
    });
  };

  // The back end's reason is shown when there is one. `||` also replaces an empty reason with the
  // general text that names the support mailbox.
  const showRecordMismatch = (reason?: string) => {
    reportDialog(AnalyticsSource.MODAL_EMAIL_NOT_MATCHING_ATHENA, 'Something went wrong');
    show({
      title: t('dialog.somethingWentWrong.title'),
      subTitle: reason || t('dialog.somethingWentWrong.text', { supportMailbox: settings.supportMailbox }),
      confirmLabel: t('dialog.somethingWentWrong.confirm'),
    });
  };

  return { showGenericModal, showUnclear, showEmailInUse, showRecordMismatch };
};
