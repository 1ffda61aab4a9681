import type { AmwellPaymentMethod } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { Button, Flex, Icon, ListItem, Spinner, Text } from '#/components/base';
import { Alert } from '#/components/partial/Alert';
import { usePending } from '#/components/partial/usePending';

interface CardOnFileProps {
  /** Null if there is no card, undefined if it failed to load. */
  card?: AmwellPaymentMethod | null;
  isLoading: boolean;
  onPress: () => void;
  onRetry: () => Promise<void>;
}

const LoadFailure = ({ onRetry }: Pick<CardOnFileProps, 'onRetry'>) => {
  const { t } = useTranslation('partial-ErrorMessage');
  const { isPending, track } = usePending();

  return (
    <Flex flexDirection="row" alignItems="center" justifyContent="space-between">
      <Text variant="body2">{t('somethingWentWrong')}</Text>
      <Button variant="link" title={t('tryAgain')} isLoading={isPending} onPress={() => track(onRetry())} />
    </Flex>
  );
};

export const CardOnFile = ({ card, isLoading, onPress, onRetry }: CardOnFileProps) => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthVisitCost');
  if (isLoading)
    return (
      <Flex alignItems="center" padding={6}>
        <Spinner />
      </Flex>
    );

  return (
    <>
      {card?.isExpired && (
        <Alert variant="warning">
          <Text variant="body2">{t('alert.creditCardExpired')}</Text>
        </Alert>
      )}
      <ListItem onPress={onPress}>
        <Flex flex={1}>
          <Text variant="body2" color="textSecondary">
            {t(card === null ? 'noPaymentMethod' : 'paymentMethod')}
          </Text>
          <Text variant="body1Bold">
            {card ? `${card.cardType} - ${card.last4Digits}` : t('addCreditCard')}
          </Text>
        </Flex>
      </ListItem>
      {card === undefined && <LoadFailure onRetry={onRetry} />}
      <Flex flexDirection="row" alignItems="center" gap={2}>
        <Icon name="alert-circle" size={16} color="textSecondary" />
        <Flex flex={1}>
          <Text variant="body2" color="textSecondary">
            {t('creditCardNote')}
          </Text>
        </Flex>
      </Flex>
    </>
  );
};
