import type { ReactNode } from 'react';
import { type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { PressArea } from '../PressArea';
import { useTheme } from '../theme';
import WuiAvatar, { type WuiAvatarProps } from '../WuiAvatar';
import WuiIcon, { type BoxedIconProps, type SimpleIconProps } from '../WuiIcon';
import WuiText, { type WuiTextProps } from '../WuiText';
import { getPressableStylesWithTheme, getStylesWithTheme } from './styles';

interface WuiListItemProps {
  title?: string;
  subtitle?: string;
  body?: string;
  titleProps?: WuiTextProps;
  subtitleProps?: WuiTextProps;
  bodyProps?: WuiTextProps;
  /** Replaces the three texts. */
  children?: ReactNode;
  leftIconProps?: BoxedIconProps;
  avatarProps?: WuiAvatarProps;
  rightIconProps?: SimpleIconProps;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  pressableProps?: Omit<PressableProps, 'children' | 'style'>;
}

export const WuiListItem = ({
  title,
  subtitle,
  body,
  titleProps,
  subtitleProps,
  bodyProps,
  children,
  leftIconProps,
  avatarProps,
  rightIconProps,
  onPress,
  containerStyle,
  pressableProps,
}: WuiListItemProps) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);

  const texts = (
    <>
      {title ? <WuiText text={title} textVariant="font-subheading-1" {...titleProps} /> : null}
      {subtitle ? (
        <WuiText
          text={subtitle}
          textVariant="font-body-2"
          style={title ? styles.belowText : undefined}
          {...subtitleProps}
        />
      ) : null}
      {body ? (
        <WuiText
          text={body}
          textVariant="font-body-2"
          style={title || subtitle ? styles.belowText : undefined}
          {...bodyProps}
        />
      ) : null}
    </>
  );

  return (
    <PressArea {...pressableProps} onPress={onPress}>
      {pressed => (
        <View style={[onPress && getPressableStylesWithTheme(theme, pressed), styles.row, containerStyle]}>
          <View style={styles.start}>
            {leftIconProps && <WuiIcon.Boxed containerStyle={styles.boxedIcon} {...leftIconProps} />}
            {avatarProps && (
              <View style={styles.avatar}>
                <WuiAvatar {...avatarProps} />
              </View>
            )}
            <View style={[styles.content, rightIconProps && styles.beforeIcon]}>{children ?? texts}</View>
          </View>
          {rightIconProps && <WuiIcon.Simple {...rightIconProps} />}
        </View>
      )}
    </PressArea>
  );
};
