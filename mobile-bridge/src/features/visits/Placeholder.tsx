/*
 * Draws a loading skeleton whose default speed and corners callers can override.
 */
import { WuiSkeleton } from '@wren/mobile-ui';
import type { ComponentProps } from 'react';

export const Placeholder = (props: ComponentProps<typeof WuiSkeleton>) => (
  <WuiSkeleton speed={8} borderRadius="sm" {...props} />
);
