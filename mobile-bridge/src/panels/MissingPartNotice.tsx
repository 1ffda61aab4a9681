import { Banner, getSpaceFromToken, useTheme, WuiText } from '@wren/mobile-ui';
import { View } from 'react-native';

/** Says which part of a screen failed to load, so that the rest doesn't pass for everything there is. */
export const MissingPartNotice = ({ text }: { text: string }) => {
  const { spacing } = useTheme().theme;
  return (
    <View role="alert" style={{ padding: getSpaceFromToken(spacing['space-100']) }}>
      <Banner>
        <WuiText text={text} textVariant="font-body-2" />
      </Banner>
    </View>
  );
};
