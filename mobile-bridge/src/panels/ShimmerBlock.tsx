import { WuiSkeleton } from '@wren/mobile-ui';
import type { ComponentProps } from 'react';

/** One block of a loading skeleton. */
export const ShimmerBlock = (props: ComponentProps<typeof WuiSkeleton>) => (
  <WuiSkeleton fadeDuration={1.2} borderRadius={2} {...props} />
);
