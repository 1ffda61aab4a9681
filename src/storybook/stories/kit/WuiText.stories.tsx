import { useTheme, WuiText } from '@wren/mobile-ui';
import { kitStory, State } from './kitStory';
import { LONG_TEXT } from './samples';

const Variants = () => {
  const { theme } = useTheme();
  return (Object.keys(theme.text) as (keyof typeof theme.text)[]).map(variant => (
    <State key={variant} name={variant}>
      <WuiText textVariant={variant} text="Your care, made simple" />
    </State>
  ));
};

kitStory('WuiText', () => (
  <>
    <Variants />
    <State name="wrenHeaderHeading">
      <WuiText textStyleVariant="wrenHeaderHeading" text="Past visits" />
    </State>
    <State name="kestrelHeaderHeading">
      <WuiText textStyleVariant="kestrelHeaderHeading" text="Past visits" />
    </State>
    <State name="Weights and a link in a line">
      <WuiText>
        Call us at <WuiText onPress={() => undefined}>(602) 555-0142</WuiText>, in an{' '}
        <WuiText style={{ fontWeight: '700' }}>emergency</WuiText> call{' '}
        <WuiText style={{ fontStyle: 'italic' }}>911</WuiText>.
      </WuiText>
    </State>
    <State name="Cut after one line">
      <WuiText numberOfLines={1} text={LONG_TEXT} />
    </State>
  </>
));
