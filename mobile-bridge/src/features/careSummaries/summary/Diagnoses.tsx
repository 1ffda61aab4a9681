import { getSpaceFromToken, useTheme, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { formatDate } from '../../../formats';
import type { Encounter } from './encounter.serviceLayer';
import { Section } from './Section';

export const Diagnoses = ({
  encounter: { provider, encounterDate, diagnoses },
}: {
  encounter: Encounter;
}) => {
  const { t } = useTranslation('careSummaries');
  const { spacing } = useTheme().theme;
  const paragraph = { marginBottom: getSpaceFromToken(spacing['space-40']) };
  const providerName = provider?.displayName ?? t('namePlaceholder');
  const date = formatDate(encounterDate ?? '', 'EEEE MMM d, yyyy') ?? '-';

  return (
    <Section heading="Your visit">
      <WuiText text={t('visitTitle', { providerName, date })} style={paragraph} />
      <WuiText text={t('visitDescription')} style={paragraph} />
      {diagnoses?.map(({ diagnosisId, description }, at) => (
        <WuiText key={diagnosisId} text={`${at + 1}. ${description ?? ''}`} />
      ))}
    </Section>
  );
};
