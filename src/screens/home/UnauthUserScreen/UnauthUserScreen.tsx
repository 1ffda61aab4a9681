import { useTranslation } from 'react-i18next';
import { myAccountEmptyState } from '#/asset/img/index.generated';
import type { AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { SignInInvitation } from '#/screens/home/SignInInvitation';

export const UnauthUserScreen = ({ analyticsFlow }: { analyticsFlow: AnalyticsUserFlow }) => {
  const { t } = useTranslation('navigator-bottom-tabs');

  return (
    <SignInInvitation
      imageSource={myAccountEmptyState}
      title={t('signedOutTitle')}
      subtitle={t('signedOutSubtitle')}
      ctaText={t('signedOutCtaText')}
      analyticsParams={{ user_flow: analyticsFlow, source: analyticsFlow }}
    />
  );
};
