import { useLoadState } from '@wren/mobile-ui';
import { RootView, Text } from '#/components/base';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { useRouteParams } from '#/core/routing';
import { PageTitle } from '#/screens/account/pageParts';
import { useFaqContentQuery } from './faq.host';

export const FaqDetail = () => {
  const { id } = useRouteParams<'FaqDetail'>();
  const result = useFaqContentQuery();
  const entry = result.data?.faqContent?.find(entry => Number(entry.id) === Number(id));
  const { state, retry } = useLoadState(result, entry);

  return (
    <RootView>
      {state === 'loading' && <ScreenSpinner />}
      {state === 'failed' && <ErrorMessage onPress={retry} />}
      <PageTitle>{entry?.question}</PageTitle>
      <Text color="textSecondary">{entry?.body}</Text>
    </RootView>
  );
};
