import { getSpaceFromToken, themedStyles, useTheme, WuiButton, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { callNumber } from '../../../callNumber';
import { AppContextType, useApp } from '../../../contract';
import { formatToReadablePhone } from '../../../formats';
import { SvgAssets } from '../../../pictures';
import { settings } from '../../../settings';
import { useBillingEvent } from '../useBillingEvent';

export const BillingQuestionCTA = ({ onPressGetHelp }: { onPressGetHelp: () => void }) => {
  const { t } = useTranslation('billsAndPayment');
  const styles = getStylesWithTheme(useTheme().theme);
  const { appContext } = useApp();
  const recordEvent = useBillingEvent();
  const phoneNumber = formatToReadablePhone(settings.billing.phone[appContext]);

  const call = () => {
    recordEvent('clickBillingPhoneNumber');
    callNumber(phoneNumber);
  };

  const getHelp = () => {
    recordEvent('clickBillingGetHelp');
    onPressGetHelp();
  };

  return (
    <View style={styles.box}>
      <View style={styles.texts}>
        <WuiText
          role="heading"
          text={t('questionCTA.title')}
          textVariant="font-heading-3"
          style={styles.title}
        />
        <WuiText textVariant="font-body-2">
          {t('questionCTA.description')}
          <WuiText text={phoneNumber} onPress={call} style={styles.link} />
        </WuiText>
        <WuiButton text={t('questionCTA.button')} buttonSize="medium" onPress={getHelp} />
      </View>
      {appContext === AppContextType.kestrel && <SvgAssets.LogoOrioleHalf width={65} height={120} />}
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      overflow: 'hidden',
      margin: getSpaceFromToken(spacing['space-100']),
      borderWidth: 1,
      borderRadius: 12,
      borderColor: colors['color-border-secondary-default'],
    },
    texts: {
      flex: 1,
      gap: getSpaceFromToken(spacing['space-60']),
      padding: getSpaceFromToken(spacing['space-100']),
    },
    title: { color: colors['color-text-brand-default'] },
    link: { color: colors['color-text-link-default'], textDecorationLine: 'underline' },
  }),
);
