/*
 * Asks a yes-or-no question made from the state of the stored address and the provider in the
 * route parameters. A yes goes on to the reason for the visit, a no to the address screen, which
 * is told where the patient came from. The answer itself isn't saved here; both buttons only
 * navigate.
 */
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { RootView } from '#/components/base';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { ProviderCard } from '#/components/partial/ProviderCard';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { jump, useRouteParams } from '#/core/routing';
import { selectors } from '#/core/store/address';
import { getStateByCode } from '#/screens/telehealth/getStateByCode';
import { providerCardProps } from '#/screens/telehealth/providerCardProps';
import { StepTitle } from '#/screens/telehealth/steps/StepParts';
import { useViewEvent } from '#/screens/telehealth/steps/useViewEvent';

/** Without a position, the patient confirms being in the state where the provider is licensed. */
export const TelehealthLocationCatch = () => {
  const { t } = useTranslation('screen-Telehealth-TelehealthLocationCatch');
  const { provider } = useRouteParams<'TelehealthLocationCatch'>();
  // The store may hold no state, or a code without a known name. A general phrase then fills the
  // gap, so that the title and the yes button still read as sentences.
  const state = getStateByCode(useSelector(selectors.addressStateSelector)) || t('unnamedState');
  useViewEvent(AnalyticEventName.AmwellViewLocationConfirmation);

  return (
    <>
      <RootView>
        <StepTitle title={t('title', { state })} subtitle={t('regulatoryReasons')} />
        <ProviderCard {...providerCardProps(provider)} />
      </RootView>
      <BottomButtons
        variant="vertical"
        primary={{ title: t('buttonYes', { state }), onPress: () => jump('TelehealthReasonForVisit') }}
        secondary={{
          title: t('buttonNo'),
          // Names this screen as the origin, so it has to change along with the route's name.
          onPress: () => jump('SetAddress', { navigationFrom: 'TelehealthLocationCatch' }),
        }}
      />
    </>
  );
};
