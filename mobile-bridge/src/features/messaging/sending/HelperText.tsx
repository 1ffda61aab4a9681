import { useTheme, WuiIcon, WuiText } from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';
import { SvgAssets } from '../../../pictures';

interface HelperTextProps {
  type: 'error' | 'info';
  text: string;
  /** Renders as a coloured banner above a field instead of a note next to a button. */
  isBanner?: boolean;
}

export const HelperText = ({ type, text, isBanner = false }: HelperTextProps) => {
  const { colors } = useTheme().theme;
  const isError = type === 'error';
  const backgroundColor =
    colors[isError ? 'color-background-surface-critical-default' : 'color-background-brand'];

  return (
    <View
      testID="helper-text"
      aria-live="polite"
      style={[styles.row, isBanner && [styles.banner, { backgroundColor }]]}
    >
      {(isError || isBanner) && (
        <WuiIcon.Simple src={isError ? SvgAssets.ErrorSolid : SvgAssets.InfoSolid} size={16} />
      )}
      <WuiText
        text={text}
        textVariant="font-body-2"
        style={[
          styles.text,
          !isBanner && { color: colors[isError ? 'color-text-critical-default' : 'color-text-hint'] },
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
