import { useTheme, WuiIcon, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SvgAssets } from '../../../pictures';
import { SHOW_REMAINING_CHARS_THRESHOLD } from '../constants';

/** Counts the characters left near the limit, and those over it. */
export const CharacterHint = ({ text, limit }: { text: string; limit: number }) => {
  const { t } = useTranslation('messaging');
  const { colors } = useTheme().theme;
  const remaining = limit - text.length;
  const isOver = remaining < 0;

  if (remaining >= SHOW_REMAINING_CHARS_THRESHOLD) return null;
  return (
    <View aria-live="polite" style={styles.row}>
      {isOver && <WuiIcon.Simple src={SvgAssets.ErrorSolid} size={16} />}
      <WuiText
        text={t(isOver ? 'charactersOver' : 'charactersRemaining', { count: Math.abs(remaining) })}
        textVariant="font-body-2"
        style={{ flexShrink: 1, color: colors[isOver ? 'color-text-critical-default' : 'color-text-hint'] }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
