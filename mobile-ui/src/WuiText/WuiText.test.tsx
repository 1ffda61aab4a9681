import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { WuiText, type WuiTextProps } from './WuiText';

const propsOf = (text: string) => screen.getByText(text).props;
const faceOf = (text: string) => StyleSheet.flatten(propsOf(text).style).fontFamily;

test("a text uses the host's default props unless it overrides them", () => {
  WuiText.defaultProps = { maxFontSizeMultiplier: 1.33 };
  render(
    <>
      <WuiText text="plain" />
      <WuiText text="own" maxFontSizeMultiplier={2} />
    </>,
  );
  WuiText.defaultProps = {};

  expect(propsOf('plain').maxFontSizeMultiplier).toBe(1.33);
  expect(propsOf('own').maxFontSizeMultiplier).toBe(2);
});

test.each<[string, WuiTextProps]>([
  ['CeraPro-Regular', {}],
  ['CeraPro-Bold', { textVariant: 'font-heading-3' }],
  ['CeraPro-Bold', { style: { fontWeight: '600' } }],
  ['CeraPro-Medium', { textVariant: 'font-heading-3', customStyles: { fontWeight: '500' } }],
  ['CeraPro-BoldItalic', { textVariant: 'font-heading-3', style: { fontStyle: 'italic' } }],
])('uses the font family %s for its weight and style', (face, props) => {
  render(<WuiText {...props} text="Hello" />);
  expect(faceOf('Hello')).toBe(face);
});

test("a nested text inherits its parent's font family", () => {
  render(
    <WuiText textVariant="font-heading-3">
      Call <WuiText text="911" /> or <WuiText text="us" style={{ fontWeight: '400' }} />
    </WuiText>,
  );
  expect([faceOf('911'), faceOf('us')]).toEqual(['CeraPro-Bold', 'CeraPro-Regular']);
});
