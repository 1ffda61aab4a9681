import { getSpaceFromToken, useTheme, WuiButton, WuiText } from '@wren/mobile-ui';
import { View } from 'react-native';
import { SvgAssets } from '../pictures/SvgAssets';

interface RetryPanelProps {
  text: string;
  buttonText: string;
  isRetrying?: boolean;
  onRetry: () => void;
}

/** In place of a section that failed to load, on a page with other content. */
export const RetryPanel = ({ text, buttonText, isRetrying, onRetry }: RetryPanelProps) => {
  const { theme } = useTheme();
  return (
    <View role="alert" style={{ alignItems: 'center', gap: getSpaceFromToken(theme.spacing['space-120']) }}>
      <WuiText text={text} style={{ textAlign: 'center' }} />
      <WuiButton
        text={buttonText}
        buttonVariant="secondary"
        buttonSize="small"
        leftIconProps={{
          src: SvgAssets.Retry,
          iconSize: 'size-24',
          color: theme.colors['color-icon-brand-secondary-default'],
        }}
        isOnPressLoadingEnabled={isRetrying}
        onPress={onRetry}
      />
    </View>
  );
};
