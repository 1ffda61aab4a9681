import { useRequest } from '@wren/mobile-ui';
import { useCallback } from 'react';
import { ternApi } from '../../../careEngine/ternApi';
import { useApp, useAppActions } from '../../../contract';
import { lineOfBusinessOf } from '../../../contract/AppContextType';

interface Faq {
  question?: string;
  /** HTML. */
  answer?: string;
}

const FAILURE = new Error('An error occurred');

export const useFaqQuery = () => {
  const {
    appContext,
    environmentVariables: { TERN_API_URL },
  } = useApp();
  const { nonFatalReporting } = useAppActions();

  const fetchFaqs = useCallback(async () => {
    try {
      const query = {
        line_of_business: lineOfBusinessOf(appContext),
        faq_content_type: 'billing_and_payments',
      };
      return (await ternApi.get<{ data?: Faq[] }>(`${TERN_API_URL}/v2/faqs`, query)).data;
    } catch (error) {
      nonFatalReporting(`An error occured while fetching faqs from tern ${error}`);
      throw error;
    }
  }, [appContext, TERN_API_URL, nonFatalReporting]);

  const { data, error, loading, refetch } = useRequest(fetchFaqs);
  return { faqs: data ?? [], loading, error: error ? FAILURE : undefined, refetch };
};
