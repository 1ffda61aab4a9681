import { useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '../theme';
import WuiText from '../WuiText';
import type { Block } from './blocks';
import { HtmlTable } from './HtmlTable';
import { HtmlText, type HtmlTextStyles } from './HtmlText';
import { readHtml } from './readHtml';

interface SafeHtmlProps extends HtmlTextStyles {
  /** Untrusted HTML: a message, a letter or a question from the server. */
  html: string;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const MARKER_WIDTH = 24;

/** Renders untrusted markup as native text: no scripts, frames, images or styles, and only safe links. */
export const SafeHtml = ({ html, style, linkStyle, containerStyle, testID, ...scaling }: SafeHtmlProps) => {
  const { theme } = useTheme();
  const content = useMemo(() => readHtml(html), [html]);
  const lineColor = { borderColor: theme.colors['color-border-secondary-default'] };

  const renderContent = (block: Block) => {
    if (block.kind === 'rule') return <View style={[styles.rule, lineColor]} />;
    if (block.kind === 'table') return <HtmlTable rows={block.rows} renderBlocks={renderBlocks} />;
    return (
      <HtmlText {...scaling} kind={block.kind} spans={block.spans} style={style} linkStyle={linkStyle} />
    );
  };

  const renderBlocks = (blocks: Block[]) =>
    blocks.map((block, index) => (
      <View
        key={index}
        style={[
          styles.block,
          { marginLeft: Math.max(0, block.listDepth - 1) * MARKER_WIDTH },
          block.isQuoted && [styles.quote, lineColor],
        ]}
      >
        {block.listDepth > 0 && (
          <WuiText {...scaling} text={block.marker ?? ''} style={[style, styles.marker]} />
        )}
        <View style={styles.content}>{renderContent(block)}</View>
      </View>
    ));

  return (
    <View testID={testID} style={[styles.blocks, containerStyle]}>
      {renderBlocks(content)}
    </View>
  );
};

const styles = StyleSheet.create({
  blocks: { gap: 8 },
  block: { flexDirection: 'row' },
  content: { flex: 1 },
  marker: { minWidth: MARKER_WIDTH, flexShrink: 0, paddingRight: 4 },
  quote: { borderLeftWidth: 2, paddingLeft: 12 },
  rule: { borderBottomWidth: 1 },
});
