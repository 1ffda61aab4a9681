import { useNavigation } from '@react-navigation/native';
import { AmwellModule, crashLog, interactionAnalytics } from '@wren/device';
import { isUnclear, useOnReturn } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Icon, Text } from '#/components/base';
import { Dialog } from '#/components/dialog/Dialog';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { ProviderCard } from '#/components/partial/ProviderCard';
import { spacing } from '#/components/theme';
import { AnalyticsEvent } from '#/core/analytics/interactionEvents';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { useScreenDialog } from '#/core/dialogs';
import { jump, useRouteParams } from '#/core/routing';
import { recordTelehealthEvent } from '#/core/telehealth/recordTelehealthEvent';
import {
  cancelVisit,
  findVisit,
  joinWaitingRoom,
  offerOpenVisit,
  rejoinVisit,
} from '#/core/telehealth/visit';
import { useVisitWrite } from '#/hooks/useVisitWrite';
import { providerCardProps } from '#/screens/telehealth/providerCardProps';
import { TelehealthProviderStatus } from '#/screens/telehealth/TelehealthProviderStatus';

/** Offers a visit that is still open with the vendor, as after the app was closed in the waiting room. */
export const TelehealthRejoinActiveVisit = () => {
  const { disposition, numPatientsAhead, provider } =
    useRouteParams<'TelehealthRejoinActiveVisit'>().activeVisit;
  const { t } = useTranslation('screen-Telehealth-TelehealthRejoinActiveVisit');
  const { t: tEvent } = useTranslation('hook-useAmwellEvent');
  const { showDialog, hideDialog } = useScreenDialog();
  const rejoining = useVisitWrite();
  const cancelling = useVisitWrite();
  const navigation = useNavigation();

  // Others may have left the queue since, or the visit has ended.
  useOnReturn(() => {
    if (!navigation.isFocused() || rejoining.isWriting || cancelling.isWriting) return;
    findVisit().then(activeVisit => {
      if (activeVisit) navigation.setParams({ activeVisit });
      else if (navigation.isFocused()) jump('Dashboard');
    }, crashLog.recordError);
  });

  const onPressRejoinVisit = () => {
    const isWaiting = disposition === 'PreVisitScreening';
    crashLog.log('TelehealthRejoinActiveVisit_rejoinVisit()');
    recordTelehealthEvent(AnalyticEventName.AmwellVisitRejoin);
    if (isWaiting) void interactionAnalytics.logEvent(AnalyticsEvent.AMWELL_VISIT_REJOIN);
    return rejoining.write<unknown>(isWaiting ? joinWaitingRoom : rejoinVisit, {
      onFailure: error => rejoining.reportFailure(error, tEvent('unknownError')),
      undo: () => AmwellModule.closeVisitScreens(),
    });
  };

  const handleCancelYes = () => {
    hideDialog();
    crashLog.log('TelehealthRejoinActiveVisit_cancelVisit()');
    void cancelling.write(cancelVisit, {
      onFailure: (error, hasLeft) => {
        cancelling.reportFailure(error, t('toast.cancelError'));
        if (!hasLeft) jump('Dashboard');
        // After a refusal the patient knows that the visit is still open.
        if (isUnclear(error)) void offerOpenVisit();
      },
      onDone: isCancelled =>
        isCancelled ||
        cancelling.reportFailure(new Error('The vendor hasn’t cancelled the visit'), t('toast.cancelError')),
      goOn: isCancelled => isCancelled && jump('Dashboard'),
    });
  };

  const onPressCancelVisit = () =>
    showDialog({
      content: (
        <Dialog
          title={t('dialog.cancelVisit.title')}
          subTitle={t('dialog.cancelVisit.subtitle')}
          confirmLabel={t('dialog.cancelVisit.buttonYes')}
          onConfirm={handleCancelYes}
          cancelLabel={t('dialog.cancelVisit.buttonNo')}
          cancelVariant="secondary"
          onCancel={hideDialog}
        />
      ),
    });

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Icon name="video" size={48} color="brandActionBlue" />
        <Text role="heading" variant="title2" color="textNavyBlue" textAlign="center">
          {t('visitInProgress')}
        </Text>
        <Text color="textSecondary" textAlign="center">
          {t('wantToRejoin')}
        </Text>
        <ProviderCard
          {...providerCardProps(provider)}
          subtitle={<TelehealthProviderStatus visibility={provider.availability} count={numPatientsAhead} />}
          style={styles.provider}
        />
      </ScrollView>
      <BottomButtons
        variant="vertical"
        primary={{ title: t('rejoin'), onPress: onPressRejoinVisit, isDisabled: cancelling.isWriting }}
        secondary={{
          title: t('cancelVisit'),
          onPress: onPressCancelVisit,
          isLoading: cancelling.isWriting,
        }}
      />
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.standard,
    padding: spacing.gutter,
  },
  provider: { alignSelf: 'stretch', marginTop: spacing.standard },
});
