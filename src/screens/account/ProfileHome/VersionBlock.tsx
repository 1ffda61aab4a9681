/*
 * Shows the app's version, followed by the build number if there is one, and a hidden line that a
 * tap counter unlocks. The press handler sits on the inner text, so taps on the build number don't
 * count.
 */
import { appInfo } from '@wren/device';
import { bridgeVersion } from '@wren/mobile-bridge';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { APPCENTER_BUILD_ID } from '#/core/constants';

const TAPS_TO_REVEAL = 12;

/** The app's version. Tapping it twelve times reveals the feature package's version, for support. */
export const VersionBlock = () => {
  const { t } = useTranslation('screen-Profile-ProfileHome');
  // Not reset while mounted: the twelfth tap makes it 12, which meets the limit, and the extra
  // line then stays until the block unmounts.
  const [taps, setTaps] = useState(0);

  return (
    <View style={styles.block}>
      <Text variant="body2" color="textSecondary">
        <Text
          variant="body2"
          color="textSecondary"
          suppressHighlighting
          onPress={() => setTaps(count => count + 1)}
        >
          {t('version', { versionNumber: appInfo.version })}
        </Text>
        {APPCENTER_BUILD_ID ? ` ${t('build', { buildNumber: APPCENTER_BUILD_ID })}` : null}
      </Text>
      {taps >= TAPS_TO_REVEAL && (
        <Text variant="body2" color="textSecondary">{`${t('Bridge Version')} ${bridgeVersion}`}</Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ block: { alignItems: 'center', marginVertical: spacing.gutter } });
