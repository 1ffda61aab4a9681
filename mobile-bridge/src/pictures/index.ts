export { ImagesAssets } from './ImagesAssets';
export {
  getAvatarImage,
  getBackIcon,
  getBillIcon,
  getCareSummariesListIcon,
  getChevronRightIcon,
  getCloseIcon,
  getDocumentsListIcon,
} from './icons';
export { type DrawingComponent, SVGWithProps, SvgAssets } from './SvgAssets';
