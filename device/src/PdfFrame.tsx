import { File, Paths } from 'expo-file-system';
import { useEffect, useEffectEvent, useState } from 'react';
import {
  ActivityIndicator,
  FlatList,
  Image,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { WebView } from 'react-native-webview';
import { files } from './files';
import { frameStyle } from './frameStyle';
import type { PdfFrameProps } from './PdfFrame.types';
import { phone } from './phone';

interface Shown {
  file: string;
  /** Android's web view can't show a PDF, so each page is rendered as an image. */
  pages?: { uri: string; height: number }[];
}

const GAP = 16;
const SHARPNESS = 2;

const toFile = async (title: string, address: string) => {
  if (address.startsWith('data:')) return files.write(title, 'pdf', address.slice(address.indexOf(',') + 1));
  if (!address.startsWith('http')) return address;
  const empty = await files.write(title, 'pdf', '');
  return (await File.downloadFileAsync(address, new File(empty), { idempotent: true })).uri;
};

export const PdfFrame = ({ title, address, onError, style }: PdfFrameProps) => {
  const { width } = useWindowDimensions();
  const [shown, setShown] = useState<Shown>();
  const reportError = useEffectEvent(() => onError?.());

  useEffect(() => {
    let isGone = false;
    const load = async (): Promise<Shown> => {
      const file = await toFile(title, address);
      if (Platform.OS === 'ios') return { file };
      if (!phone?.drawPdf) throw new Error('This build has no PDF renderer.');
      return { file, pages: await phone.drawPdf(file, Math.round(width * SHARPNESS)) };
    };
    load().then(
      loaded => !isGone && setShown(loaded),
      () => !isGone && reportError(),
    );
    return () => {
      isGone = true;
    };
  }, [address, title, width]);

  return (
    <View style={frameStyle(style)}>
      {!shown && <ActivityIndicator size="large" aria-label="Loading" style={StyleSheet.absoluteFill} />}
      {shown?.pages && (
        <FlatList
          accessibilityLabel={title}
          contentContainerStyle={styles.pages}
          data={shown.pages}
          keyExtractor={({ uri }) => uri}
          renderItem={({ item }) => (
            <Image source={{ uri: item.uri }} style={{ width, height: item.height / SHARPNESS }} />
          )}
        />
      )}
      {shown && !shown.pages && (
        <WebView
          accessibilityLabel={title}
          source={{ uri: shown.file }}
          originWhitelist={['file://*']}
          allowingReadAccessToURL={Paths.cache.uri}
          javaScriptEnabled={false}
          onError={onError}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  pages: { gap: GAP },
});
