import { links } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button, Flex, Text } from '../../../components/base';
import { colors, spacing } from '../../../components/theme';
import { useOutages } from '../../../core/outages/useOutages';
import { actions } from '../../../core/store/outage';

const SOURCE = 'Dashboard';

export const OutageBanner = () => {
  const { t } = useTranslation('placeholder-FirstPage');
  const dispatch = useDispatch();
  const outage = useOutages(SOURCE);
  if (!outage?.showOutage) return null;

  const { message, link, dismissable, outageId } = outage;
  const dismiss = () => dispatch(actions.dismissOutage({ name: SOURCE, outageId: outageId ?? '' }));

  return (
    <Flex role="alert" gap={2} style={styles.banner}>
      <Text>{message}</Text>
      <Flex flexDirection="row" gap={4}>
        {link && (
          <Button variant="text" onPress={() => links.open(link)}>
            {t('outage.more')}
          </Button>
        )}
        {dismissable && (
          <Button variant="text" onPress={dismiss}>
            {t('outage.dismiss')}
          </Button>
        )}
      </Flex>
    </Flex>
  );
};

const styles = StyleSheet.create({
  banner: { padding: spacing.standard, borderRadius: 12, backgroundColor: colors.brandSecondaryLight },
});
