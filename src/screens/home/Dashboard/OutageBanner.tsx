import { links } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { Text } from '../../../components/base';
import { Alert } from '../../../components/partial/Alert';
import { useOutages } from '../../../core/outages/useOutages';
import { actions } from '../../../core/store/outage';
import { InlineLink } from './InlineLink';

const NAME = 'Dashboard';

const openLink = async (link: string) => {
  if (await links.canOpen(link)) await links.open(link);
};

/** Tells what doesn't work at present. */
export const OutageBanner = () => {
  const { t } = useTranslation('screen-Dashboard');
  const dispatch = useDispatch();
  const outage = useOutages(NAME);
  if (!outage?.showOutage) return null;

  const { message, link, dismissable, outageId } = outage;

  return (
    <Alert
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
