import { getSpaceFromToken, type IconSource, useTheme, WuiButton, WuiText } from '@wren/mobile-ui';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

export const Section = ({ heading, children }: PropsWithChildren<{ heading?: string }>) => {
  const { spacing } = useTheme().theme;
  return (
    <View style={{ marginBottom: getSpaceFromToken(spacing['space-160']) }}>
      {heading && (
        <WuiText
          role="heading"
          text={heading}
          textVariant="font-heading-3"
          style={{ marginBottom: getSpaceFromToken(spacing['space-60']) }}
        />
      )}
      {children}
    </View>
  );
};

export const SectionButton = ({
  text,
  icon,
  onPress,
}: {
  text: string;
  icon?: IconSource;
  onPress: () => void;
}) => (
  <WuiButton
    text={text}
    buttonVariant="secondary"
    buttonSize="medium"
    leftIconProps={icon ? { src: icon, size: 24 } : undefined}
    onPress={onPress}
  />
);
