import {
  getBorderRadiusFromToken,
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiIcon,
  WuiText,
} from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { callNumber } from '../../../../callNumber';
import { type DrawingComponent, SvgAssets } from '../../../../pictures';
import { usePatientAttributionData } from '../../../../queries';
import { isOrioleAndKestrelPatient } from '../../../../queries/patientType';
import { AFTERCARE_SUPPORT_PHONE_NUMBER, KESTREL_SUPPORT_PHONE_NUMBER } from '../../constants';
import { useMessagingEvent } from '../../useMessagingEvent';

/** A link nested inside a text. */
export const InlineLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <WuiText role="link" text={text} onPress={onPress} style={getStylesWithTheme(useTheme().theme).link} />
);

interface CustomInfoCardProps {
  text: string;
  linkText?: string;
  onLinkPress?: () => void;
  textAfterLink?: string;
  leadingIcon?: DrawingComponent;
  containerStyle?: StyleProp<ViewStyle>;
}

export const CustomInfoCard = ({
  text,
  linkText,
  onLinkPress,
  textAfterLink,
  leadingIcon,
  containerStyle,
}: CustomInfoCardProps) => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View style={[styles.card, containerStyle]}>
      {leadingIcon && <WuiIcon.Simple src={leadingIcon} iconSize="size-20" />}
      <WuiText style={styles.text}>
        {text}
        {linkText && onLinkPress && <InlineLink text={linkText} onPress={onLinkPress} />}
        {textAfterLink}
      </WuiText>
    </View>
  );
};

interface OrioleQuestionCTAProps {
  question?: 'questionsForOriole' | 'questionsAboutMedication' | 'questionsAboutBilling';
  initiatedSource: string;
}

/** Points to Aftercare, for a patient of both Oriole and Kestrel only. */
export const OrioleQuestionCTA = ({
  question = 'questionsForOriole',
  initiatedSource,
}: OrioleQuestionCTAProps) => {
  const { t } = useTranslation('messaging');
  const recordEvent = useMessagingEvent();
  if (!isOrioleAndKestrelPatient(usePatientAttributionData().data)) return null;
  return (
    <CustomInfoCard
      leadingIcon={SvgAssets.LogoOriole}
      text={t(`orioleQuestionCTA.${question}`)}
      linkText={AFTERCARE_SUPPORT_PHONE_NUMBER}
      textAfterLink="."
      onLinkPress={() => {
        recordEvent('clickCallOriole', { initiatedSource });
        callNumber(AFTERCARE_SUPPORT_PHONE_NUMBER);
      }}
    />
  );
};

export const KestrelSupportLink = ({ initiatedSource }: { initiatedSource: string }) => {
  const recordEvent = useMessagingEvent();
  return (
    <InlineLink
      text={KESTREL_SUPPORT_PHONE_NUMBER}
      onPress={() => {
        recordEvent('clickCallKestrel', { initiatedSource });
        callNumber(KESTREL_SUPPORT_PHONE_NUMBER);
      }}
    />
  );
};

const getStylesWithTheme = themedStyles(({ border, colors, spacing }) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      gap: getSpaceFromToken(spacing['space-60']),
      padding: getSpaceFromToken(spacing['space-80']),
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-80']),
      backgroundColor: colors['color-background-surface-secondary-default'],
    },
    text: { flex: 1 },
    link: { color: colors['color-text-link-default'], textDecorationLine: 'underline' },
  }),
);
