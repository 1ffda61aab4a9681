import { useTheme } from '../theme';
import { Skeleton, type SkeletonProps } from './Skeleton';
import { getStylesWithTheme } from './styles';

/** The skeleton of a line of text. */
export const SkeletonText = ({ style, ...block }: SkeletonProps) => {
  const { theme } = useTheme();
  const { textBar } = getStylesWithTheme(theme);
  return <Skeleton height={textBar.height} style={style} {...block} />;
};
