import { colors } from './colors';
import { fontFamilies } from './fontFamilies';
import { fontSizes } from './fontSizes';
import { spacing } from './spacing';

/** The theme of the scrolling month calendar. */
export const calendar = {
  backgroundColor: 'transparent',
  calendarBackground: 'transparent',
  dayTextColor: colors.textPrimary,
  monthTextColor: colors.textPrimary,
  selectedDayBackgroundColor: colors.brandPrimary,
  selectedDayTextColor: colors.textInverse,
  textDayFontFamily: fontFamilies.body1,
  textDayFontSize: fontSizes.body1,
  textDayFontWeight: '400',
  textDayHeaderFontFamily: fontFamilies.body2,
  textDayHeaderFontSize: fontSizes.body2,
  textDayHeaderFontWeight: '400',
  textDisabledColor: colors.textSecondary,
  textMonthFontFamily: fontFamilies.title3,
  textMonthFontSize: fontSizes.title3,
  textMonthFontWeight: '600',
  todayTextColor: colors.textSecondary,
  'stylesheet.calendar.header': {
    header: {
      justifyContent: 'flex-start',
      paddingLeft: 0,
      paddingRight: 0,
      paddingTop: spacing.standard,
    },
  },
  'stylesheet.calendar.main': {
    monthView: {
      borderBottomWidth: 1,
      borderColor: colors.objectSubtle,
      marginHorizontal: spacing.condensed,
      paddingLeft: 0,
      paddingRight: 0,
      paddingVertical: spacing.standard,
    },
  },
  'stylesheet.calendar-list.main': {
    placeholderText: {
      fontFamily: fontFamilies.title1,
      fontSize: fontSizes.title1,
      fontWeight: '600',
    },
  },
  'stylesheet.day.basic': {
    base: { width: 42, height: 42, alignItems: 'center', justifyContent: 'center' },
    selectedText: { color: colors.textInverse, fontWeight: '700' },
    today: { borderColor: colors.textPrimary, borderWidth: 1, borderRadius: 16 },
  },
} as const;
