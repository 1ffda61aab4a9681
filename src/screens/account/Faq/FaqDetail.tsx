import { useLoadState } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { RootView } from '#/components/base/RootView';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { Text } from '#/components/base/Text';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { jump, useRouteParams } from '#/core/routing';
import { PageTitle } from '#/screens/account/pageParts';
import { useFaqContentQuery } from './faq.host';

export const FaqDetail = () => {
  const { t } = useTranslation('screen-Faq-FaqDetail');
  const { id } = useRouteParams<'FaqDetail'>();
  const result = useFaqContentQuery();
  const entry = result.data?.faqContent?.find(entry => Number(entry.id) === Number(id));
  const { state, retry } = useLoadState(result, entry);

  return (
    <RootView>
      {state === 'loading' && <ScreenSpinner />}
      {state === 'failed' && <ErrorMessage onPress={retry} />}
      {state === 'empty' && (
        <ErrorMessage
          title={t('notFound.title')}
          subtitle={t('notFound.subtitle')}
          buttonLabel={t('notFound.cta')}
          onPress={() => jump('FaqHome')}
        />
      )}
      <PageTitle>{entry?.question}</PageTitle>
      <Text color="textSecondary">{entry?.body}</Text>
    </RootView>
  );
};
