import { webSession } from '@wren/device';
import { getSpaceFromToken, useTheme, WuiButton } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { markOperationAsExpired } from '../../../client/expiryMarks';
import { useApp } from '../../../contract';
import { usePatientAttributionData } from '../../../queries';
import { settings } from '../../../settings';
import { useBillingEvent } from '../useBillingEvent';
import { portalUrl } from './portalUrl';

/** A bill that was paid there moves between the lists, so both are fetched anew when they next open. */
const showPage = async (address: string) => {
  await webSession.showPrivately(address).catch(() => {});
  const expired = ['GET_OPEN_CLAIMS', 'GET_CLOSED_CLAIMS'].map(markOperationAsExpired);
  await Promise.all(expired).catch(() => {});
};

/** The app takes no payment itself: both buttons open a page of the practice's billing system. */
export const BillingPayButtons = () => {
  const { t } = useTranslation('billsAndPayment');
  const { spacing } = useTheme().theme;
  const recordEvent = useBillingEvent();
  const tablespace = usePatientAttributionData().data?.patient?.attributionData?.tablespace;
  const portal = portalUrl(useApp().environmentVariables.BASE_URL, tablespace);

  const openPortal = () => {
    recordEvent('clickPayWithPatientPortal', { tablespace: JSON.stringify(tablespace) });
    if (portal) void showPage(portal);
  };

  const openStatementPage = () => {
    recordEvent('clickPayWithStatementCode');
    void showPage(`${settings.billing.paymentSite}/statement/?src=statement`);
  };

  return (
    <View
      style={{
        gap: getSpaceFromToken(spacing['space-60']),
        paddingHorizontal: getSpaceFromToken(spacing['space-100']),
      }}
    >
      <WuiButton
        text={t('billingPayButtons.payViaPatientPortal')}
        buttonSize="medium"
        isDisabled={!portal}
        onPress={openPortal}
      />
      <WuiButton
        text={t('billingPayButtons.payViaStatementCode')}
        buttonSize="medium"
        buttonVariant="secondary"
        onPress={openStatementPage}
      />
    </View>
  );
};
