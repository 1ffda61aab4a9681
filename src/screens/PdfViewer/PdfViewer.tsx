import { type RouteProp, useRoute } from '@react-navigation/native';
import { PdfFrame } from '@wren/device';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorMessage } from '../../components/partial/ErrorMessage';
import type { PdfDocument } from '../../components/partial/PdfViewerHeader';
import { colors, spacing } from '../../components/theme';

/** A document, over the whole screen. */
export const PdfViewer = () => {
  const { params } = useRoute<RouteProp<{ PdfViewer: PdfDocument }, 'PdfViewer'>>();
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
