/*
 * Small messages for the telehealth cost and visit start: missing call permissions, an unconfirmed
 * plan, an accepted plan and a running provider search. Each takes its texts from the same
 * translation namespace through `useTexts` and leaves it to the caller when to appear;
 * `PermissionNotice` also hides itself when nothing is denied.
 */
import { type CallPermission, crashLog, links } from '@wren/device';
import { Trans, useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { Flex, Icon, Spinner, Text } from '#/components/base';
import { Alert } from '#/components/partial/Alert';

const useTexts = () => useTranslation('screen-Telehealth-PreVisit-TelehealthVisitCost').t;

export const PermissionNotice = ({ denied }: { denied: CallPermission[] }) => {
  const t = useTexts();
  if (denied.length === 0) return null;
  // One denied permission puts its own name into the translation key; two or more share the key
  // `error.phoneAndBluetoothPermissionDenied`. The empty list has to return first, or the key
  // would contain "undefined".
  const which = denied.length > 1 ? 'phoneAndBluetooth' : denied[0];

  return (
    <Alert variant="warning">
      <Pressable role="link" onPress={() => links.openSettings().catch(crashLog.recordError)}>
        <Text variant="body2">
          <Trans
            t={t}
            i18nKey={`error.${which}PermissionDenied`}
            components={{ linkText: <Text variant="body2Bold" textDecoration="underline" /> }}
          />
        </Text>
      </Pressable>
    </Alert>
  );
};

export const PlanUnconfirmedNotice = () => {
  const t = useTexts();
  return (
    <Alert showIcon={false}>
      <Text variant="body1Bold">{t('alert.eligibilityFailedTitle')}</Text>
      <Text variant="body2">{t('alert.eligibilityFailedSubtitle')}</Text>
    </Alert>
  );
};

export const PlanAccepted = () => {
  const t = useTexts();
  return (
    <>
      <Icon name="check-circle" size={48} color="textGreen" />
      <Text role="heading" variant="title2" color="textNavyBlue">
        {t('planAccepted.title')}
      </Text>
      <Text color="textSecondary">{t('planAccepted.subtitle')}</Text>
    </>
  );
};

/**
 * The alert role lets a screen reader announce the search, which otherwise shows just as a spinner
 * and text.
 */
export const Searching = () => {
  const t = useTexts();
  return (
    <Flex role="alert" flex={1} alignItems="center" justifyContent="center" gap={4} padding={6}>
      <Spinner size={48} />
      <Text role="heading" variant="title2" color="textNavyBlue" textAlign="center">
        {t('ffaSearchingTitle')}
      </Text>
      <Text color="textSecondary" textAlign="center">
        {t('ffaSearchingSubtitle')}
      </Text>
    </Flex>
  );
};
