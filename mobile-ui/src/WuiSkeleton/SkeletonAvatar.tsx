import { useTheme } from '../theme';
import { Skeleton, type SkeletonProps } from './Skeleton';
import { getStylesWithTheme } from './styles';

/** The skeleton of an avatar. */
export const SkeletonAvatar = ({ size, style, ...block }: SkeletonProps & { size?: 'small' | 'large' }) => {
  const { theme } = useTheme();
  const { smallAvatar, largeAvatar } = getStylesWithTheme(theme);
  return (
    <Skeleton borderRadius="full" style={[size === 'large' ? largeAvatar : smallAvatar, style]} {...block} />
  );
};
