import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Text } from '#/components/base';
import { Alert } from '#/components/partial/Alert';
import { spacing } from '#/components/theme';
import { useOutages } from '#/core/outages/useOutages';
import { actions } from '#/core/store/outage';
import { openLink } from '#/core/support/openLink';
import { InlineLink } from './InlineLink';

const NAME = 'Dashboard';

export const OutageBanner = () => {
  const { t } = useTranslation('screen-Dashboard');
  const dispatch = useDispatch();
  const outage = useOutages(NAME);
  if (!outage?.showOutage) return null;

  const { message, link, dismissable, outageId } = outage;

  return (
    <Alert
      style={styles.notice}
      dismissable={Boolean(dismissable)}
      onDismissable={() => dispatch(actions.dismissOutage({ name: NAME, outageId: outageId ?? '' }))}
    >
      <Text>
        {message}
        {link && ' '}
        {link && <InlineLink onPress={() => openLink(link)}>{t('learnMore')}</InlineLink>}
      </Text>
    </Alert>
  );
};

const styles = StyleSheet.create({ notice: { marginBottom: spacing.standard } });
