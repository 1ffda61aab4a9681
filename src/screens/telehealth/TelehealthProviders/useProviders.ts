import { AmwellModule, type AmwellProvider, crashLog } from '@wren/device';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import type { TelehealthFilter } from '#/core/booking/availabilitySearch';
import { selectors } from '#/core/store/address';
import { recordTelehealthEvent } from '#/core/telehealth/recordTelehealthEvent';
import { useRenewableLoad } from '#/screens/telehealth/useRenewableLoad';

const LOAD_DELAY = 500;
const FIRST_AVAILABLE_PRACTICE = 'Dieticians01';

/** The online providers in the saved state that match the filter; undefined until loaded. */
export const useProviders = ({ gender, language }: TelehealthFilter) => {
  const { t } = useTranslation('screen-Telehealth-TelehealthProviders');
  const { state, city } = useSelector(selectors.addressSelector);
  // Asked without a state, the vendor would take the last one that it knew.
  const isAbroad = Boolean(city && !state);
  const [list, setList] = useState<{ search: string; providers: AmwellProvider[] }>();
  /** The search whose answer offered the first available provider. */
  const [offeredFor, setOfferedFor] = useState<string>();
  const search = [state, isAbroad, gender, language].join();

  const getProviders = useCallback(
    async (isLatest: () => boolean) => {
      const all = isAbroad ? [] : await AmwellModule.getProviders(language || null, state || undefined);
      if (!isLatest()) return;
      const providers = all.filter(
        one => one.availability !== 'OFFLINE' && (!gender || one.gender === gender),
      );
      setList({ search, providers });

      const practice = await AmwellModule.getPracticeSourceId();
      void crashLog.setAttribute('telehealth_practice', practice);
      if (state) void crashLog.setAttribute('telehealth_consumer_state', state);

      const isConfigured = await AmwellModule.getFirstAvailableConfiguration();
      if (!isLatest()) return;
      setOfferedFor(isConfigured && practice === FIRST_AVAILABLE_PRACTICE ? search : undefined);
      recordTelehealthEvent(AnalyticEventName.AmwellViewIntro);
    },
    [state, isAbroad, gender, language, search],
  );

  return {
    ...useRenewableLoad(getProviders, t('toast.fetchError'), LOAD_DELAY),
    // After a failed load, don't show the previous state's providers.
    providers: list?.search === search ? list.providers : undefined,
    offersFirstAvailable: offeredFor === search,
  };
};
