import { StyleSheet, View } from 'react-native';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getSpaceFromToken } from '../tokens';
import WuiText from '../WuiText';
import { ViewMoreText } from './ViewMoreText';

interface WuiResultListItemProps {
  /** What was measured. */
  title: string;
  value: string;
  /** How the result is abnormal. */
  flag?: string | null;
  body?: string | null;
  initialVisibleLines?: number;
}

/** A text with at least this share of the combined length gets twice the other's width. */
const LONG_SHARE = 0.7;

export const flexOf = (text: string, other: string) =>
  text.length > LONG_SHARE * (text.length + other.length) ? 2 : 1;

const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** One measured value of a test result. */
export const WuiResultListItem = ({
  title,
  value,
  flag,
  body,
  initialVisibleLines,
}: WuiResultListItemProps) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);

  return (
    <View style={styles.row}>
      <View style={styles.header}>
        <WuiText
          text={title}
          textVariant="font-subheading-1"
          style={[styles.bold, styles.title, { flex: flexOf(title, value) }]}
        />
        <WuiText
          text={value}
          textVariant="font-subheading-1"
          style={[styles.bold, styles.value, { flex: flexOf(value, title) }]}
        />
      </View>
      {flag ? (
        <View style={styles.flag}>
          <WuiText
            text={capitalized(flag)}
            textVariant="font-subheading-2"
            style={[styles.bold, styles.flagText]}
          />
        </View>
      ) : null}
      {body ? <ViewMoreText text={body} initialVisibleLines={initialVisibleLines} /> : null}
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    row: {
      marginTop: getSpaceFromToken(spacing['space-100']),
      marginHorizontal: getSpaceFromToken(spacing['space-100']),
      paddingBottom: getSpaceFromToken(spacing['space-100']),
      borderBottomWidth: 1,
      borderColor: colors['color-border-divider'],
    },
    header: { flexDirection: 'row', justifyContent: 'space-between' },
    bold: { fontWeight: '700' },
    // In a browser a long word would otherwise push the value off the screen.
    title: { minWidth: 0 },
    value: { textAlign: 'right', paddingLeft: getSpaceFromToken(spacing['space-80']) },
    flag: {
      alignSelf: 'flex-start',
      marginTop: getSpaceFromToken(spacing['space-40']),
      paddingHorizontal: getSpaceFromToken(spacing['space-40']),
      paddingVertical: getSpaceFromToken(spacing['space-20']),
      borderRadius: getSpaceFromToken(spacing['space-20']),
      backgroundColor: colors['color-background-fill-attention-default'],
    },
    flagText: { color: colors['color-text-attention-default'] },
  }),
);
