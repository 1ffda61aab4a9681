/*
 * Requests a link to the visit's forms when it appears, and hands that link to a button that opens
 * it. The optional note about the video link is shown above the button, and the visit's owner
 * decides when it applies.
 */
import { WuiInfoBox } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../../analytics';
import { SvgAssets } from '../../../pictures';
import { LinkButton } from './LinkButton';
import { useCheckInLink } from './useCheckInLink';
import { useOpenVisitsPage } from './useOpenVisitsPage';

interface CheckInButtonProps {
  appointmentId?: number | null;
  departmentId?: number | null;
  buttonVariant?: 'primary' | 'secondary';
  /** Shows a note on when the video link will be available. */
  displayVideoInfoBox?: boolean;
}

/** Opens the forms to fill in before a visit. */
export const CheckInButton = ({
  appointmentId,
  departmentId,
  buttonVariant,
  displayVideoInfoBox = false,
}: CheckInButtonProps) => {
  const { t } = useTranslation('visits');
  const recordEvent = useAnalytics();
  const openPage = useOpenVisitsPage();
  // The ids may be null while the visit is unknown; no request goes out until both are set. If
  // there is an error, the link is withheld from the button even when a URL is present, so an old
  // link can't be opened.
  const { onlineCheckInUrl, error, loading } = useCheckInLink({ appointmentId, departmentId });

  return (
    <>
      {displayVideoInfoBox && (
        <WuiInfoBox
          text={t('upcomingVisits.videoInfoBox')}
          leadingIcon={SvgAssets.CheckmarkOutlined}
          dissmissible={false}
        />
      )}
      <LinkButton
        text={t('upcomingVisits.checkInButton')}
        icon={SvgAssets.Checklist}
        variant={buttonVariant}
        loading={loading}
        link={error ? null : onlineCheckInUrl}
        problem={t('upcomingVisits.checkInLinkError')}
        onPress={link => {
          // The start event is recorded on the press itself, before the page opens, so it doesn't
          // prove that the page loaded.
          recordEvent(AnalyticEventName.schedulerStartVisitForms, { source: AnalyticSegmentSource.myVisits });
          openPage(link);
        }}
      />
    </>
  );
};
