/*
 * Draws one test result as a row with two separate press targets: a radio area with the
 * description and date, and a link that opens the result. It keeps no state of its own; whether it
 * is checked or disabled comes from the parent, and presses are only reported back.
 */
import { getSpaceFromToken, themedStyles, useTheme, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { dateFormats, formatDate } from '../../../../formats';
import type { TestResultSummary } from '../../../testResults/records/TestResult';

interface TestResultListItemProps {
  result: TestResultSummary;
  checked: boolean;
  /**
   * Blocks both targets, the link as well as the radio.
   */
  disabled: boolean;
  onPressRadio: () => void;
  /**
   * Separate from onPressRadio, and a press on the link calls only this one. A parent that wants
   * viewing to select the result too has to do so in its own handler.
   */
  onPressView: () => void;
}

/**
 * The two Pressables are siblings and not nested, so each is its own element for touch and for
 * screen readers. A date that can't be formatted leaves its line empty instead of dropping it.
 */
export const TestResultListItem = ({
  result,
  checked,
  disabled,
  onPressRadio,
  onPressView,
}: TestResultListItemProps) => {
  const { t } = useTranslation('messaging');
  const styles = getStylesWithTheme(useTheme().theme);
  // Used as the visible text and, joined with the description, as the accessibility label, so that
  // the otherwise identical links of a list can be told apart.
  const view = t('testResultListItem.view');
  return (
    <View style={styles.row}>
      <Pressable
        role="radio"
        aria-checked={checked}
        testID="radio-button"
        disabled={disabled}
        onPress={onPressRadio}
        style={styles.choice}
      >
        <View style={styles.ring}>{checked && <View style={styles.dot} />}</View>
        <View style={styles.texts}>
          <WuiText text={result.description} textVariant="font-subheading-1" />
          <WuiText
            text={formatDate(result.date, dateFormats.fullDate) ?? ''}
            textVariant="font-body-2"
            style={styles.date}
          />
        </View>
      </Pressable>
      <Pressable
        role="button"
        aria-label={`${view} ${result.description}`}
        disabled={disabled}
        onPress={onPressView}
        style={styles.view}
      >
        <WuiText text={view} textVariant="font-subheading-1" style={styles.link} />
      </Pressable>
    </View>
  );
};

/**
 * A radius of half the width makes the ring and the dot circles. The 20-point ring has a 2-point
 * border, which leaves 16 inside, so the centred 10-point dot has 3 points of space on each side.
 * The flex on the choice area pushes the link to the end of the row.
 */
const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    row: { flexDirection: 'row' },
    choice: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: getSpaceFromToken(spacing['space-80']),
      paddingVertical: getSpaceFromToken(spacing['space-80']),
      paddingLeft: getSpaceFromToken(spacing['space-100']),
    },
    ring: {
      width: 20,
      height: 20,
      borderRadius: 10,
      borderWidth: 2,
      alignItems: 'center',
      justifyContent: 'center',
      borderColor: colors['color-border-brand-secondary-active'],
    },
    dot: {
      width: 10,
      height: 10,
      borderRadius: 5,
      backgroundColor: colors['color-icon-brand-secondary-active'],
    },
    texts: { flex: 1 },
    date: { color: colors['color-text-secondary'] },
    view: { justifyContent: 'center', paddingHorizontal: getSpaceFromToken(spacing['space-100']) },
    link: { color: colors['color-text-link-default'] },
  }),
);
