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

/** Renders the given SVG component with the caller's size or colour. */
export const SVGWithProps = ({ SVG, props }: { SVG: DrawingComponent; props?: DrawingProps }) => (
  <SVG {...props} />
);

/** The package's SVG components by name. Each defaults to its intrinsic size. */
export const SvgAssets = Object.fromEntries(
  Object.entries(drawings).map(([name, source]) => [name, componentOf(name, source)]),
) as Record<keyof typeof drawings, DrawingComponent>;
