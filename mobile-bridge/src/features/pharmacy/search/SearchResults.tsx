/*
 * Shows what belongs to the current search: a hint, a spinner, an error, a no-results view or the
 * list of pharmacies. The order of the checks matters, because each one relies on the earlier ones
 * having been ruled out. A pressed row hands its whole pharmacy to the parent.
 */
import {
  getSpaceFromToken,
  loadState,
  themedStyles,
  useTheme,
  WuiList,
  WuiListItem,
  WuiSpinner,
  WuiText,
} from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';
import { AnalyticSegmentSource } from '../../../analytics';
import { useApp } from '../../../contract';
import { ErrorScreen } from '../../../panels';
import { getChevronRightIcon } from '../../../pictures';
import { getPharmacyListIcon } from '../../medications/listIcons';
import { PharmacyNoResultsView } from '../components';
import type { Pharmacy } from '../records/Pharmacy';
import { joinPresent } from '../records/pharmacyTexts';
import { usePharmacySearch } from './usePharmacySearch';

interface SearchResultsProps {
  /** The debounced text. */
  search: string;
  /**
   * Tells whether the field is empty right now, which the debounced search can't.
   */
  isFieldEmpty: boolean;
  onSelect: (pharmacy: Pharmacy) => void;
}

export const SearchResults = ({ search, isFieldEmpty, onSelect }: SearchResultsProps) => {
  const { appContext } = useApp();
  const styles = getStylesWithTheme(useTheme().theme);
  const result = usePharmacySearch({ search }, search === '');
  const pharmacies = result.data?.pharmacies;
  const state = loadState(result, pharmacies);

  // Comes before the state checks, because the query is skipped for an empty search and has no
  // outcome to judge.
  if (search === '') {
    return (
      <WuiText
        text="Search results will appear here"
        style={[styles.notice, styles.hint, styles[appContext]]}
      />
    );
  }
  if (state === 'loading') return <WuiSpinner size="small" containerStyle={styles.notice} />;
  if (state === 'failed') return <ErrorScreen error={result.error} source={AnalyticSegmentSource.myHealth} />;
  // Clearing "xyz" empties the field at once, but search stays "xyz" until the pause is over.
  // During that gap an empty list is drawn instead of the no-results view.
  if (!pharmacies?.length && !isFieldEmpty) {
    return (
      <View style={styles.notice}>
        <PharmacyNoResultsView />
      </View>
    );
  }
  // With "handled", a row reacts to the first tap even while the keyboard is open, instead of that
  // tap only closing the keyboard.
  return (
    <WuiList
      data={pharmacies}
      renderItem={({ item }) => (
        <WuiListItem
          title={item.name ?? ''}
          subtitle={joinPresent([item.address, joinPresent([item.state, item.zip], ' ')])}
          leftIconProps={{ src: getPharmacyListIcon(appContext), size: 48 }}
          rightIconProps={{ src: getChevronRightIcon(), size: 16 }}
          onPress={() => onSelect(item)}
        />
      )}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.rows}
    />
  );
};

/**
 * The hint picks its colour with styles[appContext], so the kestrel and wren keys must match the
 * values of appContext.
 */
const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    notice: { marginTop: 100 },
    hint: { textAlign: 'center' },
    kestrel: { color: colors['color-text-secondary'] },
    wren: { color: colors['color-text-hint'] },
    list: { marginTop: getSpaceFromToken(spacing['space-80']) },
    rows: { paddingBottom: getSpaceFromToken(spacing['space-200']) },
  }),
);
