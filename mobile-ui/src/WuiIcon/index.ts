import { Boxed } from './Boxed';
import { Simple } from './Simple';

export type { BoxedIconProps } from './Boxed';
export { getSizeFromTheme } from './iconSize';
export type { IconSource, SimpleIconProps } from './Simple';

export default { Simple, Boxed };
