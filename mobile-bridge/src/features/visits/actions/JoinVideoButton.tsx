/*
 * Fetches the link to a visit's video call and offers it as a button. Pressing the button records
 * the join and then opens the page through the host or the visits navigator.
 */
import { useTranslation } from 'react-i18next';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../../analytics';
import { SvgAssets } from '../../../pictures';
import { useVisitsFeatureData } from '../useVisitsFeatureData';
import { LinkButton } from './LinkButton';
import { useOpenVisitsPage } from './useOpenVisitsPage';
import { useTelehealthDeepLink } from './useTelehealthDeepLink';

/** Opens the video visit, if the host supports it. */
export const JoinVideoButton = ({ appointmentId }: { appointmentId: number }) => {
  const { t } = useTranslation('visits');
  const recordEvent = useAnalytics();
  const openPage = useOpenVisitsPage();
  const { virtualJoinEnabled } = useVisitsFeatureData();
  // This hook must stay above the early return, since React needs the same hooks in the same order
  // on every render.
  const { data, error, loading } = useTelehealthDeepLink(appointmentId);

  // An undefined setting counts as off, so the button appears only once the feature data says
  // true.
  if (virtualJoinEnabled !== true) return null;
  return (
    <LinkButton
      text={t('upcomingVisits.joinVideoButton')}
      icon={SvgAssets.CameraOutlinedWhite}
      loading={loading}
      link={error ? null : data?.deepLink}
      problem={t('upcomingVisits.videoLinkError')}
      onPress={link => {
        recordEvent(AnalyticEventName.schedulerJoinVideoVisit, { source: AnalyticSegmentSource.myVisits });
        openPage(link);
      }}
    />
  );
};
