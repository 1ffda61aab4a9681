import { files } from '@wren/device';
import { useScreenTitle } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, type View } from 'react-native';
import { Flex, Icon, Text } from '#/components/base';
import { isAndroid, isIos } from '#/core/platform';
import { errorToast, useToasts } from '#/core/toasts';
import { BackButtonHeader, type BackButtonHeaderProps } from './BackButtonHeader';
import { usePending } from './usePending';

/** The params of the "PdfViewer" route. */
interface PdfDocument {
  title: string;
  source: {
    /** A data URI or a web URL. */
    uri: string;
    isUrl?: boolean;
  };
}

/** The decoded size of a Base64 string: six bits per character. */
const sizeInKilobytes = (text: string) => Math.ceil((text.length * 6) / 8 / 1000).toLocaleString();

const share = async ({ title, source }: PdfDocument) => {
  const [, base64] = source.uri.split(';base64,');
  await files.share(base64 ? await files.write(title, 'pdf', base64) : source.uri);
};

const END_LENGTH = 8;
const UNBROKEN_SPACE = '\u00a0';

/** Truncates a long title in the middle. Browsers only truncate at the end, so there it is split in two. */
const DocumentTitle = ({ title }: { title: string }) => {
  const splitTitle = useScreenTitle<View>();
  if (isIos || isAndroid) {
    return (
      <Text variant="body1Bold" role="heading" numberOfLines={1} ellipsizeMode="middle">
        {title}
      </Text>
    );
  }
  const start = title.slice(0, -END_LENGTH).replace(/ $/, UNBROKEN_SPACE);
  const end = title.slice(-END_LENGTH).replace(/^ /, UNBROKEN_SPACE);
  return (
    <Flex ref={splitTitle} flexDirection="row" role="heading" aria-label={title} style={styles.title}>
      <Text variant="body1Bold" numberOfLines={1} style={styles.start}>
        {start}
      </Text>
      <Text variant="body1Bold">{end}</Text>
    </Flex>
  );
};

export const PdfViewerHeader = ({ route, ...rest }: BackButtonHeaderProps) => {
  const { t } = useTranslation('partial-PdfViewerHeader');
  const { showToast } = useToasts();
  const { isPending, track } = usePending();
  const document = route?.params as PdfDocument;

  const offerShare = () =>
    track(share(document).catch((error: Error) => showToast(errorToast(error.message))));

  return (
    <BackButtonHeader
      {...rest}
      title={
        <Flex alignItems="center">
          <DocumentTitle title={document.title} />
          {!document.source.isUrl && (
            <Text variant="body2" color="textSecondary">
              {`${sizeInKilobytes(document.source.uri)} KB`}
            </Text>
          )}
        </Flex>
      }
      accessoryView={
        <Pressable
          role="button"
          aria-label={t('accessibility.share')}
          // Android refuses to share while its sheet is open, which would show as an error.
          disabled={isPending}
          onPress={offerShare}
          style={styles.share}
        >
          <Icon name="share" />
        </Pressable>
      }
    />
  );
};

const styles = StyleSheet.create({
  title: { maxWidth: '100%' },
  start: { flexShrink: 1 },
  share: { width: 44, height: 44, marginRight: -10, alignItems: 'center', justifyContent: 'center' },
});
