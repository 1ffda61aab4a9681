import { getSpaceFromToken, themedStyles, useTheme, WuiButton, WuiText } from '@wren/mobile-ui';
import { Children, type PropsWithChildren, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '../../chrome';

interface SectionProps extends PropsWithChildren {
  heading: string;
  /** The overview's headings are large, a bill's are small. */
  isLarge?: boolean;
  besideHeading?: ReactNode;
  /** Shown instead of the rows. */
  note?: string | false;
  button?: { text: string; onPress: () => void } | false;
}

/** A heading, rows with a divider under each, and a button. */
export const Section = ({ heading, isLarge, besideHeading, note, button, children }: SectionProps) => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <>
      <View style={styles.heading}>
        <WuiText
          role="heading"
          text={heading}
          textVariant={isLarge ? 'font-heading-3' : 'font-subheading-1'}
        />
        {besideHeading}
      </View>
      {Children.map(children, row => (
        <>
          {row}
          <Divider style={styles.divider} />
        </>
      ))}
      {note && <WuiText text={note} style={styles.note} />}
      {button && (
        <View style={styles.button}>
          <WuiButton {...button} buttonVariant="secondary" buttonSize="medium" />
        </View>
      )}
    </>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    heading: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 44,
      marginTop: getSpaceFromToken(spacing['space-120']),
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
    },
    divider: { marginLeft: getSpaceFromToken(spacing['space-100']) },
    note: { padding: getSpaceFromToken(spacing['space-100']), textAlign: 'center' },
    button: {
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
      paddingTop: getSpaceFromToken(spacing['space-80']),
    },
  }),
);
