import type { StackHeaderProps } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { BlurView, IconButton, Text } from '#/components/base';
import type { GlyphName } from '#/components/base/Icon';
import { spacing } from '#/components/theme';
import { isIos } from '#/core/platform';

/** The navigator's header props. A screen that renders its own header passes them on. */
export type HeaderProps = Pick<StackHeaderProps, 'navigation'> &
  Partial<Pick<StackHeaderProps, 'options' | 'back' | 'route'>>;

export interface BackButtonHeaderProps extends HeaderProps {
  title?: ReactNode;
  /** "x" turns it into a close button. */
  icon?: GlyphName;
  onPress?: () => void;
  accessoryView?: ReactNode;
  blur?: boolean;
  edges?: readonly Edge[];
}

/** The width reserved on both sides of the title, for an icon button each. */
const ROOM_FOR_BUTTONS = 128;

/** The header of the host's stacks: a title, and a back button if there is a previous screen. */
export const BackButtonHeader = ({
  navigation,
  options,
  back,
  title,
  icon = 'arrow-left',
  onPress,
  accessoryView,
  blur = true,
  edges = ['top', 'right', 'left'],
}: BackButtonHeaderProps) => {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const shownTitle =
    title ?? (typeof options?.headerTitle === 'string' ? options.headerTitle : options?.title);
  const maxWidth = width - ROOM_FOR_BUTTONS;

  const goBack = () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };

  return (
    <SafeAreaView edges={edges}>
      {isIos && blur && <BlurView />}
      <View style={styles.row}>
        {back && (
          <IconButton
            icon={icon}
            size="small"
            variant="secondary"
            hitSlop={10}
            aria-label={icon === 'x' ? t('accessibility.close') : t('accessibility.back')}
            onPress={onPress ?? goBack}
            style={styles.button}
          />
        )}
        {typeof shownTitle === 'string' ? (
          <Text variant="body1Bold" role="heading" numberOfLines={1} style={{ maxWidth }}>
            {shownTitle}
          </Text>
        ) : (
          <View style={{ maxWidth }}>{shownTitle}</View>
        )}
        {accessoryView && <View style={styles.accessory}>{accessoryView}</View>}
      </View>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  row: {
    flexShrink: 0,
    minHeight: 72,
    padding: spacing.standard,
    alignItems: 'center',
    justifyContent: 'center',
  },
  button: { position: 'absolute', left: spacing.standard },
  accessory: {
    position: 'absolute',
    left: 0,
    right: spacing.gutter,
    alignItems: 'flex-end',
    pointerEvents: 'box-none',
  },
});
