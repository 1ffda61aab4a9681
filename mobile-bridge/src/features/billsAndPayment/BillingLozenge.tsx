import { getSpaceFromToken, themedStyles, useTheme, WuiIcon, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AppContextType, useApp } from '../../contract';
import { dateFormats, formatDate } from '../../formats';
import { ImagesAssets } from '../../pictures';
import { billStatus } from './records/billStatus';
import type { Claim } from './records/types';

const BillingImageAssets = {
  AlertInfoCircle: require('../../assets/png/alert-info-circle.png'),
  AlertTriangleExclamation: require('../../assets/png/alert-triangle-exclamation.png'),
  CalendarKestrel: require('../../assets/png/calendar-kestrel.png'),
  CalendarWren: require('../../assets/png/calendar-wren.png'),
  Checkmark: ImagesAssets.checkmarkIcon,
};

/** A bill's state; without a bill, the warning that some are overdue. */
export const BillingLozenge = ({ claim }: { claim?: Claim }) => {
  const { t } = useTranslation('billsAndPayment');
  const isWren = useApp().appContext === AppContextType.wren;
  const { theme } = useTheme();
  const { colors } = theme;

  const critical = {
    icon: isWren ? BillingImageAssets.AlertTriangleExclamation : BillingImageAssets.AlertInfoCircle,
    backgroundColor: colors['color-background-fill-critical-tertiary-default'],
    color: colors['color-text-critical-default'],
  };
  const due = {
    icon: isWren ? BillingImageAssets.CalendarWren : BillingImageAssets.CalendarKestrel,
    backgroundColor: colors[isWren ? 'color-background-brand' : 'color-background-surface-info-default'],
    color: colors['color-text-default'],
  };
  const paid = {
    icon: BillingImageAssets.Checkmark,
    backgroundColor: colors['color-background-fill-success-default'],
    color: colors['color-text-success-default'],
  };

  const look = () => {
    if (!claim) return { ...critical, color: due.color, label: t('billingLozenge.overdueBills') };
    const { status, dueDate } = billStatus(claim);
    if (!status) return undefined;
    const looks = { paid, inCollections: critical, overdue: critical, dueNow: due, due };
    const date = formatDate(dueDate ?? '', dateFormats.fullDate) ?? '';
    return { ...looks[status], label: t(`billingLozenge.${status}`) + date };
  };
  const shown = look();
  if (!shown) return null;
  const { icon, backgroundColor, color, label } = shown;

  return (
    <View style={[getStylesWithTheme(theme).strip, { backgroundColor }]}>
      <WuiIcon.Simple src={icon} size={20} />
      <WuiText
        text={label}
        textVariant={claim ? 'font-subheading-1' : undefined}
        style={{ color, flexShrink: 1 }}
      />
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: getSpaceFromToken(spacing['space-60']),
      minHeight: 56,
      padding: getSpaceFromToken(spacing['space-80']),
      marginHorizontal: getSpaceFromToken(spacing['space-100']),
      marginBottom: getSpaceFromToken(spacing['space-120']),
      borderRadius: getSpaceFromToken(spacing['space-60']),
    },
  }),
);
