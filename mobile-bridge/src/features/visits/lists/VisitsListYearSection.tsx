import { getSpaceFromToken, useTheme, WuiList, WuiText } from '@wren/mobile-ui';
import { Divider } from '../../../chrome';
import type { ListedAppointment, VisitTimeFrame } from '../records/Appointment';
import { VisitsListItem } from './VisitsListItem';

interface VisitsListYearSectionProps {
  appointments?: ListedAppointment[];
  year: number;
  type: VisitTimeFrame;
}

export const VisitsListYearSection = ({ appointments, year, type }: VisitsListYearSectionProps) => {
  const { spacing } = useTheme().theme;
  if (!appointments?.length) return null;
  return (
    <>
      <WuiText
        role="heading"
        text={String(year)}
        textVariant="font-subheading-1"
        style={{
          paddingHorizontal: getSpaceFromToken(spacing['space-100']),
          paddingTop: getSpaceFromToken(spacing['space-100']),
        }}
      />
      <WuiList
        data={appointments}
        keyExtractor={({ appointmentId }) => String(appointmentId)}
        renderItem={({ item }) => <VisitsListItem appointment={item} type={type} />}
        scrollEnabled={false}
      />
      <Divider />
    </>
  );
};
