import { clipboard, links, mapApps } from '@wren/device';
import { Platform } from 'react-native';
import type { Appointment, Department } from '../records/Appointment';

type Visit = Pick<Appointment, 'department'>;

export const getDepartmentFullAddress = (department?: Partial<Department> | null) =>
  [department?.address, department?.address2, department?.city, department?.state, department?.zipCode]
    .filter(Boolean)
    .join(', ');

export const copyAddress = async ({ department }: Visit) => {
  try {
    await clipboard.copy(getDepartmentFullAddress(department));
  } catch {
    console.error('Error copying location address');
  }
};

/** Encodes a name for a map URL, where brackets would end the label. */
const encoded = (name: string) =>
  encodeURIComponent(name).replace(/[()]/g, bracket => (bracket === '(' ? '%28' : '%29'));

/** Opens the place in the device's map app; a browser opens the map website. */
export const linkToDepartmentURL = ({ department }: Visit) => {
  const { latitude, longitude, name } = department ?? {};
  const open = {
    ios: () => links.open(`maps://0,0?q=${encoded(name ?? '')}@${latitude},${longitude}`),
    android: () => links.open(`geo:0,0?q=${latitude},${longitude}(${encoded(name ?? '')})`),
  }[Platform.OS as string];
  const openPage = () =>
    mapApps.open('google-maps', {
      name: name ?? '',
      address: getDepartmentFullAddress(department),
      latitude: latitude ?? undefined,
      longitude: longitude ?? undefined,
    });
  (open ?? openPage)().catch(() => undefined);
};

export const linkToDepartmentPhone = (phone: string) => links.open(`tel:${phone}`);
