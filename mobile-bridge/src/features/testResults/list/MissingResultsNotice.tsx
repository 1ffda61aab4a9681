import { Banner, getSpaceFromToken, useTheme, WuiText } from '@wren/mobile-ui';
import { View } from 'react-native';

/** Labs and imaging load separately. When one of them fails, the other must not pass for the whole list. */
export const MissingResultsNotice = () => {
  const { spacing } = useTheme().theme;
  return (
    <View role="alert" style={{ padding: getSpaceFromToken(spacing['space-100']) }}>
      <Banner>
        <WuiText text="Some results could not be loaded. Please try again later." textVariant="font-body-2" />
      </Banner>
    </View>
  );
};
