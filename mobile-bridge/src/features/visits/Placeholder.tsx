import { WuiSkeleton } from '@wren/mobile-ui';
import type { ComponentProps } from 'react';

/** A block in the place of what is still loading. */
export const Placeholder = (props: ComponentProps<typeof WuiSkeleton>) => (
  <WuiSkeleton speed={8} borderRadius="sm" {...props} />
);
