/*
 * Shows a title row that opens and closes the content below it when pressed. Each item keeps its
 * own open state and tells its parent nothing, so opening one leaves the others as they are.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChevronDown, ChevronUp } from '../assets/png/index.generated';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getSpaceFromToken } from '../tokens';
import WuiIcon from '../WuiIcon';
import WuiText from '../WuiText';

export const WuiAccordionItem = ({ title, content }: { title: string; content?: ReactNode }) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  // Closed content is unmounted rather than hidden. Any state inside it, such as typed text, is
  // lost on closing, and effects in it run again on the next opening.
  const [isOpen, setIsOpen] = useState(false);

  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <WuiText text={title} textVariant="font-body-1" style={styles.title} />
        <WuiIcon.Simple
          src={isOpen ? ChevronUp : ChevronDown}
          iconSize="size-16"
          color={theme.colors['color-icon-default']}
        />
      </TouchableOpacity>
      {isOpen && <View style={styles.content}>{content}</View>}
      <View style={styles.divider} />
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) => {
  // The header, the content and the divider all start at this inset, which keeps them aligned on
  // the left. Change it for all three together.
  const inset = getSpaceFromToken(spacing['space-100']);
  const backgroundColor = colors['color-background-surface-default'];
  return StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: getSpaceFromToken(spacing['space-80']),
      padding: inset,
      backgroundColor,
    },
    title: { flex: 1 },
    content: { paddingHorizontal: inset, paddingBottom: inset, backgroundColor },
    divider: {
      height: StyleSheet.hairlineWidth,
      marginLeft: inset,
      backgroundColor: colors['color-border-divider'],
    },
  });
});
