import { getSpaceFromToken, themedStyles, useTheme, WuiList, WuiText } from '@wren/mobile-ui';
import { StyleSheet } from 'react-native';
import { Divider } from '../../../chrome';
import type { ListedAppointment, VisitTimeFrame } from '../records/Appointment';
import { VisitsListItem } from './VisitsListItem';

interface VisitsListYearSectionProps {
  appointments?: ListedAppointment[];
  year: number;
  type: VisitTimeFrame;
}

export const VisitsListYearSection = ({ appointments, year, type }: VisitsListYearSectionProps) => {
  const styles = getStylesWithTheme(useTheme().theme);
  if (!appointments?.length) return null;
  return (
    <>
      <WuiText role="heading" text={String(year)} textVariant="font-subheading-1" style={styles.year} />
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

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    year: {
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
      paddingTop: getSpaceFromToken(spacing['space-100']),
    },
  }),
);
