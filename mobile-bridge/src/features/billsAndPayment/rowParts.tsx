import { useTheme, WuiText } from '@wren/mobile-ui';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '../../formats';
import { ImagesAssets } from '../../pictures';

/** The left side of a bill's, a statement's or a payment's row. */
export const RowTexts = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <View style={{ flex: 1 }}>
    <WuiText text={title} textVariant="font-subheading-1" />
    <WuiText
      text={subtitle}
      textVariant="font-body-2"
      style={{ color: useTheme().theme.colors['color-text-secondary'] }}
    />
  </View>
);

export const Row = ({ children }: PropsWithChildren) => <View style={styles.row}>{children}</View>;

export const longDate = (date?: string | null) => formatDate(date ?? '', 'MMMM d, yyyy') ?? '';

export const chevron = { src: ImagesAssets.chevronRight, iconSize: 'size-20' } as const;

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
