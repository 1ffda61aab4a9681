import { AmwellModule, type AmwellPharmacy, crashLog } from '@wren/device';

/** Adds the visit's pharmacy to crash reports. */
export const logPharmacy = ({ name, type }: AmwellPharmacy) =>
  void crashLog.setAttribute('telehealth_pharmacy', `${name} (${type})`).catch(() => {});

export const storePharmacy = async (pharmacy: AmwellPharmacy) => {
  await AmwellModule.updatePharmacy(pharmacy);
  logPharmacy(pharmacy);
};
