import { useTheme, WuiSkeleton } from '@wren/mobile-ui';
import type { ComponentProps } from 'react';

type ShimmerProps = Pick<ComponentProps<typeof WuiSkeleton>, 'width' | 'height'>;

/** A bar of billing's skeletons. */
export const Shimmer = ({ width, height = 14 }: ShimmerProps) => {
  const { primitives } = useTheme().theme;
  return (
    <WuiSkeleton
      startColor={primitives['--color-wr-onyx-10']}
      endColor={primitives['--color-wr-onyx-5']}
      fadeDuration={1.2}
      width={width}
      height={height}
    />
  );
};
