import { links } from '@wren/device';
import { Platform, type Role, ScrollView, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useTheme } from '../theme';
import WuiText, { type WuiTextProps } from '../WuiText';
import type { Span, TextKind } from './blocks';
import { textOfSpans } from './textFromHtml';

export interface HtmlTextStyles extends Pick<WuiTextProps, 'allowFontScaling' | 'maxFontSizeMultiplier'> {
  /** Applied to the text of every paragraph. */
  style?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
}

interface HtmlTextProps extends HtmlTextStyles {
  kind: TextKind;
  spans: Span[];
}

const isWeb = Platform.OS === 'web';
/** React Native's types lack this role, which only browsers know. */
const STRUCK_ROLE = isWeb && { role: 'deletion' as Role };

const hasColumns = (text: string) => /\S( {3}|\t)/.test(text);

export const HtmlText = ({ kind, spans, style, linkStyle, ...scaling }: HtmlTextProps) => {
  const { theme } = useTheme();
  const linkColor = { color: theme.colors['color-text-link-default'] };
  const plainText = textOfSpans(spans);
  const scrollsSideways = kind === 'preformatted' && hasColumns(plainText);

  const text = (
    <WuiText
      {...scaling}
      role={kind === 'heading' ? 'heading' : undefined}
      // A native screen reader would read struck-through text like any other.
      aria-label={!isWeb && spans.some(({ isStruck }) => isStruck) ? plainText : undefined}
      style={[style, kind === 'heading' && styles.bold, scrollsSideways && styles.monospace]}
    >
      {spans.map(({ text, isBold, isItalic, isUnderlined, isStruck, address }, index) => (
        <WuiText
          key={index}
          {...scaling}
          {...(isStruck && !address && STRUCK_ROLE)}
          text={text}
          onPress={address ? () => links.open(address).catch(() => {}) : undefined}
          style={[
            isBold && styles.bold,
            isItalic && styles.italic,
            isUnderlined && styles.underlined,
            address && [styles.underlined, linkColor, linkStyle],
            isStruck && styles.struck,
          ]}
        />
      ))}
    </WuiText>
  );

  // Wrapping the lines would move values out of their columns.
  return scrollsSideways ? (
    <ScrollView horizontal persistentScrollbar tabIndex={0}>
      {text}
    </ScrollView>
  ) : (
    text
  );
};

const styles = StyleSheet.create({
  bold: { fontWeight: '700' },
  italic: { fontStyle: 'italic' },
  underlined: { textDecorationLine: 'underline' },
  struck: { textDecorationLine: 'line-through' },
  monospace: { fontFamily: Platform.select({ ios: 'Menlo', default: 'monospace' }) },
});
