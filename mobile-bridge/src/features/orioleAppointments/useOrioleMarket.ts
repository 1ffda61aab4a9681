import { useRequest } from '@wren/mobile-ui';
import { useCallback } from 'react';
import { ternApi } from '../../careEngine/ternApi';
import { useApp } from '../../contract';

const ORIOLE_MARKET_KEY = 'orl-ny-jfk';

interface Market {
  market_key: string;
  /** Walk-in patients are booked as the first type. */
  appt_type_ids_in_person?: number[] | null;
}

/** The care engine's scheduling configuration for urgent care. */
export const useOrioleMarket = () => {
  const { TERN_API_URL } = useApp().environmentVariables;

  const load = useCallback(async () => {
    const { market_configurations } = await ternApi.get<{ market_configurations: Market[] }>(
      `${TERN_API_URL}/scheduling/config/markets`,
      { web_scheduling_enabled: true, scheduling_source: 'kestreloriolepractice' },
    );
    return market_configurations.find(({ market_key }) => market_key === ORIOLE_MARKET_KEY);
  }, [TERN_API_URL]);

  const { data: market, ...request } = useRequest(load);
  return { market, ...request };
};
