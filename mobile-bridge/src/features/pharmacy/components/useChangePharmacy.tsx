import { isUnclear, useToast, useWrite, WuiIcon } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../../analytics';
import { ImagesAssets } from '../../../pictures';
import type { PharmacyRecord } from '../records/Pharmacy';
import { UNKNOWN_ERROR, useSetDefaultPharmacy } from '../records/pharmacyMutations';

/** Sets the preferred pharmacy and shows the outcome. `onChanged` isn't called for a patient who has left. */
export const useChangePharmacy = (onChanged?: () => void) => {
  const { t } = useTranslation('pharmacy');
  const toast = useToast();
  const recordEvent = useAnalytics();
  const setDefaultPharmacy = useSetDefaultPharmacy();
  const { write, isWriting: isChanging, leave } = useWrite('preferred pharmacy');

  const changeTo = ({ ncpdpId, ...pharmacy }: PharmacyRecord) => {
    if (!ncpdpId) return toast.show(UNKNOWN_ERROR);
    return write(() => setDefaultPharmacy({ ...pharmacy, ncpdpId }), {
      onDone: () => {
        toast.hideAll();
        toast.show('You’ve updated your preferred pharmacy', {
          icon: <WuiIcon.Simple src={ImagesAssets.checkmarkIcon} iconSize="size-20" />,
        });
        recordEvent(AnalyticEventName.preferredPharmacyChanged, { source: AnalyticSegmentSource.myHealth });
      },
      onFailure: (error, hasLeft) => {
        if (isUnclear(error)) toast.show(t('changeUnclear'));
        else toast.show(hasLeft ? t('notChanged') : (error as Error).message);
      },
      goOn: onChanged,
    });
  };

  return { changeTo, isChanging, leave };
};
