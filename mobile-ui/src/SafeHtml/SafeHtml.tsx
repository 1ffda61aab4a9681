import { links } from '@wren/device';
import { useMemo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../theme';
import WuiText, { type WuiTextProps } from '../WuiText';
import { type Block, readHtml, type Span } from './readHtml';

interface SafeHtmlProps extends Pick<WuiTextProps, 'allowFontScaling' | 'maxFontSizeMultiplier'> {
  /** Markup from outside: a message, a letter, a server's question. */
  html: string;
  /** Laid over the text of every paragraph. */
  style?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const MARKER_WIDTH = 24;

/** Draws outside markup as native text: no scripts, frames, pictures or styles, and only safe links. */
export const SafeHtml = ({ html, style, linkStyle, containerStyle, testID, ...scaling }: SafeHtmlProps) => {
  const { theme } = useTheme();
  const blocks = useMemo(() => readHtml(html), [html]);
  const linkColor = { color: theme.colors['color-text-link-default'] };
  const lineColor = { borderColor: theme.colors['color-border-secondary-default'] };

  const drawSpan = ({ text, isBold, isItalic, isUnderlined, address }: Span, at: number) => (
    <WuiText
      key={at}
      {...scaling}
      text={text}
      onPress={address ? () => links.open(address) : undefined}
      style={[
        isBold && styles.bold,
        isItalic && styles.italic,
        isUnderlined && styles.underlined,
        address && [styles.underlined, linkColor, linkStyle],
      ]}
    />
  );

  const drawBlock = ({ kind, spans, marker, depth, isQuoted }: Block, at: number) => {
    const quote = isQuoted && [styles.quote, lineColor];
    if (kind === 'rule') return <View key={at} style={[styles.rule, lineColor, quote]} />;

    const isHeading = kind === 'heading';
    return (
      <View key={at} style={[styles.block, { marginLeft: Math.max(0, depth - 1) * MARKER_WIDTH }, quote]}>
        {depth > 0 && <WuiText {...scaling} text={marker ?? ''} style={[style, styles.marker]} />}
        <WuiText
          {...scaling}
          role={isHeading ? 'heading' : undefined}
          style={[style, isHeading && styles.bold, styles.text]}
        >
          {spans.map(drawSpan)}
        </WuiText>
      </View>
    );
  };

  return (
    <View testID={testID} style={[styles.blocks, containerStyle]}>
      {blocks.map(drawBlock)}
    </View>
  );
};

const styles = StyleSheet.create({
  blocks: { gap: 8 },
  block: { flexDirection: 'row' },
  text: { flex: 1 },
  marker: { width: MARKER_WIDTH },
  bold: { fontWeight: '700' },
  italic: { fontStyle: 'italic' },
  underlined: { textDecorationLine: 'underline' },
  quote: { borderLeftWidth: 2, paddingLeft: 12 },
  rule: { borderBottomWidth: 1 },
});
