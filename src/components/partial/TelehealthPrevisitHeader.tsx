import { crashLog } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { AnalyticsUserFlow } from '../../core/analytics/interactionEvents';
import { pressReporter } from '../../core/analytics/pressReporter';
import { useDialog } from '../../core/dialogs';
import { jump, type Routes } from '../../core/routing';
import { IconButton } from '../base';
import { Dialog } from '../dialog/Dialog';
import { BackButtonHeader, type BackButtonHeaderProps } from './BackButtonHeader';

interface TelehealthPrevisitHeaderProps extends BackButtonHeaderProps {
  analyticsSource: keyof Routes;
}

/** The header of the steps before a video visit: back goes one step, the cross leaves them all after a question. */
export const TelehealthPrevisitHeader = ({ analyticsSource, ...rest }: TelehealthPrevisitHeaderProps) => {
  const { t } = useTranslation('partial-Dialog');
  const { t: tCommon } = useTranslation();
  const { showDialog, hideCurrentDialog } = useDialog();
  const reportPress = pressReporter(AnalyticsUserFlow.GET_VIRTUAL_URGENT_CARE, analyticsSource);

  const exit = () => {
    reportPress('Yes, exit flow');
    crashLog.log('Exit flow');
    void hideCurrentDialog();
    jump('Dashboard');
  };

  const stay = () => {
    reportPress("No, I'll stay");
    void hideCurrentDialog();
  };

  const ask = () => {
    reportPress('Close (icon)');
    showDialog({
      content: (
        <Dialog
          title={t('title')}
          subTitle={t('subtitle')}
          confirmLabel={t('confirmLabel')}
          onConfirm={exit}
          cancelLabel={t('cancelLabel')}
          onCancel={stay}
        />
      ),
    });
  };

  return (
    <BackButtonHeader
      {...rest}
      accessoryView={
        <IconButton
          icon="x"
          size="small"
          variant="secondary"
          aria-label={tCommon('accessibility.close')}
          onPress={ask}
        />
      }
    />
  );
};
