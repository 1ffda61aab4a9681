import { useTranslation } from 'react-i18next';
import { RootView } from '#/components/base/RootView';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { PageTitle } from '#/screens/account/pageParts';
import { FaqCategoryListItem } from './FaqCategoryListItem';
import { Questions, SubHeading } from './faqParts';
import { useFaq } from './useFaq';

export const FaqHome = () => {
  const { t } = useTranslation('screen-Faq-FaqHome');
  const { entries, categories, isLoading, hasFailed, retry } = useFaq();

  return (
    <RootView>
      <PageTitle>{t('profile.faq.title')}</PageTitle>
      {isLoading ? (
        <ScreenSpinner />
      ) : (
        <>
          {hasFailed && <ErrorMessage onPress={retry} />}
          {(!hasFailed || entries.length > 0) && (
            <SubHeading>{t('profile.faq.questionsSubtitle')}</SubHeading>
          )}
          <Questions entries={entries.filter(entry => entry.isTopQuestion)} />
          {(!hasFailed || categories.length > 0) && (
            <SubHeading>{t('profile.faq.categoriesSubtitle')}</SubHeading>
          )}
          {categories.map((category, index) => (
            <FaqCategoryListItem key={category.id ?? `row-${index}`} category={category} />
          ))}
        </>
      )}
    </RootView>
  );
};
