import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { Flex, Icon, RootView, Text } from '#/components/base';
import { type BottomButton, BottomButtons } from '#/components/partial/BottomButtons';
import { useAvailabilitySearch } from '#/core/booking/availabilitySearch';
import { jump } from '#/core/routing';

const Panel = ({ title, button, children }: { title: string; button: BottomButton; children: ReactNode }) => (
  <>
    <RootView>
      <Flex flex={1} alignItems="center" justifyContent="center" gap={4}>
        <Icon name="video" size={96} color="brandActionBlue" />
        <Text role="heading" variant="title2" color="textNavyBlue" textAlign="center">
          {title}
        </Text>
        {children}
      </Flex>
    </RootView>
    <BottomButtons primary={button} />
  </>
);

export const NoProvidersInArea = () => {
  const { t } = useTranslation('screen-Telehealth-TelehealthProviders');

  return (
    <Panel
      title={t('noneInArea.title')}
      button={{ title: t('noneInArea.button'), onPress: () => jump('Dashboard') }}
    >
      <Pressable role="link" onPress={() => jump('SetAddress', { navigationFrom: 'TelehealthProviders' })}>
        <Text color="textSecondary" textAlign="center">
          {t('noneInArea.subtitle')}
          <Text color="brandPrimary" textDecoration="underline">
            {t('noneInArea.link')}
          </Text>
        </Text>
      </Pressable>
    </Panel>
  );
};

export const NoProvidersForFilter = () => {
  const { t } = useTranslation('screen-Telehealth-TelehealthProviders');
  const { setTelehealthFilter } = useAvailabilitySearch();
  const resetFilters = () => setTelehealthFilter({ gender: null, language: null });

  return (
    <Panel
      title={t('noneForFilter.title')}
      button={{ title: t('noneForFilter.button'), onPress: resetFilters }}
    >
      <Text color="textSecondary" textAlign="center">
        {t('noneForFilter.subtitle')}
      </Text>
    </Panel>
  );
};
