import { AmwellModule, type AmwellPharmacy, crashLog } from '@wren/device';

/** Adds the visit's pharmacy to crash reports. */
export const logPharmacy = ({ name, type }: AmwellPharmacy) =>
  void crashLog.setAttribute('telehealth_pharmacy', `${name} (${type})`).catch(() => {});

const updatePharmacy = async (pharmacy: AmwellPharmacy) => {
  await AmwellModule.updatePharmacy(pharmacy);
  logPharmacy(pharmacy);
};

/** Resolves with the pharmacy that it replaces. */
export const storePharmacy = async (pharmacy: AmwellPharmacy) => {
  const last = await AmwellModule.getConsumerPharmacy().catch(() => undefined);
  await updatePharmacy(pharmacy);
  return last;
};

/** For a patient who left before their choice was stored: the prescription must not go there. */
export const restorePharmacy = async (last?: AmwellPharmacy | null) => {
  if (last) await updatePharmacy(last);
};
