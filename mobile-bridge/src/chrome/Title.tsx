import { useTheme, WuiText } from '@wren/mobile-ui';
import { AppContextType, useApp } from '../contract';

/** The large title of a screen. */
export const Title = ({ text }: { text: string }) => {
  const { appContext } = useApp();
  const { colors } = useTheme().theme;
  const color =
    colors[appContext === AppContextType.kestrel ? 'color-text-brand-default' : 'color-text-default'];
  return <WuiText role="heading" text={text} textVariant="font-heading-2" style={{ color }} />;
};
