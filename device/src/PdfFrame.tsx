import { File, Paths } from 'expo-file-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { files } from './files';
import { frameStyle } from './frameStyle';
import type { PdfFrameProps } from './PdfFrame.types';
import { phone } from './phone';
import { useRevival } from './useRevival';

/** A file, or a page of pictures. */
type Source = { uri: string } | { html: string; baseUrl: string };

const GAP = 16;
/** The pages can be enlarged. */
const SHARPNESS = 3;

/** Android's web view can't show a PDF, so each page is a picture in one that it can. */
const withPictures = (pages: string[]): Source => ({
  baseUrl: 'file:///',
  html: `<meta name="viewport" content="width=device-width"><body style="margin:0">${pages
    .map(page => `<img src="${page}" alt="" style="display:block;width:100%;margin-bottom:${GAP}px">`)
    .join('')}`,
});

const toFile = async (title: string, address: string) => {
  if (address.startsWith('data:')) return files.write(title, 'pdf', address.slice(address.indexOf(',') + 1));
  if (!address.startsWith('http')) return address;
  const empty = await files.write(title, 'pdf', '');
  return (await File.downloadFileAsync(address, new File(empty), { idempotent: true })).uri;
};

export const PdfFrame = ({ title, address, onError, style }: PdfFrameProps) => {
  const { width } = useWindowDimensions();
  const [shown, setShown] = useState<Source>();
  const { key, ...revival } = useRevival();
  const reportError = useEffectEvent(() => onError?.());

  useEffect(() => {
    let isGone = false;
    const load = async (): Promise<Source> => {
      const file = await toFile(title, address);
      if (Platform.OS === 'ios') return { uri: file };
      if (!phone?.drawPdf) throw new Error('This build has no PDF renderer.');
      return withPictures(await phone.drawPdf(file, Math.round(width * SHARPNESS)));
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
      {shown && (
        <WebView
          key={key}
          {...revival}
          accessibilityLabel={title}
          source={shown}
          originWhitelist={['file://*']}
          allowFileAccess
          allowingReadAccessToURL={Paths.cache.uri}
          javaScriptEnabled={false}
          onError={onError}
        />
      )}
    </View>
  );
};
