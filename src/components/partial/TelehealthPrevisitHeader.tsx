import { crashLog } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { IconButton } from '#/components/base';
import { ExitDialog } from '#/components/dialog/ExitDialog';
import { AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { useScreenDialog } from '#/core/dialogs';
import { jump, type Routes } from '#/core/routing';
import { BackButtonHeader, type BackButtonHeaderProps } from './BackButtonHeader';

interface TelehealthPrevisitHeaderProps extends BackButtonHeaderProps {
  analyticsSource: keyof Routes;
}

/** The header of the pre-visit steps: back goes one step, close exits the flow after a confirmation. */
export const TelehealthPrevisitHeader = ({ analyticsSource, ...rest }: TelehealthPrevisitHeaderProps) => {
  const { t } = useTranslation();
  const { showDialog, hideDialog } = useScreenDialog();
  const reportPress = pressReporter(AnalyticsUserFlow.GET_VIRTUAL_URGENT_CARE, analyticsSource);

  const exit = () => {
    crashLog.log('Exit flow');
    rest.navigation.popToTop();
    jump('Dashboard');
  };

  const ask = () => {
    reportPress('Close (icon)');
    showDialog({
      content: <ExitDialog reportPress={reportPress} onClose={hideDialog} onExit={exit} />,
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
          aria-label={t('accessibility.close')}
          onPress={ask}
        />
      }
    />
  );
};
