import { useTranslation } from 'react-i18next';
import { Flex, RootView, Text } from '#/components/base';

export const AthenaBillingLearnMore = () => {
  const { t } = useTranslation('screen-AthenaBillingLearnMore');

  return (
    <RootView edges={['left', 'right']}>
      <Flex gap={4}>
        <Text color="textSecondary">{t('header')}</Text>
        <Text color="textSecondary">{t('firstParagraph')}</Text>
        <Text color="textSecondary">{t('secondParagraph')}</Text>
      </Flex>
    </RootView>
  );
};
