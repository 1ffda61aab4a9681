import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import { somethingElseEmptyState } from '#/asset/img/index.generated';
import { Button, Flex, Icon, RootView, Text } from '#/components/base';
import { formatPhone } from '#/components/forms/formatPhone';
import { useGoBack } from '#/core/routing/useGoBack';
import { settings } from '#/core/settings';
import { callNumber } from '#/core/support/callNumber';
import { useContactSupport } from '#/core/support/useContactSupport';

/** For care that has no questionnaire: the call centre books it. */
export const MoreServicesComing = () => {
  const { t } = useTranslation('screen-MoreServicesComing');
  const { loading, contactByName } = useContactSupport();
  const phoneNumber =
    contactByName('kestrelCallCenter')?.phoneNumber || (loading ? undefined : settings.callCenter);

  return (
    <RootView edges={['left', 'right', 'bottom']}>
      <Flex gap={4}>
        <Image alt="" source={somethingElseEmptyState} resizeMode="contain" style={styles.picture} />
        <Text variant="title3" role="heading" textAlign="center">
          {t('title')}
        </Text>
        <Text color="textSecondary" textAlign="center">
          {t('description')}
        </Text>
        {phoneNumber ? (
          <Button
            variant="secondary"
            aria-label={formatPhone(phoneNumber)}
            onPress={() => callNumber(phoneNumber)}
          >
            <Text variant="title3" color="brandPrimary">
              <Icon name="phone" size={16} color="brandPrimary" /> {formatPhone(phoneNumber)}
            </Text>
          </Button>
        ) : null}
        <Button title={t('done')} onPress={useGoBack()} />
      </Flex>
    </RootView>
  );
};

const styles = StyleSheet.create({ picture: { width: '100%', height: 248 } });
