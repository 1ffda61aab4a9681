import { crashLog } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { CtaCard } from '#/components/partial/CtaCard';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { actions } from '#/core/store/telehealth';
import { recordTelehealthEvent } from '#/core/telehealth/recordTelehealthEvent';
import { createVisit } from '#/screens/telehealth/createVisit';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';
import { reportPress } from './reportPress';

export const FirstAvailableCard = () => {
  const { t } = useTranslation('screen-Telehealth-TelehealthProviders');
  const dispatch = useDispatch();
  const { saveAndGoOn, isWriting } = useNextStep('TelehealthReasonForVisit', t('toast.noProvidersOnCall'));

  const handlePressSeeNextProvider = () => {
    reportPress('See next provider');
    crashLog.log('TelehealthProviders_handleSeeNextProvider()');
    recordTelehealthEvent(AnalyticEventName.AmwellViewProviderSelectionClickSeenextprovider);
    dispatch(actions.setFFA(true));
    void crashLog.setAttribute('telehealth_ffa', 'true');
    void saveAndGoOn(() => createVisit('createVisitContextFFA'));
  };

  return (
    <CtaCard
      logoShow={false}
      btnStretch
      title={t('firstAvailable.title')}
      subTitle={t('firstAvailable.subtitle')}
      buttonTitle={t('firstAvailable.button')}
      isLoading={isWriting}
      onPressButton={handlePressSeeNextProvider}
    />
  );
};
