import { View, type ViewProps } from 'react-native';
import { useTheme } from '../theme';
import type { SkeletonProps } from './Skeleton';
import { SkeletonListItem, type SkeletonVariant } from './SkeletonListItem';
import { getStylesWithTheme } from './styles';

interface SkeletonListProps extends SkeletonProps {
  numberOfItems?: number;
  variant?: SkeletonVariant;
  containerProps?: ViewProps;
}

export const SkeletonList = ({ numberOfItems = 5, variant, containerProps, ...block }: SkeletonListProps) => {
  const { theme } = useTheme();
  const { belowInfoRow, belowRow } = getStylesWithTheme(theme);
  const gaps = {
    avatar: belowRow,
    icon: belowRow,
    labelValue: belowRow,
    infoValue: belowInfoRow,
    smallIconInfo: belowInfoRow,
  };

  return (
    <View {...containerProps}>
      {Array.from({ length: numberOfItems }, (_, at) => (
        <SkeletonListItem
          key={at}
          variant={variant}
          containerProps={{ style: at < numberOfItems - 1 && variant ? gaps[variant] : undefined }}
          {...block}
        />
      ))}
    </View>
  );
};
