import type { AmwellPaymentMethod } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { Flex, Icon, ListItem, Spinner, Text } from '#/components/base';
import { Alert } from '#/components/partial/Alert';

interface CardOnFileProps {
  /** Null if there is no card, undefined if it failed to load. */
  card?: AmwellPaymentMethod | null;
  isLoading: boolean;
  onPress: () => void;
}

export const CardOnFile = ({ card, isLoading, onPress }: CardOnFileProps) => {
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
