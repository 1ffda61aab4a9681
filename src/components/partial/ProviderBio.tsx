import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Divider, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { ClampedText } from './ClampedText';

interface Provider {
  greeting?: string | null;
  schoolName?: string | null;
  /** A year, or a timestamp in milliseconds. */
  graduatingYear?: string | null;
  boardCertificates?: string[] | null;
  yearsExperience?: number | null;
  spokenLanguages?: string[] | null;
}

const GREETING_LINES = 3;

/** A graduation year is stored as the start of that year in UTC. */
const yearOf = (graduatingYear: string) =>
  graduatingYear.length === 4 ? graduatingYear : new Date(Number(graduatingYear)).getUTCFullYear();

const Title = ({ children }: { children: string }) => (
  <Text variant="body2Bold" color="textSecondary" role="heading">
    {children}
  </Text>
);

const Qualification = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.qualification}>
    <Text variant="body2" color="textSecondary">
      {label}
    </Text>
    {children}
  </View>
);

/** A provider's biography and credentials. */
export const ProviderBio = ({ provider }: { provider?: Provider | null }) => {
  const { t } = useTranslation('partial-ProviderBio');
  const { greeting, schoolName, graduatingYear, yearsExperience } = provider ?? {};
  const certificates = provider?.boardCertificates ?? [];
  const languages = provider?.spokenLanguages ?? [];

  return (
    <View style={styles.bio}>
      <Title>{t('bio.title')}</Title>
      <View style={styles.greeting}>
        <ClampedText numberOfLines={GREETING_LINES} readMore={t('bio.readMore')} close={t('bio.close')}>
          {greeting ?? ''}
        </ClampedText>
      </View>
      <Divider marginVertical="expanded" />
      <Title>{t('qualifications.title')}</Title>
      {schoolName && graduatingYear && (
        <Qualification label={t('qualifications.professionalEducation')}>
          <Text variant="body1Bold">{`${schoolName} ${yearOf(graduatingYear)}`}</Text>
        </Qualification>
      )}
      {certificates.length > 0 && (
        <Qualification label={t('qualifications.boardCertification')}>
          {certificates.map(certificate => (
            <Text key={certificate} variant="body1Bold">
              {certificate}
            </Text>
          ))}
        </Qualification>
      )}
      {yearsExperience && yearsExperience > 0 && yearsExperience < 100 ? (
        <Qualification label={t('qualifications.yearsExperience')}>
          <Text variant="body1Bold">
            {`${yearsExperience} ${yearsExperience === 1 ? t('qualifications.year') : t('qualifications.years')}`}
          </Text>
        </Qualification>
      ) : null}
      <Divider marginVertical="expanded" />
      {languages.length > 0 && (
        <>
          <Title>{t('languages.title')}</Title>
          <Text>{languages.join(', ')}</Text>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bio: { paddingBottom: spacing.expanded },
  greeting: { marginTop: 12 },
  qualification: { marginTop: 12 },
});
