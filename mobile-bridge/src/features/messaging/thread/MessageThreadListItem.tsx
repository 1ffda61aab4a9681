import {
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiAvatar,
  WuiIcon,
  WuiSkeleton,
  WuiText,
} from '@wren/mobile-ui';
import { Fragment, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Divider } from '../../../chrome';
import type { DrawingComponent } from '../../../pictures';
import { timeFormatter } from '../records/timeFormatter';

const AVATAR_SIZE = 40;

const formatMessageTimestamp = timeFormatter('MMM d, h:mm a', 'MMM d yyyy, h:mm a');

interface MessageThreadListItemProps {
  senderDisplayName: string;
  senderImageUrl?: string | null;
  /** Replaces the sender's avatar. */
  logo?: DrawingComponent;
  /** The patient wrote it. */
  isOwn: boolean;
  /** Milliseconds. */
  time: number;
  children: ReactNode;
}

export const MessageThreadListItem = ({
  senderDisplayName,
  senderImageUrl,
  logo,
  isOwn,
  time,
  children,
}: MessageThreadListItemProps) => {
  const { t } = useTranslation('messaging');
  const styles = getStylesWithTheme(useTheme().theme);

  const avatar = () => {
    if (logo && !isOwn) return <WuiIcon.Simple src={logo} size={AVATAR_SIZE} />;
    if (!isOwn) return <WuiAvatar size="m" source={senderImageUrl ?? undefined} />;
    return (
      <View aria-hidden style={styles.circle}>
        <WuiText
          text={senderDisplayName.charAt(0).toUpperCase()}
          textVariant="font-subheading-1"
          style={styles.initial}
        />
      </View>
    );
  };

  return (
    <View testID="thread-entry" style={styles.entry}>
      <View style={styles.sender}>
        {avatar()}
        <View style={styles.names}>
          <WuiText text={isOwn ? t('you') : senderDisplayName} textVariant="font-subheading-1" />
          <WuiText text={formatMessageTimestamp(time)} textVariant="font-body-2" style={styles.time} />
        </View>
      </View>
      {children}
    </View>
  );
};

export const ThreadTitle = ({ text }: { text: string }) => (
  <WuiText
    role="heading"
    text={text}
    textVariant="font-heading-3"
    style={getStylesWithTheme(useTheme().theme).title}
  />
);

export const MessageThreadLoadingSkeleton = () => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View testID="message-thread-loading" role="progressbar" aria-label="Loading">
      <View style={styles.title}>
        <WuiSkeleton.Text width="60%" />
      </View>
      {[1, 2, 3, 4, 5].map(entry => (
        <Fragment key={entry}>
          <View style={styles.entry}>
            <View style={styles.sender}>
              <WuiSkeleton.Avatar />
              <View style={[styles.names, styles.bars]}>
                <WuiSkeleton.Text width="15%" />
                <WuiSkeleton.Text width="30%" />
              </View>
            </View>
            <WuiSkeleton.Text width="90%" />
          </View>
          <Divider />
        </Fragment>
      ))}
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    title: {
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
      paddingVertical: getSpaceFromToken(spacing['space-40']),
    },
    entry: {
      gap: getSpaceFromToken(spacing['space-60']),
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
      paddingVertical: getSpaceFromToken(spacing['space-80']),
    },
    sender: { flexDirection: 'row', alignItems: 'center', gap: getSpaceFromToken(spacing['space-60']) },
    names: { flex: 1 },
    bars: { gap: getSpaceFromToken(spacing['space-30']) },
    time: { color: colors['color-text-secondary'] },
    circle: {
      width: AVATAR_SIZE,
      height: AVATAR_SIZE,
      borderRadius: AVATAR_SIZE / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors['color-background-fill-brand-default'],
    },
    initial: { color: colors['color-text-inverse-default'] },
  }),
);
