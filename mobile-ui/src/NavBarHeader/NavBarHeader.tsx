import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { PressArea } from '../PressArea';
import { type Theme, useTheme } from '../theme';
import { getSpaceFromToken } from '../tokens';
import WuiIcon, { type SimpleIconProps } from '../WuiIcon';
import WuiText from '../WuiText';

interface NavBarHeaderProps {
  headerHeadingText?: string;
  customTextStyle?: StyleProp<TextStyle>;
  /** Its `aria-label` is the left button's accessible name; defaults to "Back". */
  leftIconProps?: SimpleIconProps;
  rightIconProps?: SimpleIconProps;
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  onLeftIconPress?: () => void;
  onRightIconPress?: () => void;
  headerContainerStyle?: StyleProp<ViewStyle>;
}

export const NavBarHeader = ({
  headerHeadingText,
  customTextStyle,
  leftIconProps,
  rightIconProps,
  leftElement,
  rightElement,
  onLeftIconPress,
  onRightIconPress,
  headerContainerStyle,
}: NavBarHeaderProps) => {
  const { theme, themeName } = useTheme();

  return (
    <View style={[styles.header, getBrandStyles(theme, themeName === 'kestrel'), headerContainerStyle]}>
      <PressArea
        onPress={onLeftIconPress}
        aria-label={leftIconProps?.['aria-label'] ?? 'Back'}
        style={styles.side}
      >
        {() => (
          <>
            {leftIconProps && <WuiIcon.Simple {...leftIconProps} />}
            {leftElement}
          </>
        )}
      </PressArea>
      <WuiText
        text={headerHeadingText}
        role="heading"
        textStyleVariant="wrenHeaderHeading"
        numberOfLines={1}
        style={[styles.title, customTextStyle]}
      />
      <PressArea
        onPress={onRightIconPress}
        aria-label={rightIconProps?.['aria-label']}
        style={[styles.side, styles.end]}
      >
        {() => (
          <>
            {rightIconProps && <WuiIcon.Simple {...rightIconProps} />}
            {rightElement}
          </>
        )}
      </PressArea>
    </View>
  );
};

const getBrandStyles = ({ colors, spacing }: Theme, isKestrel: boolean) => ({
  height: isKestrel ? 56 : 44,
  backgroundColor: colors[isKestrel ? 'color-background-surface-default' : 'color-background-brand'],
  paddingHorizontal: getSpaceFromToken(spacing['space-60']),
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center', minWidth: 44, minHeight: 44 },
  end: { justifyContent: 'flex-end' },
  title: { textAlign: 'center', alignSelf: 'center', flexShrink: 1 },
});
