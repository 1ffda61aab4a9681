import { getSpaceFromToken, themedStyles, useTheme, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AppContextType, useApp } from '../../../contract';
import { DetailSection } from './DetailSection';

/** Things to know before the visit. */
export const AppointmentNotes = () => {
  const { t } = useTranslation('visits');
  const { appContext } = useApp();
  const styles = getStylesWithTheme(useTheme().theme);
  const list = appContext === AppContextType.wren ? 'wren' : 'oriole';
  const notes: readonly string[] = t(`detailView.notesSection.notes.${list}`, { returnObjects: true });

  return (
    <DetailSection title={t('detailView.notesSection.title')}>
      {notes.map(note => (
        <View key={note} style={styles.note}>
          <WuiText text="•" aria-hidden />
          <WuiText text={note} style={styles.text} />
        </View>
      ))}
    </DetailSection>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    note: { flexDirection: 'row', gap: getSpaceFromToken(spacing['space-40']) },
    text: { flex: 1 },
  }),
);
