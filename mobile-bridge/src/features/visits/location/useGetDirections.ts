import { useTranslation } from 'react-i18next';
import type { Appointment } from '../records/Appointment';
import { copyAddress, linkToDepartmentURL } from './departmentLinks';
import { useSheet } from './SheetProvider';

/** Offers the place of a visit to the map app or the clipboard. Without a position there is nothing to offer. */
export const useGetDirections = (appointment: Pick<Appointment, 'department'>) => {
  const { t } = useTranslation('visits');
  const showSheet = useSheet();
  const { latitude, longitude } = appointment.department ?? {};
  if (!latitude || !longitude) return { isDisabled: true, openModal: null, openModalCallback: null };

  const openModalCallback = (index?: number) => {
    if (index === 0) linkToDepartmentURL(appointment);
    if (index === 1) copyAddress(appointment);
  };
  const openModal = () =>
    showSheet(
      {
        title: t('detailView.bottomSheets.getDirections.title'),
        message: t('detailView.bottomSheets.getDirections.message'),
        options: ['Maps', 'Copy address', 'Cancel'],
        cancelButtonIndex: 2,
      },
      openModalCallback,
    );
  return { isDisabled: false, openModal, openModalCallback };
};
