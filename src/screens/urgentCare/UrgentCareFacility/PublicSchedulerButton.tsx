/*
 * Finds the path of the centre's web page from its location ids and opens that page at its
 * scheduler. The button shows progress during the lookup and stays disabled unless an alias is
 * found.
 */
import { webSession } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { Button } from '#/components/base';
import type { Facility } from '#/core/facilities/facility.host';
import { settings } from '#/core/settings';
import { reportPress } from './reportPress';
import { useDrupalLocationPath } from './useDrupalLocationPath';

/** Opens the scheduler on the centre's own web page. */
export const PublicSchedulerButton = ({ facility }: { facility: Facility }) => {
  const { t } = useTranslation('screen-UrgentCareFacility');
  const { data: path, loading } = useDrupalLocationPath(facility.ehrLocationIds ?? []);

  const openScheduler = () => {
    reportPress('Oriole Public scheduler', facility.id);
    // The address below adds its own slash, so a leading one is dropped: `/centres/a` becomes
    // `centres/a`.
    const page = path?.alias?.replace(/^\//, '');
    const address = `${settings.pages.urgentCareSite}/${page}#open-scheduler`;
    webSession.show(address, { showTitle: true }).catch(() => {});
  };

  return (
    <Button
      title={t('oriole.publicSchedulerRedirect')}
      isLoading={loading}
      isDisabled={!path?.alias}
      onPress={openScheduler}
    />
  );
};
