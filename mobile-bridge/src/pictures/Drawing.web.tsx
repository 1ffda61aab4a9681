/*
 * Turns a drawing's data into an inline svg element, laying the caller's props over the drawing's
 * own attributes.
 */
import { createElement } from 'react';
import type { DrawingProps, DrawingSource } from './Drawing.types';

/** Browsers render SVG natively, without a library. */
export const Drawing = ({ source, ...props }: DrawingProps & { source: DrawingSource }) => {
  const { parts, ...frame } = source;
  // The caller's fill wins, then color, then the drawing's own fill, so passing color alone
  // recolours the drawing.
  const { color, fill = color ?? frame.fill, 'aria-label': label, testID, ...given } = props;
  return (
    <svg
      {...frame}
      {...given}
      fill={fill as string}
      role={label ? 'img' : undefined}
      aria-label={label}
      aria-hidden={!label}
      data-testid={testID}
      style={{ flexShrink: 0 }}
    >
      {parts.map(([name, attributes], at) =>
        createElement(name as string, { key: at, ...(attributes as object) }),
      )}
    </svg>
  );
};
