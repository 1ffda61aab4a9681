import { useTranslation } from 'react-i18next';
import type { Appointment } from '../records/Appointment';
import { copyAddress, linkToDepartmentURL } from './departmentLinks';
import { useSheet } from './SheetProvider';

/** Offers to open a visit's location in the map app, or to copy it. Needs a position. */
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
