import { Pressable, StyleSheet } from 'react-native';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getSizeFromToken, getSpaceFromToken } from '../tokens';
import WuiIcon, { type SimpleIconProps } from '../WuiIcon';
import WuiText from '../WuiText';

interface TabProps {
  label?: string;
  selected: boolean;
  iconProps?: SimpleIconProps;
  onPress: () => void;
}

export const Tab = ({ label, selected, iconProps, onPress }: TabProps) => {
  const { theme } = useTheme();
  const { colors } = theme;
  const styles = getStylesWithTheme(theme);

  return (
    <Pressable
      role="tab"
      aria-selected={selected}
      onPress={onPress}
      style={[
        styles.tab,
        { borderBottomColor: selected ? colors['color-border-brand-default'] : 'transparent' },
      ]}
    >
      {iconProps && (
        <WuiIcon.Simple
          iconSize="size-20"
          {...iconProps}
          color={colors[selected ? 'color-tab-icon-active' : 'color-text-secondary']}
        />
      )}
      <WuiText
        text={label}
        textVariant="font-subheading-1"
        numberOfLines={1}
        style={[styles.label, { color: colors[selected ? 'color-tab-text-active' : 'color-text-secondary'] }]}
      />
    </Pressable>
  );
};

const getStylesWithTheme = themedStyles(({ size, spacing }) =>
  StyleSheet.create({
    tab: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: getSpaceFromToken(spacing['space-40']),
      // The minimum touch target; there is no size token for it.
      minHeight: 44,
      borderBottomWidth: getSizeFromToken(size['size-10']),
    },
    label: { flexShrink: 1 },
  }),
);
