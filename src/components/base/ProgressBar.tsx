import { useTranslation } from 'react-i18next';
import { Animated, StyleSheet, View } from 'react-native';
import { colors, spacing } from '#/components/theme';
import { Flex } from './Flex';
import type { GlyphName } from './Icon';
import { IconButton } from './IconButton';
import { useMotion } from './useMotion';

interface ProgressBarProps {
  screensCompleted?: number;
  totalScreens?: number;
  /** Renders a close button before the bar. */
  close?: () => void;
  icon?: GlyphName;
}

/** Shows the progress through a multi-screen flow. */
export const ProgressBar = ({
  screensCompleted = 0,
  totalScreens = 1,
  close,
  icon = 'arrow-left',
}: ProgressBarProps) => {
  const { t } = useTranslation();
  const completed = useMotion(screensCompleted, { duration: 250, useNativeDriver: false });

  return (
    <Flex flexDirection="row" alignItems="center">
      {close && (
        <IconButton
          icon={icon}
          size="small"
          variant="secondary"
          aria-label={icon === 'x' ? t('accessibility.close') : t('accessibility.back')}
          onPress={close}
          style={styles.close}
        />
      )}
      <View
        role="progressbar"
        aria-label={`${screensCompleted}/${totalScreens}`}
        aria-valuemin={0}
        aria-valuenow={screensCompleted}
        aria-valuemax={totalScreens}
        style={styles.track}
      >
        <Animated.View
          style={[
            styles.fill,
            {
              width: completed.interpolate({
                inputRange: [0, totalScreens],
                outputRange: ['0%', '100%'],
                extrapolate: 'clamp',
              }),
            },
          ]}
        />
      </View>
    </Flex>
  );
};

const styles = StyleSheet.create({
  close: { marginRight: spacing.standard },
  track: { flex: 1, height: 6, borderRadius: 3, backgroundColor: colors.backgroundSecondary },
  fill: { height: '100%', borderRadius: 3, backgroundColor: colors.progressBar },
});
