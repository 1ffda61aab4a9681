import { AmwellModule, type AmwellProviderDetail, crashLog } from '@wren/device';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Avatar, Button, Flex, RootView, Text } from '#/components/base';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { ProviderBio } from '#/components/partial/ProviderBio';
import { spacing } from '#/components/theme';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { extractAddress } from '#/core/places/extractAddress';
import { useGeolocation } from '#/core/places/useGeolocation';
import { jump, useRouteParams } from '#/core/routing';
import { selectors } from '#/core/store/address';
import { actions } from '#/core/store/telehealth';
import { recordTelehealthEvent } from '#/core/telehealth/recordTelehealthEvent';
import { sendInVisitsTurn } from '#/core/telehealth/visit';
import { useVisitWrite } from '#/hooks/useVisitWrite';
import { createVisit } from '#/screens/telehealth/createVisit';
import { providerCardProps } from '#/screens/telehealth/providerCardProps';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';
import { TelehealthProviderStatus } from '#/screens/telehealth/TelehealthProviderStatus';
import { useRenewableLoad } from '#/screens/telehealth/useRenewableLoad';

export const TelehealthProviderDetail = () => {
  const { t } = useTranslation('screen-Telehealth-TelehealthProviderDetail');
  const { sourceId, index } = useRouteParams<'TelehealthProviderDetail'>();
  const dispatch = useDispatch();
  const { geocodeState } = useGeolocation(true);
  const savedState = useSelector(selectors.addressStateSelector);
  const isInSavedState = geocodeState && extractAddress(geocodeState.address_components).state === savedState;
  const { write, isWriting, reportUnsaved } = useVisitWrite();
  const [provider, setProvider] = useState<AmwellProviderDetail>();
  useViewEvent(AnalyticEventName.AmwellViewProviderDetail);

  const getProviderDetail = useCallback(
    async (isLatest: () => boolean) => {
      // The vendor starts the visit with the provider whom it loaded last, so an earlier one mustn't load later.
      const detail = await sendInVisitsTurn(() => AmwellModule.getProviderDetail(sourceId, index));
      if (isLatest()) setProvider(detail);
    },
    [sourceId, index],
  );
  const { loading, reload } = useRenewableLoad(getProviderDetail, t('toast.fetchError'));

  if (loading) return <ScreenSpinner />;
  if (!provider) return <ErrorMessage onPress={reload} />;

  const { firstName, lastName, availability, waitingRoomCount } = provider;
  const { name, photoUrl, specialty } = providerCardProps(provider);

  const handleStartVisit = () => {
    crashLog.log('TelehealthProviderDetail_handleStartVisit()');
    void crashLog.setAttribute('telehealth_provider', `${lastName} (${sourceId})`);
    dispatch(actions.setFFA(false));
    void crashLog.setAttribute('telehealth_ffa', 'false');
    return write(() => createVisit('createVisitContext'), {
      onFailure: (error, hasLeft) => {
        reportUnsaved(error, t('toast.error'), hasLeft);
        if (!hasLeft) jump('Dashboard');
      },
      goOn: () => {
        recordTelehealthEvent(AnalyticEventName.AmwellViewLocationConfirmation);
        if (isInSavedState) jump('TelehealthReasonForVisit');
        else jump('TelehealthLocationCatch', { provider });
      },
    });
  };

  return (
    <RootView edges={['left', 'right', 'bottom']}>
      <Flex alignItems="center" gap={2} style={styles.summary}>
        <Avatar size="large" source={photoUrl} fallback={firstName.charAt(0) + lastName.charAt(0)} />
        <Text color="textSecondary" textAlign="center">
          {specialty}
        </Text>
        <Text role="heading" variant="title2" color="textNavyBlue" textAlign="center">
          {name}
        </Text>
        <Button
          title={t('selectProvider')}
          isDisabled={waitingRoomCount === 0 && availability === 'OFFLINE'}
          isLoading={isWriting}
          onPress={handleStartVisit}
          style={styles.select}
        />
        <TelehealthProviderStatus visibility={availability} count={waitingRoomCount} />
      </Flex>
      <ProviderBio provider={provider} />
    </RootView>
  );
};

const styles = StyleSheet.create({
  summary: { marginBottom: spacing.gutter },
  select: { alignSelf: 'stretch', marginVertical: spacing.condensed },
});
