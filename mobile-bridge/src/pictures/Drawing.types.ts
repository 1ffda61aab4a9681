import type { ColorValue } from 'react-native';

/** A drawing as `npm run pictures` writes it: a frame, and the shapes in it. */
export interface DrawingSource {
  width: number;
  height: number;
  viewBox: string;
  /** The colour of all shapes that have none of their own. */
  fill?: string;
  parts: (string | Record<string, string>)[][];
}

export interface DrawingProps {
  width?: number;
  height?: number;
  fill?: ColorValue;
  /** What a kit icon is tinted with; `fill` wins. */
  color?: ColorValue;
  /** The accessible name, where no adjacent text gives one. */
  'aria-label'?: string;
  testID?: string;
}
