/*
 * Gathers the pictures for test results, in pairs for the two app contexts. AvatarKestrel alone
 * comes from ImagesAssets, so don't assume that it can be drawn like its Wren counterpart.
 */
import { ImagesAssets, SvgAssets } from '../../pictures';

export const TestResultsImageAssets = {
  NoTestResultsWren: SvgAssets.NoTestResultsWren,
  NoTestResultsKestrel: SvgAssets.NoTestResultsKestrel,
  LabResultWrenIcon: SvgAssets.LabResultWrenIcon,
  LabResultKestrelIcon: SvgAssets.LabResultKestrelIcon,
  ImagingResultWrenIcon: SvgAssets.ImagingResultWrenIcon,
  ImagingResultKestrelIcon: SvgAssets.ImagingResultKestrelIcon,
  AvatarWren: SvgAssets.AvatarWren,
  AvatarKestrel: ImagesAssets.avatarKestrel,
  ProviderAvatarPlaceholderWren: SvgAssets.ProviderAvatarPlaceholderWren,
  ProviderAvatarPlaceholderKestrel: SvgAssets.ProviderAvatarPlaceholderKestrel,
};
