/*
 * Introduces telehealth visits with the conditions they suit and the health plans they accept,
 * then leads to the choice of a provider. Nothing is saved here. The only state is whether the
 * list of plans is expanded, which sets its number of lines and decides whether the link below it
 * is shown.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import { telehealth } from '#/asset/img/index.generated';
import { Button, Flex, RootView, Text } from '#/components/base';
import { BottomButtons } from '#/components/partial/BottomButtons';
import { spacing } from '#/components/theme';
import { jump } from '#/core/routing';
import { HealthPlanNames } from '#/screens/telehealth/HealthPlanNames';
import { IconRow } from '#/screens/telehealth/IconRow';
import { StepTitle } from '#/screens/telehealth/steps/StepParts';

export const TelehealthIntro = () => {
  const { t } = useTranslation('screen-Telehealth-TelehealthIntro');
  // Changes once, from false to true. The link that sets it disappears with the expansion, so the
  // list stays open for as long as the screen is mounted.
  const [isExpanded, setExpanded] = useState(false);

  // Expanding raises the limit from 2 lines to 10 rather than removing it. `footer` is then false,
  // which React renders as nothing.
  return (
    <>
      <RootView edges={['left', 'right']}>
        <Image alt="" source={telehealth} style={styles.picture} />
        <StepTitle title={t('title')} subtitle={t('subtitle')} />
        <Flex gap={6}>
          <IconRow
            icon="bandage-filled"
            title={t('commonConditions.title')}
            subtitle={t('commonConditions.subtitle')}
          />
          <IconRow
            icon="shield-check-filled"
            title={t('insurance.title')}
            subtitle={t('insurance.subtitle')}
          />
          <Flex gap={1}>
            <Text variant="body1Bold">{t('acceptedInsurances')}</Text>
            <HealthPlanNames
              variant="body2"
              numberOfLines={isExpanded ? 10 : 2}
              footer={
                !isExpanded && (
                  <Button variant="link" title={t('seeMore')} onPress={() => setExpanded(true)} />
                )
              }
            />
          </Flex>
        </Flex>
      </RootView>
      <BottomButtons primary={{ title: t('continue'), onPress: () => jump('TelehealthProviders') }} />
    </>
  );
};

const styles = StyleSheet.create({
  picture: { width: 97, height: 97, alignSelf: 'center', marginBottom: spacing.gutter },
});
