import { clipboard, mapApps } from '@wren/device';
import { useSheet } from '../../visits/location/SheetProvider';

interface DirectionOptions {
  /** Empty when the place has no known location. */
  latitude: string;
  longitude: string;
  address: string;
  title: string;
  googlePlaceId?: string;
  titleCopyAddress?: string;
  titleCancel?: string;
  actionSheetTitle: string;
  actionSheetMessage: string;
}

const degrees = (text: string) => (text ? Number(text) : undefined);

/** Offers to open a destination in an installed map app, or to copy it. Needs a `SheetProvider`. */
export const useDirectionOptions = () => {
  const showSheet = useSheet();

  const showDirectionOptions = async ({
    latitude,
    longitude,
    address,
    title,
    googlePlaceId,
    titleCopyAddress = 'Copy address',
    titleCancel = 'Cancel',
    actionSheetTitle,
    actionSheetMessage,
  }: DirectionOptions) => {
    const place = {
      name: title,
      address,
      googlePlaceId,
      latitude: degrees(latitude),
      longitude: degrees(longitude),
    };
    const apps = await mapApps.installed().catch(() => []);
    const options = [...apps.map(({ name }) => name), titleCopyAddress, titleCancel];
    showSheet(
      {
        title: actionSheetTitle,
        message: actionSheetMessage,
        options,
        cancelButtonIndex: options.length - 1,
      },
      index => {
        if (index === undefined || index > apps.length) return;
        const done = index === apps.length ? clipboard.copy(address) : mapApps.open(apps[index].id, place);
        done.catch(() => undefined);
      },
    );
  };

  return { showDirectionOptions };
};
