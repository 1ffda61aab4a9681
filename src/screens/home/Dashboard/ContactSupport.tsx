import { links } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { Button, Flex, Text } from '../../../components/base';
import { useContactSupport } from '../../../core/support/useContactSupport';

const LINES = ['orioleAftercare', 'kestrelCallCenter'] as const;

export const ContactSupport = () => {
  const { t } = useTranslation('placeholder-FirstPage');
  const { contactByName } = useContactSupport();
  const lines = LINES.map(line => ({ name: t(`support.${line}`), number: contactByName(line)?.phoneNumber }));
  if (!lines.some(({ number }) => number)) return null;

  return (
    <Flex gap={4}>
      <Text variant="title2" role="heading" aria-level={2}>
        {t('support.title')}
      </Text>
      {lines.map(
        ({ name, number }) =>
          number && (
            <Flex key={name} alignItems="flex-start">
              <Text color="textSecondary">{name}</Text>
              <Button
                variant="text"
                aria-label={t('support.call', { name, phoneNumber: number })}
                onPress={() => links.open(`tel:${number}`)}
              >
                {number}
              </Button>
            </Flex>
          ),
      )}
    </Flex>
  );
};
