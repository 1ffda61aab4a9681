import type { ComponentType } from 'react';
import { Circle, Ellipse, Path, Rect, Svg } from 'react-native-svg';
import type { DrawingProps, DrawingSource } from './Drawing.types';

const shapes: Record<string, ComponentType<object>> = {
  path: Path,
  circle: Circle,
  ellipse: Ellipse,
  rect: Rect,
};

export const Drawing = ({ source, ...props }: DrawingProps & { source: DrawingSource }) => {
  const { parts, ...frame } = source;
  const { color, fill = color ?? frame.fill, 'aria-label': label, ...given } = props;
  return (
    <Svg
      {...frame}
      {...given}
      fill={fill}
      accessible={Boolean(label)}
      accessibilityLabel={label}
      accessibilityRole={label ? 'image' : undefined}
    >
      {parts.map(([name, attributes], at) => {
        const Shape = shapes[name as string];
        return <Shape key={at} {...(attributes as object)} />;
      })}
    </Svg>
  );
};
