import {
  getBorderRadiusFromToken,
  getSpaceFromToken,
  SafeHtml,
  themedStyles,
  useTheme,
  WuiButton,
  WuiIcon,
  WuiText,
} from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Divider } from '../../../chrome';
import type { Encounter } from './encounter.serviceLayer';
import { Section } from './Section';
import { SvgAssets } from './SvgAssets';

interface ProviderNoteProps {
  encounter: Encounter;
  /** A part of the care summary failed to load, which may be the instructions. */
  isIncomplete: boolean;
  goToMessages: () => void;
}

export const ProviderNote = ({ encounter, isIncomplete, goToMessages }: ProviderNoteProps) => {
  const { t } = useTranslation('careSummaries');
  const styles = getStylesWithTheme(useTheme().theme);
  const { provider, patientGoals } = encounter;

  return (
    <Section heading="Instructions">
      <View style={styles.box}>
        <View style={styles.provider}>
          <WuiIcon.Simple src={SvgAssets.DefaultProviderIcon} size={40} />
          <View style={styles.names}>
            <WuiText text={provider?.displayName ?? ''} textVariant="font-subheading-1" />
            {provider?.specialty ? <WuiText text={provider.specialty} textVariant="font-body-2" /> : null}
          </View>
        </View>
        <SafeHtml
          html={patientGoals?.patientInstructions ?? t(isIncomplete ? 'errorTitle' : 'providerNoteDefault')}
          maxFontSizeMultiplier={1.33}
        />
        <Divider style={styles.divider} />
        <WuiText text={t('haveAquestion')} textVariant="font-body-2" />
        <View style={styles.button}>
          <WuiButton
            text={t('sendAmessage')}
            buttonVariant="secondary"
            buttonSize="small"
            onPress={goToMessages}
          />
        </View>
      </View>
    </Section>
  );
};

const getStylesWithTheme = themedStyles(({ border, colors, spacing }) =>
  StyleSheet.create({
    box: {
      padding: getSpaceFromToken(spacing['space-80']),
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-20']),
      backgroundColor: colors['color-background-surface-info-secondary-default'],
    },
    provider: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: getSpaceFromToken(spacing['space-60']),
      marginBottom: getSpaceFromToken(spacing['space-80']),
    },
    names: { flex: 1 },
    divider: {
      width: 52,
      marginTop: getSpaceFromToken(spacing['space-100']),
      marginBottom: getSpaceFromToken(spacing['space-40']),
    },
    button: { alignSelf: 'flex-start', marginTop: getSpaceFromToken(spacing['space-40']) },
  }),
);
