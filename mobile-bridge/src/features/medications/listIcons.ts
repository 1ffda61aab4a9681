import { byBrand, SvgAssets } from '../../pictures';

export const getListIcon = byBrand(SvgAssets.MedicationListIconKestrel, SvgAssets.MedicationListIconWren);
export const getPharmacyListIcon = byBrand(SvgAssets.PharmacyIconKestrel, SvgAssets.PharmacyIconWren);
