import { SafeHtml } from '@wren/mobile-ui';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { variantStyles } from '#/components/base/Text/variants';
import { colors } from '#/components/theme';

/** A questionnaire's HTML, as secondary body text unless `style` says otherwise. */
export const ServerHtml = ({ html, style }: { html: string; style?: StyleProp<TextStyle> }) => (
  <SafeHtml
    html={html}
    allowFontScaling={false}
    style={[variantStyles.body1, styles.text, style]}
    linkStyle={styles.link}
  />
);

const styles = StyleSheet.create({
  text: { color: colors.textSecondary },
  link: { color: colors.brandSecondary, textDecorationLine: 'none' },
});
