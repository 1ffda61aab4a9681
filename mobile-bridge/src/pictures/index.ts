export { getBackIcon, getCloseIcon } from './icons';
export { type DrawingComponent, SvgAssets } from './SvgAssets';
