/*
 * Holds the building blocks that the result body stacks from top to bottom: date and provider, the
 * analyte list, the guide to negative results and the PDF button. They take plain values or
 * analytes and fetch nothing themselves. One set of styles serves them all, so a change to a
 * shared entry such as inset moves several sections at once.
 */
import { links } from '@wren/device';
import {
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiButton,
  WuiResultListItem,
  WuiText,
} from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';
import { Brand } from '../../../schema/enumerations';
import { settings } from '../../../settings';
import { getAnalyteDescription, getAnalyteFlag } from '../records/resultRules';
import type { Analyte } from '../records/TestResult';

interface TestResultsHeaderProps {
  providerName?: string | null;
  formattedDate?: string | null;
  labDepartmentBrand?: string | null;
}

/**
 * Each line is left out when its value is missing or empty. The provider is also hidden for the
 * Oriole brand; an imaging result has no brand, so its provider is shown.
 */
export const TestResultsHeader = ({
  providerName,
  formattedDate,
  labDepartmentBrand,
}: TestResultsHeaderProps) => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View style={styles.inset}>
      {formattedDate ? <WuiText text={formattedDate} /> : null}
      {providerName && labDepartmentBrand !== Brand.ORIOLE ? (
        <WuiText text={`Ordered by ${providerName}`} style={styles.secondary} />
      ) : null}
    </View>
  );
};

/**
 * The column labels appear only when there are rows under them. Rows are keyed by position because
 * the queried analytes carry no id and two may share a name. A flag of "Normal" in any letter case
 * is dropped. The description needs both range and units: "3.5-5.0" and "mmol/L" give "Normal
 * range: 3.5-5.0 mmol/L", followed by a blank line and the note if there is one.
 */
export const LabResultDetails = ({ analytes }: { analytes: Analyte[] }) => {
  const styles = getStylesWithTheme(useTheme().theme);
  const label = [styles.semibold, styles.secondary];
  return (
    <View style={styles.section}>
      <WuiText
        role="heading"
        text="Result details"
        textVariant="font-heading-3"
        style={[styles.inset, styles.semibold]}
      />
      {analytes.length > 0 && (
        <View style={[styles.inset, styles.labels]}>
          <WuiText text="Name" textVariant="font-subheading-1" style={label} />
          <WuiText text="Result" textVariant="font-subheading-1" style={label} />
        </View>
      )}
      {analytes.map((analyte, index) => (
        <WuiResultListItem
          key={index}
          title={analyte.analyteName ?? ''}
          value={analyte.value ?? ''}
          flag={getAnalyteFlag(analyte)}
          body={getAnalyteDescription(analyte)}
          initialVisibleLines={5}
        />
      ))}
    </View>
  );
};

/**
 * The rejection is absorbed here because the press handler does not wait for the promise;
 * otherwise it would surface as an unhandled rejection.
 */
const openGuide = () => links.open(settings.negativeResultGuide).catch(() => undefined);

/**
 * The link is nested inside the sentence's text so that both wrap as one paragraph. The rest of
 * the sentence is a string expression because JSX would trim its leading space, joining "guide"
 * and "on".
 */
export const NegativeResultGuide = () => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View style={[styles.inset, styles.section]}>
      <WuiText
        text="Negative result?"
        textVariant="font-subheading-2"
        style={[styles.bold, styles.secondary]}
      />
      <WuiText textVariant="font-subheading-2" style={styles.secondary}>
        <WuiText text="See this guide" onPress={openGuide} style={styles.link} />
        {' on how to interpret a negative result for common labs.'}
      </WuiText>
    </View>
  );
};

export const ViewPdfButton = ({ onPress }: { onPress: () => void }) => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View style={[styles.inset, styles.button]}>
      <WuiButton buttonVariant="secondary" text="View results in PDF" onPress={onPress} />
    </View>
  );
};

/**
 * The inset entry sets only horizontal padding, so it can be combined with the vertical spacing of
 * section, labels or button without overriding it.
 */
const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    inset: { paddingHorizontal: getSpaceFromToken(spacing['space-100']) },
    section: { marginTop: getSpaceFromToken(spacing['space-120']) },
    labels: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      marginTop: getSpaceFromToken(spacing['space-80']),
    },
    button: { paddingVertical: getSpaceFromToken(spacing['space-120']) },
    semibold: { fontWeight: '600' },
    bold: { fontWeight: '700' },
    secondary: { color: colors['color-text-secondary'] },
    link: { color: colors['color-text-link-default'], textDecorationLine: 'underline' },
  }),
);
