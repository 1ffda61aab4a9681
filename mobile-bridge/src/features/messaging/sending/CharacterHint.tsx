import { useTheme, WuiIcon, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SvgAssets } from '../../../pictures';
import { SHOW_REMAINING_CHARS_THRESHOLD } from '../constants';

interface CharacterHintProps {
  text: string;
  limit: number;
  /** Renders as a coloured banner above a field instead of a note next to a button. */
  isBanner?: boolean;
}

/** Shows the remaining characters near the limit, or the excess over it. */
export const CharacterHint = ({ text, limit, isBanner = false }: CharacterHintProps) => {
  const { t } = useTranslation('messaging');
  const { colors } = useTheme().theme;
  const remaining = limit - text.length;
  const isOver = remaining < 0;
  const backgroundColor =
    colors[isOver ? 'color-background-surface-critical-default' : 'color-background-brand'];

  if (remaining >= SHOW_REMAINING_CHARS_THRESHOLD) return null;
  return (
    <View
      testID="helper-text"
      aria-live="polite"
      style={[styles.row, isBanner && [styles.banner, { backgroundColor }]]}
    >
      {(isOver || isBanner) && (
        <WuiIcon.Simple src={isOver ? SvgAssets.ErrorSolid : SvgAssets.InfoSolid} size={16} />
      )}
      <WuiText
        text={t(isOver ? 'charactersOver' : 'charactersRemaining', { count: Math.abs(remaining) })}
        textVariant="font-body-2"
        style={[
          styles.text,
          !isBanner && { color: colors[isOver ? 'color-text-critical-default' : 'color-text-hint'] },
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  banner: { flexShrink: 0, paddingVertical: 8, paddingHorizontal: 16 },
  text: { flexShrink: 1 },
});
