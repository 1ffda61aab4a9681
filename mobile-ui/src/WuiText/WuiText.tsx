import { createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { keyPress } from '../keyPress';
import { HeadingAwareText } from '../ScreenFocus';
import { withTextScale } from '../textScale';
import { type TextVariant, type Theme, useTheme } from '../theme';
import { withBrandFont } from '../theme/typeface';

export interface WuiTextProps extends TextProps {
  text?: string;
  children?: ReactNode;
  textVariant?: TextVariant;
  textStyleVariant?: 'wrenHeaderHeading' | 'kestrelHeaderHeading';
  customStyles?: StyleProp<TextStyle>;
}

/** The font family of the enclosing text, which nested texts inherit. */
const InheritedFontContext = createContext<TextStyle | undefined>(undefined);

const variantStyle = (theme: Theme, variant: TextVariant): TextStyle => {
  const { fontLineHeight, ...face } = theme.text[variant];
  return { ...face, lineHeight: fontLineHeight, color: theme.colors['color-text-default'] };
};

const headerTitleStyle = (theme: Theme, title: NonNullable<WuiTextProps['textStyleVariant']>): TextStyle =>
  title === 'kestrelHeaderHeading'
    ? { ...variantStyle(theme, 'font-heading-3'), color: theme.colors['color-text-brand-default'] }
    : variantStyle(theme, 'font-heading-4');

/** Text in the brand's typography. A nested text inherits its parent's style. */
export const WuiText = (props: WuiTextProps) => {
  const { text, children, textVariant, textStyleVariant, style, customStyles, ...textProps } = {
    ...WuiText.defaultProps,
    ...props,
  };
  const { theme } = useTheme();
  const surrounding = useContext(InheritedFontContext);
  const isNested = surrounding !== undefined;

  const ownLook = () => {
    if (textStyleVariant) return headerTitleStyle(theme, textStyleVariant);
    if (textVariant || !isNested) return variantStyle(theme, textVariant ?? 'font-body-1');
    return surrounding;
  };
  const look = StyleSheet.flatten([ownLook(), style, customStyles]);
  const { fontFamily, fontWeight, fontStyle } = look;
  const content = text ?? children;
  const role = textProps.role ?? (textProps.onPress && (isNested ? 'link' : 'button'));

  return (
    <HeadingAwareText
      {...(role === 'button' && keyPress.byEnter(textProps.onPress))}
      {...textProps}
      role={role}
      style={withTextScale(withBrandFont(look), textProps)}
    >
      {typeof content === 'string' ? (
        content
      ) : (
        <InheritedFontContext value={{ fontFamily, fontWeight, fontStyle }}>{content}</InheritedFontContext>
      )}
    </HeadingAwareText>
  );
};

/** Defaults for every text; the host sets them before the first render. */
WuiText.defaultProps = {} as Partial<WuiTextProps>;
