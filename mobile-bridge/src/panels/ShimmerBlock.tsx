import { WuiSkeleton } from '@wren/mobile-ui';
import type { ComponentProps } from 'react';

/** One shape of a loading placeholder. */
export const ShimmerBlock = (props: ComponentProps<typeof WuiSkeleton>) => (
  <WuiSkeleton fadeDuration={1.2} borderRadius={2} {...props} />
);
