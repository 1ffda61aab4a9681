/*
 * Shows the box with the provider's note, or the text saying that a review is still to come. The
 * decision and the texts come from getReviewNotice; this component lays them out, colours the box
 * for the current app and adds the avatar. The same isReviewed value drives the avatar and the
 * message section, so they agree with the text.
 */
import {
  getBorderRadiusFromToken,
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiText,
} from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';
import type { AnalyticSegmentSource } from '../../../analytics';
import { AppContextType, useApp } from '../../../contract';
import { getReviewNotice } from '../records/resultRules';
import type { ResultDetails } from '../records/TestResult';
import { ProviderAvatar } from './ProviderAvatar';
import { SendMessageSection } from './SendMessageSection';

interface TestResultReviewNoticeProps {
  details?: ResultDetails;
  /** A part of the details failed to load. */
  isIncomplete: boolean;
  source: AnalyticSegmentSource;
}

/** The provider's note on a result, or the notice that nobody has reviewed it yet. */
export const TestResultReviewNotice = ({ details, isIncomplete, source }: TestResultReviewNoticeProps) => {
  const { appContext } = useApp();
  const styles = getStylesWithTheme(useTheme().theme);
  // With isIncomplete set, a missing status no longer counts as unreviewed. A result with a note
  // and no status then shows the note as reviewed; without a note there is no notice at all.
  const notice = getReviewNotice(details, isIncomplete);
  // Nothing is drawn, not even an empty box, for example when a reviewed result has no note.
  if (!notice) return null;

  // The message section below needs a reviewed result and an app other than Kestrel. The
  // unreviewed notice has no specialty, so that line is left out.
  const { isReviewed, heading, specialty, body } = notice;
  return (
    <View style={[styles.box, styles[appContext]]}>
      <View style={styles.author}>
        <ProviderAvatar details={details} isReviewed={isReviewed} />
        <View style={styles.names}>
          <WuiText text={heading} textVariant="font-subheading-1" style={styles.heading} />
          {specialty ? <WuiText text={specialty} textVariant="font-body-2" style={styles.specialty} /> : null}
        </View>
      </View>
      <WuiText text={body} />
      {details && isReviewed && appContext !== AppContextType.kestrel && (
        <SendMessageSection details={details} source={source} />
      )}
    </View>
  );
};

/**
 * The wren and kestrel entries are looked up by the value of appContext, so their names have to
 * match those values.
 */
const getStylesWithTheme = themedStyles(({ border, colors, spacing }) =>
  StyleSheet.create({
    box: {
      marginTop: getSpaceFromToken(spacing['space-120']),
      marginHorizontal: getSpaceFromToken(spacing['space-100']),
      padding: getSpaceFromToken(spacing['space-80']),
      gap: getSpaceFromToken(spacing['space-60']),
    },
    wren: {
      backgroundColor: colors['color-background-surface-info-secondary-default'],
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-60']),
    },
    kestrel: {
      backgroundColor: colors['color-background-surface-info-default'],
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-80']),
    },
    author: { flexDirection: 'row', alignItems: 'center', gap: getSpaceFromToken(spacing['space-60']) },
    names: { flex: 1 },
    heading: { fontWeight: '600' },
    specialty: { color: colors['color-text-secondary'] },
  }),
);
