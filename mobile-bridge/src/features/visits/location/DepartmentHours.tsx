import { getSpaceFromToken, themedStyles, useTheme, WuiLink, WuiText } from '@wren/mobile-ui';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { toTitleCase } from '../../../formats';
import { SvgAssets } from '../../../pictures';
import type { Department } from '../records/Appointment';
import { getValidEntriesFromHoursOfOperationObject, useDepartmentHours } from '../rules/departmentHours';

interface DepartmentHoursProps {
  hoursOfOperation: Department['hoursOfOperation'];
  timeZone?: string | null;
}

/** Whether the department is open now and, on demand, its whole week. */
export const DepartmentHours = ({ hoursOfOperation, timeZone }: DepartmentHoursProps) => {
  const { t } = useTranslation('visits');
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  const [isExpanded, setIsExpanded] = useState(false);
  const { isOpen, closesAt, dayName } = useDepartmentHours(hoursOfOperation, timeZone);
  const closed = t('detailView.locationSection.closesNoLabel');
  const week = getValidEntriesFromHoursOfOperationObject(hoursOfOperation) ?? [];
  if (!week.some(([, hours]) => hours)) return null;

  return (
    <View style={styles.hours}>
      <WuiText role="heading" text="Hours" textVariant="font-subheading-1" />
      {/* Empty if today's hours are unknown. */}
      {closesAt !== '' && (
        <WuiText>
          <WuiText
            text={isOpen ? 'Open' : 'Closed'}
            style={{
              color: theme.colors[isOpen ? 'color-text-success-default' : 'color-text-critical-default'],
            }}
          />
          {isOpen && ` ${t('detailView.locationSection.closesAtLabel', { closesAt })}`}
        </WuiText>
      )}
      {isExpanded &&
        week.map(([day, hours]) => {
          const look =
            day === dayName ? ({ textVariant: 'font-subheading-1', style: styles.today } as const) : {};
          return (
            <View key={day} style={styles.day}>
              <WuiText text={toTitleCase(day)} {...look} />
              <WuiText text={hours === 'closed' ? closed : (hours ?? '')} {...look} />
            </View>
          );
        })}
      <WuiLink
        text={t(`detailView.locationSection.${isExpanded ? 'collapseHours' : 'expandHours'}`)}
        rightIconProps={{
          src: isExpanded ? SvgAssets.ChevronUp : SvgAssets.ChevronDown,
          iconSize: 'size-12',
        }}
        onPress={() => setIsExpanded(!isExpanded)}
      />
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    day: { flexDirection: 'row', justifyContent: 'space-between' },
    today: { fontWeight: '700' },
    hours: { gap: getSpaceFromToken(spacing['space-20']) },
  }),
);
