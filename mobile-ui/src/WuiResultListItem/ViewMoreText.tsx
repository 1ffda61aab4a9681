import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChevronDown, ChevronUp } from '../assets/png/index.generated';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getSpaceFromToken } from '../tokens';
import { touchArea } from '../touchArea';
import WuiIcon from '../WuiIcon';
import WuiText from '../WuiText';

interface ViewMoreTextProps {
  text?: string;
  /** The number of lines shown while collapsed. */
  initialVisibleLines?: number;
}

const TOGGLE_HEIGHT = 23;

const heightOf = ({ current }: RefObject<View | null>) => current?.getBoundingClientRect().height ?? 0;

/** Truncates a note after some lines, with a toggle if anything is hidden. */
export const ViewMoreText = ({ text = '', initialVisibleLines }: ViewMoreTextProps) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  const [isExpanded, setIsExpanded] = useState(false);
  const [isCut, setIsCut] = useState(false);
  const whole = useRef<View>(null);
  const cut = useRef<View>(null);
  const measure = () => setIsCut(heightOf(whole) > heightOf(cut) + 1);
  // Before the note is drawn, because a toggle that appears later moves the buttons below it from under a finger.
  useLayoutEffect(measure);

  return (
    <View style={styles.note}>
      {/* Measures two invisible copies, full and truncated: react-native-web has no `onTextLayout`. */}
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.unseen}>
        <View ref={whole} onLayout={measure} style={styles.copy}>
          <WuiText text={text} textVariant="font-body-2" />
        </View>
        <View ref={cut} style={styles.copy}>
          <WuiText text={text} textVariant="font-body-2" numberOfLines={initialVisibleLines} />
        </View>
      </View>
      <WuiText
        text={text}
        textVariant="font-body-2"
        adjustsFontSizeToFit={false}
        numberOfLines={isExpanded ? undefined : initialVisibleLines}
        style={styles.text}
      />
      {isCut && (
        <View style={styles.toggle}>
          <TouchableOpacity
            accessibilityRole="button"
            aria-expanded={isExpanded}
            onPress={() => setIsExpanded(!isExpanded)}
            style={[touchArea(TOGGLE_HEIGHT), styles.toggleRow]}
          >
            <View style={styles.word}>
              <WuiText text={isExpanded ? 'View less' : 'View more'} textVariant="font-body-2" />
            </View>
            <WuiIcon.Simple
              src={isExpanded ? ChevronUp : ChevronDown}
              size={12}
              color={theme.colors['color-icon-default']}
            />
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    note: { marginTop: getSpaceFromToken(spacing['space-40']) },
    unseen: { position: 'absolute', left: 0, right: 0, height: 0, opacity: 0, overflow: 'hidden' },
    // On phones a copy in the flow would be no higher than the box around it.
    copy: { position: 'absolute', left: 0, right: 0 },
    text: { color: colors['color-text-secondary'] },
    toggle: { alignSelf: 'flex-start', marginTop: getSpaceFromToken(spacing['space-60']) },
    toggleRow: { flexDirection: 'row', alignItems: 'center' },
    word: {
      marginRight: getSpaceFromToken(spacing['space-20']),
      paddingBottom: 2,
      borderBottomWidth: 1,
      borderColor: colors['color-text-default'],
    },
  }),
);
