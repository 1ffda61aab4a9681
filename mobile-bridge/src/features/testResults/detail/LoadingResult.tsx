/*
 * Stands in for a result while its details load. The type comes from the list entry, which is
 * known before the details are, so imaging and other results can each get their own outline. The
 * skeleton shapes carry no words, so the surrounding view has the progressbar role and a "Loading"
 * label for screen readers.
 */
import { getSpaceFromToken, themedStyles, useTheme, WuiSkeleton } from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';
import { TestResultType } from '../records/TestResult';

export const LoadingResult = ({ type }: { type: TestResultType }) => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View role="progressbar" aria-label="Loading" style={styles.skeleton}>
      <WuiSkeleton.Text />
      {type === TestResultType.IMAGING ? (
        <>
          <WuiSkeleton.Text width="35%" />
          <WuiSkeleton.Text width="30%" />
          <WuiSkeleton.Paragraph />
          <WuiSkeleton.Paragraph hasTitle titleWidth="35%" />
          <WuiSkeleton.Paragraph hasTitle titleWidth="35%" />
        </>
      ) : (
        <>
          <WuiSkeleton.Text width="25%" />
          <WuiSkeleton.Text width="55%" />
          <WuiSkeleton.Text width="50%" />
          <WuiSkeleton.List variant="infoValue" numberOfItems={3} />
        </>
      )}
    </View>
  );
};

/**
 * The padding is on the container, so both outlines share the same inset and the same gap between
 * blocks.
 */
const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    skeleton: {
      padding: getSpaceFromToken(spacing['space-100']),
      gap: getSpaceFromToken(spacing['space-120']),
    },
  }),
);
