export { ImagesAssets } from './ImagesAssets';
export {
  byBrand,
  getAvatarImage,
  getBackIcon,
  getBillIcon,
  getCareSummariesListIcon,
  getChevronRightIcon,
  getCloseIcon,
  getDocumentsListIcon,
} from './icons';
export { type DrawingComponent, SVGWithProps, SvgAssets } from './SvgAssets';
