import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { RootView } from '#/components/base/RootView';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { CtaCard } from '#/components/partial/CtaCard';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { spacing } from '#/components/theme';
import { useRouteParams } from '#/core/routing';
import { callNumber } from '#/core/support/callNumber';
import { PageTitle } from '#/screens/account/pageParts';
import { BILLING_CATEGORY_ID, type FaqCategoryRecord } from './faq.host';
import { Questions, SubHeading } from './faqParts';
import { useFaq } from './useFaq';

const dial = (number?: string | null) => {
  if (number) void callNumber(number);
};

const ContactCard = ({ category }: { category: FaqCategoryRecord }) => {
  const isBilling = Number(category.id) === BILLING_CATEGORY_ID;

  return (
    <CtaCard
      btnStretch={isBilling}
      logoShow={!isBilling}
      title={category.ctaHeader ?? undefined}
      subTitle={category.ctaSubHeader ?? undefined}
      buttonTitle={category.ctaName || undefined}
      onPressButton={() => dial(category.ctaContact)}
      secondaryButtonTitle={category.ctaSecondaryName || undefined}
      onPressSecondaryButton={() => dial(category.ctaSecondaryContact)}
      style={styles.card}
    />
  );
};

export const FaqCategory = () => {
  const { t } = useTranslation('screen-Faq-FaqCategory');
  const { id } = useRouteParams<'FaqCategory'>();
  const { entries, categories, isLoading, hasFailed, retry } = useFaq();
  const isThisCategory = (category: { id?: number | null }) => Number(category.id) === Number(id);
  const category = categories.find(isThisCategory);

  return (
    <RootView>
      <PageTitle>{category?.title}</PageTitle>
      {isLoading ? (
        <ScreenSpinner />
      ) : (
        <>
          {hasFailed && <ErrorMessage onPress={retry} />}
          {(!hasFailed || entries.length > 0) && (
            <SubHeading>{t('profile.faq.questionsSubtitle')}</SubHeading>
          )}
          <Questions entries={entries.filter(entry => entry.categories?.some(isThisCategory))} />
          {category?.ctaTile && <ContactCard category={category} />}
        </>
      )}
    </RootView>
  );
};

const styles = StyleSheet.create({ card: { marginTop: spacing.expanded } });
