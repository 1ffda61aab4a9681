import { webSession } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button, RootView, Text } from '#/components/base';
import { CtaCard } from '#/components/partial/CtaCard';
import { spacing } from '#/components/theme';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { jump } from '#/core/routing';
import { settings } from '#/core/settings';
import { BILLING_CATEGORY_ID } from '#/screens/account/Faq/faq.host';
import { PageTitle } from '#/screens/account/pageParts';

const reportPress = pressReporter(AnalyticsUserFlow.BILLS_AND_PAYMENTS, AnalyticsSource.ATHENA_BILLING);

const showPage = (buttonName: string, address: string) => {
  reportPress(buttonName);
  webSession.showPrivately(address).catch(() => {});
};

/** Billing for practices whose patients pay in the portal. */
export const AthenaBilling = () => {
  const { t } = useTranslation('screen-AthenaBilling');

  return (
    <RootView>
      <PageTitle>{t('title')}</PageTitle>
      <Text color="textSecondary">{t('description')}</Text>
      <View style={styles.buttons}>
        <Button
          title={t('payWithPatientPortal')}
          onPress={() => showPage('Pay with Patient Portal', settings.pages.practicePortal)}
        />
        <Button
          variant="secondary"
          title={t('payWithStatementCode')}
          onPress={() => showPage('Pay with statement code', settings.pages.statementPayment)}
        />
      </View>
      <CtaCard
        title={t('faqCta.title')}
        subTitle={t('faqCta.subtitle')}
        link={t('faqCta.link')}
        onPressLink={() => jump('FaqCategory', { id: BILLING_CATEGORY_ID })}
        style={styles.card}
      />
    </RootView>
  );
};

const styles = StyleSheet.create({
  buttons: { flexGrow: 1, gap: spacing.standard, marginVertical: spacing.gutter },
  card: { padding: 12 },
});
