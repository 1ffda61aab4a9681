import { AmwellModule, WebFrame } from '@wren/device';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Button, Flex } from '#/components/base';
import { BottomBar } from '#/components/partial/BottomBar';
import { colors, spacing } from '#/components/theme';
import { useRouteParams } from '#/core/routing';
import { settings } from '#/core/settings';
import { ConsentRow } from '#/screens/telehealth/ConsentRow';
import { useNextStep } from '#/screens/telehealth/steps/useNextStep';

const documentOf = (disclaimer: string) => `<html>
<head>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
body { background: ${colors.backgroundPrimary}; margin: 0 ${spacing.gutter}px; font-family: "DM Sans", sans-serif; }
</style>
</head>
<body>${disclaimer}</body>
</html>`;

export const TelehealthTermsOfUse = () => {
  const { t } = useTranslation('screen-Telehealth-TelehealthTermsOfUse');
  const { saveAndGoOn, isWriting } = useNextStep('TelehealthIntro', t('toast.error'));
  const { disclaimer } = useRouteParams<'TelehealthTermsOfUse'>();
  const [hasAgreed, setAgreed] = useState(false);

  const onPressContinue = () => saveAndGoOn(() => AmwellModule.acceptOutstandingDisclaimer());

  return (
    <>
      <WebFrame
        title={t('title')}
        html={documentOf(disclaimer)}
        font={settings.termsFont}
        style={styles.terms}
      />
      <BottomBar style={styles.bar}>
        <Flex gap={4}>
          <ConsentRow text={t('readTermsOfUse')} isChecked={hasAgreed} onChange={setAgreed} />
          <Button
            title={t('continue')}
            isDisabled={!hasAgreed}
            isLoading={isWriting}
            onPress={onPressContinue}
          />
        </Flex>
      </BottomBar>
    </>
  );
};

const styles = StyleSheet.create({ terms: { flex: 1 }, bar: { backgroundColor: colors.white } });
