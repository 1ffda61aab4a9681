/*
 * Stores the chosen pharmacy with the vendor and can put the previous one back. `storePharmacy`
 * resolves with both pharmacies, and `undo` takes that result.
 */
import { AmwellModule, type AmwellPharmacy, crashLog } from '@wren/device';
import { sendOnce } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { errorToast, useToasts } from '#/core/toasts';

/** Adds the visit's pharmacy to crash reports. */
export const logPharmacy = ({ name, type }: AmwellPharmacy) =>
  void crashLog.setAttribute('telehealth_pharmacy', `${name} (${type})`).catch(() => {});

/**
 * Logs after the update, so a failed one doesn't change the crash attribute.
 */
const updatePharmacy = async (pharmacy: AmwellPharmacy) => {
  await AmwellModule.updatePharmacy(pharmacy);
  logPharmacy(pharmacy);
};

/**
 * The name alone isn't enough, as branches of a chain can share it.
 */
const isSame = (one: AmwellPharmacy, other: AmwellPharmacy) =>
  one.name === other.name && one.address.line1 === other.address.line1;

const storePharmacy = async (chosen: AmwellPharmacy) => {
  // Must be read before the update overwrites it. A failed read doesn't block the choice, but
  // leaves `undo` nothing to restore.
  const last = await AmwellModule.getConsumerPharmacy().catch(() => undefined);
  await sendOnce(`pharmacy ${chosen.name}, ${chosen.address.line1}`, {
    send: async () => {
      await updatePharmacy(chosen);
      return true;
    },
    // Looks up whether the vendor already holds the chosen pharmacy; undefined means that it
    // doesn't.
    find: async () => {
      const stored = await AmwellModule.getConsumerPharmacy();
      return (stored && isSame(stored, chosen)) || undefined;
    },
  });
  return { chosen, last };
};

type Choice = Awaited<ReturnType<typeof storePharmacy>>;

export const usePharmacyChoice = () => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-steps');
  const { showToast } = useToasts();

  /** For a patient who left before their choice was stored: the prescription must not go there. */
  const undo = async ({ chosen, last }: Choice) => {
    // Without a previous pharmacy this is falsy, so the patient is told that the chosen one stays.
    const isRestored = last && (await updatePharmacy(last).then(() => true, crashLog.recordError));
    // The vendor can replace a pharmacy, but not remove it.
    if (!isRestored) showToast(errorToast(t('pharmacyStays', { pharmacy: chosen.name })));
  };
  return { storePharmacy, undo };
};
