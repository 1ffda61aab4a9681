import { SvgAssets as all } from '../../../pictures';

/** The care summary's own icons. */
export const SvgAssets = {
  DefaultProviderIcon: all.CareSummaryDefaultProviderIcon,
  PillIcon: all.CareSummaryPillIcon,
  UserIcon: all.CareSummaryUserIcon,
  LabIcon: all.CareSummaryLabIcon,
  SquareXrayIcon: all.CareSummarySquareXrayIcon,
  ScalpelIcon: all.CareSummaryScalpelIcon,
  HeightIcon: all.CareSummaryHeightIcon,
  WeightIcon: all.CareSummaryWeightIcon,
  BmiIcon: all.CareSummaryBmiIcon,
  BloodPressureIcon: all.CareSummaryBloodPressureIcon,
  PulseIcon: all.CareSummaryPulseIcon,
  O2Icon: all.CareSummaryO2Icon,
  TemperatureIcon: all.CareSummaryTemperatureIcon,
  RespirationRate: all.CareSummaryRespirationRate,
};
