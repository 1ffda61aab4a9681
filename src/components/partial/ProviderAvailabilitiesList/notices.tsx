import type { ReactNode } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { Button, Flex, Text, TextDivider } from '#/components/base';
import { useAppointmentBooking } from '#/core/booking/appointmentBooking';
import { searchWindow } from '#/core/booking/searchDates';
import { jump } from '#/core/routing';
import { selectors } from '#/core/store/auth';

export type ReportPress = (buttonName: string) => void;

interface WindowTextProps {
  i18nKey:
    | 'myProvider.noAvailability.message'
    | 'noResults.singleProvider.large.subtitle'
    | 'noResults.multipleProviders.small.subtitle';
  minStartDate?: string | null;
}

/** A translated text with the search's first and last day interpolated. */
export const WindowText = ({ i18nKey, minStartDate }: WindowTextProps) => {
  const { t } = useTranslation('partial-ProviderAvailabilitiesList');
  const { startDate, endDate } = searchWindow(minStartDate);

  return (
    <Trans
      t={t}
      i18nKey={i18nKey}
      values={{ startDate, endDate }}
      components={{ bold: <Text variant="body1Bold" color="textSecondary" /> }}
    />
  );
};

interface SmallNoticeProps {
  title: string;
  subtitle: ReactNode;
  ctaText: string;
  onPressCta: () => void;
}

/** The empty state of one section of the list. */
export const SmallNotice = ({ title, subtitle, ctaText, onPressCta }: SmallNoticeProps) => (
  <Flex gap={4}>
    <Text variant="title3" role="heading" textAlign="center">
      {title}
    </Text>
    <Text color="textSecondary" textAlign="center">
      {subtitle}
    </Text>
    <Button variant="tertiary" title={ctaText} onPress={onPressCta} />
  </Flex>
);

/** Offers virtual urgent care in place of a visit, if the questionnaire allowed it. */
export const VirtualCareAlternative = ({ reportPress }: { reportPress: ReportPress }) => {
  const { t } = useTranslation('partial-ProviderAvailabilitiesList');
  const { enableUrgentCare, isEstablishedPatient } = useAppointmentBooking();
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  if (!enableUrgentCare) return null;

  const openVirtualCare = () => {
    reportPress('Get virtual urgent care');
    jump(isSignedIn ? 'TelehealthProviders' : 'OnboardingSignIn');
  };

  return (
    <>
      <TextDivider label={t('or')} />
      <Button
        variant="tertiary"
        title={t(isEstablishedPatient ? 'virtualUrgentCare' : 'virtualUrgentCareInstead')}
        onPress={openVirtualCare}
      />
    </>
  );
};
