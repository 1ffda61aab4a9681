import { htmlFromText, SafeHtml, textFromHtml, useIsLocked } from '@wren/mobile-ui';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { defaultTheme } from '#/components/theme';

interface SecureMessagingMessageContentProps {
  /** The message's HTML. */
  content: string;
  editable?: boolean;
  /** Called with the full HTML after each change. */
  onContentChanged?: (content: string) => void;
  style?: StyleProp<ViewStyle>;
}

const SEPARATOR = '<br><br>';

/** The patient's own input is only text and line breaks: any other tag starts the quoted message. */
export const splitContent = (content: string) => {
  const end = content.search(/<(?!br\s*\/?>)/i);
  if (end < 0) return { typed: textFromHtml(content), quoted: '' };
  return { typed: textFromHtml(content.slice(0, end)), quoted: SEPARATOR + content.slice(end) };
};

const Editor = ({ content, onContentChanged }: SecureMessagingMessageContentProps) => {
  const { t } = useTranslation('partial-SecureMessagingMessageContent');
  const [given, setGiven] = useState(content);
  const [reported, setReported] = useState(content);
  const [{ typed, quoted }, setMessage] = useState(() => splitContent(content));
  if (content !== given) {
    setGiven(content);
    if (content !== reported) setMessage(splitContent(content));
  }

  const type = (text: string) => {
    const next = htmlFromText(text) + quoted;
    setMessage({ typed: text, quoted });
    setReported(next);
    onContentChanged?.(next);
  };

  return (
    <>
      <TextInput
        multiline
        aria-label={t('contentPlaceholder')}
        placeholder={t('contentPlaceholder')}
        placeholderTextColor={colors.textSecondary}
        selectionColor={colors.brandPrimary}
        value={typed}
        onChangeText={type}
        readOnly={useIsLocked()}
        style={styles.editor}
      />
      {quoted !== '' && <SafeHtml html={quoted} style={styles.text} />}
    </>
  );
};

/** The body of a secure message, read-only or editable. */
export const SecureMessagingMessageContent = ({ style, ...message }: SecureMessagingMessageContentProps) => (
  <View style={style}>
    {message.editable ? <Editor {...message} /> : <SafeHtml html={message.content} style={styles.text} />}
  </View>
);

const { colors, fontFamilies, fontSizes, lineHeights } = defaultTheme;

const styles = StyleSheet.create({
  text: {
    color: colors.textPrimary,
    fontFamily: fontFamilies.body1,
    fontSize: fontSizes.body1,
    lineHeight: lineHeights.body1,
  },
  editor: {
    minHeight: 120,
    paddingVertical: 12,
    color: colors.textPrimary,
    fontFamily: fontFamilies.body1,
    fontSize: fontSizes.body1,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
    // On phones a multiline input grows with its text by itself.
    ...Platform.select<object>({ web: { fieldSizing: 'content' } }),
  },
});
