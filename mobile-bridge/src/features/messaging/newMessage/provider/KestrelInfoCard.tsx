import { getSpaceFromToken, useTheme, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { usePatientAttributionData } from '../../../../queries';
import { isKestrelOnlyPatient, isOrioleAndKestrelPatient } from '../../../../queries/patientType';
import { KestrelSupportLink } from '../page/infoCards';

export const KestrelInfoCard = ({ initiatedSource }: { initiatedSource: string }) => {
  const { t } = useTranslation('messaging');
  const { spacing } = useTheme().theme;
  const { data } = usePatientAttributionData();
  const isKestrelOnly = isKestrelOnlyPatient(data);

  if (!isKestrelOnly && !isOrioleAndKestrelPatient(data)) return null;
  return (
    <View
      style={{
        gap: getSpaceFromToken(spacing['space-40']),
        paddingVertical: getSpaceFromToken(spacing['space-40']),
      }}
    >
      <WuiText>
        {t('kestrelInfoCard.medicalEmergencyNote')}
        <KestrelSupportLink initiatedSource={initiatedSource} />
      </WuiText>
      {isKestrelOnly && (
        <>
          <WuiText
            role="heading"
            text={t('kestrelInfoCard.yourProviders')}
            textVariant="font-heading-4"
            style={{ marginTop: getSpaceFromToken(spacing['space-80']) }}
          />
          <WuiText text={t('kestrelInfoCard.estimatedResponseTime')} />
        </>
      )}
    </View>
  );
};
