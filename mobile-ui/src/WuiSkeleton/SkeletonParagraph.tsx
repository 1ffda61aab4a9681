import { type DimensionValue, View, type ViewProps } from 'react-native';
import { useTheme } from '../theme';
import type { SkeletonProps } from './Skeleton';
import { SkeletonText } from './SkeletonText';
import { getStylesWithTheme } from './styles';

interface SkeletonParagraphProps extends SkeletonProps {
  numberOfLines?: number;
  hasTitle?: boolean;
  titleWidth?: DimensionValue;
  containerProps?: ViewProps;
}

export const SkeletonParagraph = ({
  numberOfLines = 3,
  hasTitle = false,
  titleWidth = '50%',
  containerProps,
  ...block
}: SkeletonParagraphProps) => {
  const { theme } = useTheme();
  const { belowLine } = getStylesWithTheme(theme);

  return (
    <View {...containerProps}>
      {hasTitle && <SkeletonText width={titleWidth} style={belowLine} {...block} />}
      {Array.from({ length: numberOfLines }, (_, at) => (
        <SkeletonText key={at} style={at < numberOfLines - 1 && belowLine} {...block} />
      ))}
    </View>
  );
};
