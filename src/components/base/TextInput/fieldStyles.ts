import { StyleSheet } from 'react-native';
import { defaultTheme } from '#/components/theme';

const { colors, fontFamilies, fontSizes, spacing } = defaultTheme;

/** Vertical hit slop of the input. */
const HIT_SLOP = 10;

export const fieldStyles = StyleSheet.create({
  root: {
    position: 'relative',
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: colors.brandPrimaryLight,
    borderWidth: 1.5,
    borderColor: colors.transparent,
    borderRadius: 30,
    paddingHorizontal: spacing.condensed,
    paddingTop: 9,
    paddingBottom: spacing.condensed,
  },
  rootFocused: { borderColor: colors.brandPrimary },
  rootError: { backgroundColor: colors.brandSecondaryLight, borderColor: colors.brandSecondary },
  contentWrapper: { paddingHorizontal: spacing.condensed },
  input: {
    flex: 1,
    minWidth: 0,
    color: colors.textPrimary,
    fontFamily: fontFamilies.body1,
    fontSize: fontSizes.body1,
    paddingHorizontal: spacing.condensed,
    paddingVertical: spacing.base + HIT_SLOP,
    marginVertical: -HIT_SLOP,
    // The field's own border shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  multilineInput: {
    height: '100%',
    textAlignVertical: 'top',
    paddingVertical: spacing.base,
    marginVertical: 0,
  },
});
