import { useToast, WuiIcon } from '@wren/mobile-ui';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../../analytics';
import { ImagesAssets } from '../../../pictures';
import { useSetDefaultPharmacy } from '../records/pharmacyMutations';

const UNKNOWN_ERROR = 'An unknown error occurred.';

/** Sets the preferred pharmacy and shows the outcome. */
export const useChangePharmacy = (onChanged?: () => void) => {
  const toast = useToast();
  const recordEvent = useAnalytics();
  const [setDefaultPharmacy, { loading: isChanging }] = useSetDefaultPharmacy();

  const changeTo = async (ncpdpId?: string | null) => {
    if (isChanging) return;
    if (!ncpdpId) return toast.show(UNKNOWN_ERROR);
    const { data, error } = await setDefaultPharmacy({ variables: { ncpdpId } });
    if (error) return toast.show(error.message);
    if (!data?.preferredPharmacy?.setDefault?.success) return toast.show(UNKNOWN_ERROR);

    toast.show('You’ve updated your preferred pharmacy', {
      icon: <WuiIcon.Simple src={ImagesAssets.checkmarkIcon} iconSize="size-20" />,
    });
    recordEvent(AnalyticEventName.preferredPharmacyChanged, { source: AnalyticSegmentSource.myHealth });
    onChanged?.();
  };

  return { changeTo, isChanging };
};
