import type { ComponentType } from 'react';
import { Drawing } from './Drawing';
import type { DrawingProps, DrawingSource } from './Drawing.types';
import { drawings } from './drawings.generated';

export type DrawingComponent = ComponentType<DrawingProps>;

const componentOf = (name: string, source: DrawingSource) => {
  const Picture: DrawingComponent = props => <Drawing source={source} {...props} />;
  Picture.displayName = name;
  return Picture;
};

/** Draws a picture that was chosen elsewhere, at a size or in a colour of the caller's. */
export const SVGWithProps = ({ SVG, props }: { SVG: DrawingComponent; props?: DrawingProps }) => (
  <SVG {...props} />
);

/** The package's drawings by name, each a component that draws itself at its own size unless told otherwise. */
export const SvgAssets = Object.fromEntries(
  Object.entries(drawings).map(([name, source]) => [name, componentOf(name, source)]),
) as Record<keyof typeof drawings, DrawingComponent>;
