import { getSpaceFromToken, themedStyles, useTheme, WuiIcon, WuiLozenge, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { TitleContainer } from '../../../chrome';
import { dateFormats, formatDate, toSentenceCase } from '../../../formats';
import { SvgAssets } from '../../../pictures';
import type { Encounter } from './encounter.serviceLayer';
import { Section, SectionButton } from './Section';

interface SummaryProps {
  encounter: Encounter;
  isPDFSupported: boolean;
  onPressShare: () => void;
  onViewFullSummary: () => void;
}

export const Summary = ({ encounter, isPDFSupported, onPressShare, onViewFullSummary }: SummaryProps) => {
  const { t } = useTranslation('careSummaries');
  const styles = getStylesWithTheme(useTheme().theme);
  const { encounterDate, encounterType, encounterVisitName, department } = encounter;
  const isVirtual = /virtual/i.test(encounterVisitName ?? '');

  return (
    <Section>
      <TitleContainer horizontalSpacing={false}>
        <View style={styles.titleRow}>
          <WuiText
            role="heading"
            text={t('careSummary')}
            textVariant="font-heading-2"
            style={styles.shrinking}
          />
          {encounterType === 'VISIT' && Boolean(encounterVisitName) && (
            <WuiLozenge
              label={t(isVirtual ? 'virtualVisit' : 'inOfficeVisit')}
              leadingIcon={isVirtual ? SvgAssets.CameraOutlined : SvgAssets.PinWren}
            />
          )}
        </View>
      </TitleContainer>
      <WuiText text={formatDate(encounterDate ?? '', dateFormats.fullDate) ?? ''} />
      {encounterVisitName ? <WuiText text={toSentenceCase(encounterVisitName)} /> : null}
      {!isVirtual && department && (
        <View style={styles.location}>
          <WuiIcon.Simple src={SvgAssets.PinWren} size={16} />
          <WuiText
            text={[
              department.address,
              department.address2,
              department.city,
              department.state,
              department.zipCode,
            ]
              .filter(Boolean)
              .join(', ')}
            textVariant="font-body-2"
            style={styles.address}
          />
        </View>
      )}
      {isPDFSupported && (
        <View style={styles.buttons}>
          <SectionButton text={t('viewFullSummaryPdf')} onPress={onViewFullSummary} />
          <SectionButton text={t('share')} icon={SvgAssets.Share} onPress={onPressShare} />
        </View>
      )}
    </Section>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    titleRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: getSpaceFromToken(spacing['space-40']),
    },
    shrinking: { flexShrink: 1 },
    location: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: getSpaceFromToken(spacing['space-40']),
      marginTop: getSpaceFromToken(spacing['space-40']),
    },
    address: { flexShrink: 1, color: colors['color-text-secondary'] },
    buttons: {
      gap: getSpaceFromToken(spacing['space-80']),
      marginTop: getSpaceFromToken(spacing['space-100']),
    },
  }),
);
