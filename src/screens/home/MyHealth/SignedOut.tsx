import { useTranslation } from 'react-i18next';
import { myHealthEmptyState } from '#/asset/img/index.generated';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { SignInInvitation } from '#/screens/home/SignInInvitation';

const analyticsParams = { user_flow: AnalyticsUserFlow.MY_HEALTH, source: AnalyticsSource.MY_HEALTH };

export const SignedOut = () => {
  const { t } = useTranslation('screen-MyHealth-MyHealthHome');

  return (
    <SignInInvitation
      imageSource={myHealthEmptyState}
      title={t('signedOutTitle')}
      subtitle={t('signedOutSubtitle')}
      ctaText={t('signedOutCtaText')}
      analyticsParams={analyticsParams}
    />
  );
};
