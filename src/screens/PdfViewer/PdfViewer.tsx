import { PdfFrame } from '@wren/device';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { colors, spacing } from '#/components/theme';
import { useRouteParams } from '#/core/routing';

/** A full-screen document viewer. */
export const PdfViewer = () => {
  const params = useRouteParams<'PdfViewer'>();
  const [hasFailed, setFailed] = useState(false);

  return (
    <View style={styles.screen}>
      {hasFailed ? (
        <ErrorMessage onPress={() => setFailed(false)} />
      ) : (
        <PdfFrame title={params.title} address={params.source.uri} onError={() => setFailed(true)} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, paddingVertical: spacing.condensed, backgroundColor: colors.white },
});
