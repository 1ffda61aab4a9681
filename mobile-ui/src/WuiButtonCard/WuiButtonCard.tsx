import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { PressArea } from '../PressArea';
import { type Theme, useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getBorderRadiusFromToken, getSizeFromToken, getSpaceFromToken } from '../tokens';
import WuiAvatar, { type WuiAvatarProps } from '../WuiAvatar';
import WuiIcon, { type SimpleIconProps } from '../WuiIcon';
import WuiText, { type WuiTextProps } from '../WuiText';

export interface WuiButtonCardProps {
  title?: string;
  titleProps?: WuiTextProps;
  subtitle?: string;
  subtitleProps?: WuiTextProps;
  body?: string;
  bodyProps?: WuiTextProps;
  /** Replaces the three texts. */
  children?: ReactNode;
  smallIconProps?: SimpleIconProps;
  largeIconProps?: SimpleIconProps;
  avatarIconProps?: WuiAvatarProps;
  /** A URL or a bundled image. */
  rectangleImageSrc?: string | ImageSourcePropType;
  /** Without it the card has no frame. */
  onPress?: () => void;
  pressableProps?: Omit<PressableProps, 'children' | 'style'>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A selectable option: a bordered card with an image and up to three texts. */
export const WuiButtonCard = ({
  title,
  titleProps,
  subtitle,
  subtitleProps,
  body,
  bodyProps,
  children,
  smallIconProps,
  largeIconProps,
  avatarIconProps,
  rectangleImageSrc,
  onPress,
  pressableProps,
  containerStyle,
}: WuiButtonCardProps) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);

  const texts = (
    <View style={styles.texts}>
      {title ? (
        <WuiText text={title} numberOfLines={2} textStyleVariant="wrenHeaderHeading" {...titleProps} />
      ) : null}
      {subtitle ? (
        <WuiText
          text={subtitle}
          numberOfLines={1}
          textVariant="font-body-1"
          style={[styles.detail, title ? styles.belowText : null]}
          {...subtitleProps}
        />
      ) : null}
      {body ? (
        <WuiText
          text={body}
          numberOfLines={1}
          textVariant="font-body-1"
          style={[styles.detail, title || subtitle ? styles.belowText : null]}
          {...bodyProps}
        />
      ) : null}
    </View>
  );

  return (
    <PressArea {...pressableProps} onPress={onPress} style={styles.rounded}>
      {pressed => (
        <View style={onPress && [styles.frame, getFrameColors(theme, pressed)]}>
          <View style={[styles.row, containerStyle]}>
            {smallIconProps && (
              <View style={styles.picture}>
                <WuiIcon.Simple {...smallIconProps} size={24} />
              </View>
            )}
            {largeIconProps && (
              <View style={styles.picture}>
                <WuiIcon.Simple {...largeIconProps} size={48} />
              </View>
            )}
            {avatarIconProps && (
              <View style={styles.picture}>
                <WuiAvatar size="l" {...avatarIconProps} />
              </View>
            )}
            {rectangleImageSrc ? (
              <View style={styles.beforeImage}>
                <Image
                  source={
                    typeof rectangleImageSrc === 'string' ? { uri: rectangleImageSrc } : rectangleImageSrc
                  }
                  aria-hidden
                  style={styles.image}
                />
              </View>
            ) : null}
            {children ? <View style={styles.fill}>{children}</View> : texts}
          </View>
        </View>
      )}
    </PressArea>
  );
};

const getFrameColors = ({ colors }: Theme, pressed: boolean) => ({
  borderColor: colors[pressed ? 'color-border-secondary-active' : 'color-border-secondary-default'],
  backgroundColor: colors[pressed ? 'color-border-divider' : 'color-background-surface-default'],
});

const getStylesWithTheme = themedStyles(({ border, colors, size, spacing }) => {
  const inset = getSpaceFromToken(spacing['space-80']);
  const borderRadius = getBorderRadiusFromToken(border.radius['border-radius-60']);
  return StyleSheet.create({
    rounded: { borderRadius },
    frame: { borderWidth: 2, borderRadius },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: getSpaceFromToken(spacing['space-100']),
    },
    picture: { alignSelf: 'flex-start', marginLeft: inset },
    beforeImage: { paddingLeft: inset },
    image: { width: getSizeFromToken(size['size-480']), height: getSizeFromToken(size['size-280']) },
    fill: { flex: 1 },
    texts: { flex: 1, justifyContent: 'center', paddingHorizontal: inset },
    detail: { color: colors['color-text-secondary'] },
    belowText: { marginTop: getSpaceFromToken(spacing['space-10']) },
  });
});
