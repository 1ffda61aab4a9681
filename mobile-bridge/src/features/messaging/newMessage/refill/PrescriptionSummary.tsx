import { getSpaceFromToken, themedStyles, useTheme, WuiText } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { Medication } from '../../../medications/useMedications';
import { quantityText } from './quantityText';

const Part = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <View style={getStylesWithTheme(useTheme().theme).part}>
    <WuiText role="heading" text={heading} textVariant="font-subheading-1" />
    {children}
  </View>
);

/** What is to be refilled. */
export const PrescriptionSummary = ({ name, medication }: { name: string; medication: Medication }) => {
  const { t } = useTranslation('messaging');
  const styles = getStylesWithTheme(useTheme().theme);
  const quantity = quantityText(medication);

  return (
    <>
      <Part heading={t('reviewPrescription.medicationName')}>
        <WuiText text={name} />
        {typeof medication.refillsAllowed === 'number' && (
          <WuiText text={`${medication.refillsAllowed} refills prescribed`} style={styles.secondary} />
        )}
      </Part>
      {quantity && (
        <Part heading={t('reviewPrescription.medicationQuantity')}>
          <WuiText text={quantity} />
        </Part>
      )}
    </>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    part: { gap: getSpaceFromToken(spacing['space-40']) },
    secondary: { color: colors['color-text-secondary'] },
  }),
);
