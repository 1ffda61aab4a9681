import { AppContextType } from '../contract';
import { SvgAssets } from './SvgAssets';

type Brand = AppContextType | '';

/** Picks the Kestrel picture in that brand, the other everywhere else. */
const byBrand =
  <Picture>(kestrel: Picture, other: Picture) =>
  (appContext: Brand) =>
    appContext === AppContextType.kestrel ? kestrel : other;

export const getBackIcon = byBrand(SvgAssets.BackKestrel, SvgAssets.Back);
export const getCloseIcon = byBrand(SvgAssets.CloseKestrel, SvgAssets.Close);
