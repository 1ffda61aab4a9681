import {
  Banner,
  getBorderRadiusFromToken,
  getSpaceFromToken,
  SafeHtml,
  themedStyles,
  useTheme,
  WuiText,
} from '@wren/mobile-ui';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Divider } from '../../../chrome';
import { AppContextType, useApp } from '../../../contract';
import { Modal } from '../../../panels';
import { SvgAssets } from '../../../pictures';

const Section = ({ heading, children }: { heading: string; children: ReactNode }) => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View style={styles.section}>
      <WuiText role="heading" text={heading} textVariant="font-subheading-1" />
      {children}
    </View>
  );
};

export const Instructions = ({ text, isTinted }: { text: string; isTinted: boolean }) => {
  const { t } = useTranslation('medications');
  const isKestrel = useApp().appContext === AppContextType.kestrel;
  const styles = getStylesWithTheme(useTheme().theme);
  const instructions = <WuiText text={text} />;
  return (
    <Section heading={t('instructions')}>
      {isTinted ? (
        <Banner containerStyle={[styles.tinted, isKestrel && styles.rounder]}>{instructions}</Banner>
      ) : (
        instructions
      )}
    </Section>
  );
};

export const ProviderNote = ({ providerNote }: { providerNote: string }) => {
  const { t } = useTranslation('medications');
  const isWren = useApp().appContext === AppContextType.wren;
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View style={[styles.tinted, styles.note]}>
      {isWren ? <SvgAssets.ProviderAvatarPlaceholderWren /> : <SvgAssets.ProviderAvatarPlaceholderKestrel />}
      <View style={styles.noteTexts}>
        <WuiText role="heading" text={t('providerNote')} textVariant="font-subheading-1" />
        <SafeHtml html={providerNote} maxFontSizeMultiplier={1.33} />
      </View>
    </View>
  );
};

export const TransferHint = () => {
  const { t } = useTranslation('medications');
  const isKestrel = useApp().appContext === AppContextType.kestrel;
  const styles = getStylesWithTheme(useTheme().theme);
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <Modal
        icon={SvgAssets.HouseArrow}
        title={t('prescriptionModal.title')}
        description={t('prescriptionModal.description')}
        visible={isVisible}
        onClose={() => setIsVisible(false)}
      />
      <Divider />
      <WuiText
        text={t('needToTransferPrescription')}
        onPress={() => setIsVisible(true)}
        style={[styles.transfer, isKestrel && styles.link]}
      />
    </>
  );
};

export const Refills = () => {
  const { t } = useTranslation('medications');
  const isKestrel = useApp().appContext === AppContextType.kestrel;
  return (
    <Section heading={t('refills')}>
      <WuiText text={t(isKestrel ? 'requestRefillKestrel' : 'requestRefillWren')} />
    </Section>
  );
};

const getStylesWithTheme = themedStyles(({ border, colors, spacing }) =>
  StyleSheet.create({
    section: { gap: getSpaceFromToken(spacing['space-40']) },
    tinted: {
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-60']),
      backgroundColor: colors['color-background-surface-info-secondary-default'],
    },
    rounder: { borderRadius: getBorderRadiusFromToken(border.radius['border-radius-80']) },
    note: {
      flexDirection: 'row',
      padding: getSpaceFromToken(spacing['space-80']),
      gap: getSpaceFromToken(spacing['space-60']),
    },
    noteTexts: { flex: 1, gap: getSpaceFromToken(spacing['space-20']) },
    transfer: { paddingVertical: getSpaceFromToken(spacing['space-60']), textDecorationLine: 'underline' },
    link: { color: colors['color-text-link-default'] },
  }),
);
