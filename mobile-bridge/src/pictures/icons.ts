import { AppContextType } from '../contract';
import { Brand } from '../schema/enumerations';
import { ImagesAssets } from './ImagesAssets';
import { SvgAssets } from './SvgAssets';

/** Picks the Kestrel image for that brand, and the other one otherwise. */
export const byBrand =
  <Picture>(kestrel: Picture, other: Picture) =>
  (appContext: AppContextType) =>
    appContext === AppContextType.kestrel ? kestrel : other;

export const getBackIcon = byBrand(SvgAssets.BackKestrel, SvgAssets.Back);
export const getCloseIcon = byBrand(SvgAssets.CloseKestrel, SvgAssets.Close);
export const getBillIcon = byBrand(SvgAssets.BillIconKestrel, SvgAssets.BillIconWren);
export const getDocumentsListIcon = byBrand(ImagesAssets.fileKestrel, ImagesAssets.fileWren);
export const getCareSummariesListIcon = byBrand(ImagesAssets.documentPlus, ImagesAssets.squareList);
export const getChevronRightIcon = () => ImagesAssets.chevronRight;

/** Urgent care shows its logo instead of a provider's photo. */
export const getAvatarImage = (brand?: string | null, picture?: string | null) =>
  brand === Brand.ORIOLE ? SvgAssets.LogoOriole : picture || undefined;
