import { useToast, WuiIcon } from '@wren/mobile-ui';
import { dialNumberOf } from '../../../callNumber';
import { AppContextType, useApp } from '../../../contract';
import { SvgAssets } from '../../../pictures';
import type { Appointment } from '../records/Appointment';
import { CALL_FAILED, dial } from './callDepartment';
import { useSheet } from './SheetProvider';

/** Confirms, then calls a visit's department. Needs a phone number. */
export const useCallDepartment = ({ department }: Pick<Appointment, 'department'>) => {
  const { appContext } = useApp();
  const toast = useToast();
  const showSheet = useSheet();
  const phone = department?.phone;
  if (!phone) return { isDisabled: true, openModal: null, openModalCallback: null };

  const icon = appContext === AppContextType.kestrel ? SvgAssets.KestrelPhone : SvgAssets.Phone;
  const openModalCallback = (index?: number) => {
    if (index === 0) dial(dialNumberOf(phone)).catch(() => toast.show(CALL_FAILED));
  };
  const openModal = () =>
    showSheet(
      {
        options: [phone, 'Cancel'],
        cancelButtonIndex: 1,
        icons: [<WuiIcon.Simple key="call" src={icon} iconSize="size-24" />],
      },
      openModalCallback,
    );
  return { isDisabled: false, openModal, openModalCallback };
};
