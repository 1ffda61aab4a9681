import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { colors, spacing } from '#/components/theme';

/** The skeleton of a visit card. */
export const VisitsPlaceholder = () => {
  const { t } = useTranslation('base-Spinner');

  return (
    <View accessible role="progressbar" aria-label={t('loading')} style={styles.section}>
      <View style={styles.title} />
      <View style={styles.card}>
        <View style={styles.avatar} />
        <View style={styles.lines}>
          <View style={styles.line} />
          <View style={[styles.line, styles.shortLine]} />
        </View>
      </View>
    </View>
  );
};

const shade = { backgroundColor: colors.objectSubtle };

const styles = StyleSheet.create({
  section: { gap: spacing.standard },
  title: { width: '45%', height: 24, borderRadius: 8, ...shade },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.standard,
    padding: spacing.standard,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.objectSubtle,
  },
  avatar: { width: 56, height: 56, borderRadius: 28, ...shade },
  lines: { flex: 1, gap: spacing.condensed },
  line: { height: 16, borderRadius: 8, ...shade },
  shortLine: { width: '60%' },
});
