/*
 * Shows the translated error text for upcoming visits with a button that calls `onRetry`.
 */
import { useTranslation } from 'react-i18next';
import { RetryPanel } from '../../../panels/RetryPanel';

export const UpcomingVisitsError = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation('visits');
  return <RetryPanel text={t('upcomingVisits.sectionError')} buttonText={t('retry')} onRetry={onRetry} />;
};
