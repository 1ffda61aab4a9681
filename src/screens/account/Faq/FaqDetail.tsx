import { useRetry } from '@wren/mobile-ui';
import { RootView, Text } from '#/components/base';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { useRouteParams } from '#/core/routing';
import { PageSpinner, PageTitle } from '#/screens/account/pageParts';
import { useFaqContentQuery } from './faq.host';

export const FaqDetail = () => {
  const { id } = useRouteParams<'FaqDetail'>();
  const { data, loading, error, refetch } = useFaqContentQuery();
  const { retry } = useRetry(refetch);
  const entry = data?.faqContent?.find(entry => Number(entry.id) === Number(id));

  return (
    <RootView>
      {loading && <PageSpinner />}
      {!loading && error && <ErrorMessage onPress={retry} />}
      <PageTitle>{entry?.question}</PageTitle>
      <Text color="textSecondary">{entry?.body}</Text>
    </RootView>
  );
};
