import {
  getPressableStylesWithTheme,
  getSpaceFromToken,
  themedStyles,
  useTheme,
  WuiAvatar,
  WuiIcon,
  WuiText,
} from '@wren/mobile-ui';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { timeFormatter } from '../records/timeFormatter';
import { ADMIN, providerOf, type UnifiedMessage } from '../records/UnifiedMessage';
import { useStaff } from '../useStaff';

const PICTURE_SIZE = 48;

const formatMessageTimestamp = timeFormatter('MMM d', 'MMM yyyy');

export const MessageListItem = memo(
  ({ item, onPress }: { item: UnifiedMessage; onPress: (item: UnifiedMessage) => void }) => {
    const { t } = useTranslation('messaging');
    const { theme } = useTheme();
    const styles = getStylesWithTheme(theme);
    const staff = useStaff();
    const textVariant = item.unread ? 'font-subheading-1' : 'font-body-1';

    return (
      <Pressable
        role="button"
        onPress={() => onPress(item)}
        style={({ pressed }) => [getPressableStylesWithTheme(theme, pressed), styles.row]}
      >
        <View style={styles.picture}>
          {item.unread && <View role="img" aria-label={t('unread')} style={styles.dot} />}
          {item.source === 'amwell' || item.title === ADMIN ? (
            <WuiIcon.Simple src={staff.logo} size={PICTURE_SIZE} />
          ) : (
            <WuiAvatar
              size="l"
              source={providerOf(item.rawMessage.messageThreads?.[0])?.imageUrl ?? undefined}
            />
          )}
        </View>
        <View style={styles.texts}>
          <View style={styles.topLine}>
            <WuiText
              text={item.title === ADMIN ? staff.name : item.title}
              textVariant={textVariant}
              numberOfLines={2}
              style={styles.title}
            />
            <WuiText text={formatMessageTimestamp(item.timestamp)} textVariant="font-body-2" />
          </View>
          {item.subject ? <WuiText text={item.subject} textVariant={textVariant} numberOfLines={1} /> : null}
          {item.preview ? (
            <WuiText text={item.preview} textVariant="font-body-2" numberOfLines={1} style={styles.preview} />
          ) : null}
        </View>
      </Pressable>
    );
  },
);

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: getSpaceFromToken(spacing['space-60']),
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
      paddingVertical: getSpaceFromToken(spacing['space-80']),
    },
    picture: { justifyContent: 'center' },
    dot: {
      position: 'absolute',
      left: -14,
      width: 8,
      height: 8,
      borderRadius: 4,
      backgroundColor: colors['color-background-fill-critical-default'],
    },
    texts: { flex: 1 },
    // In a browser a long name would otherwise push the date off the screen.
    title: { flex: 1, minWidth: 0 },
    topLine: { flexDirection: 'row', gap: getSpaceFromToken(spacing['space-40']) },
    preview: { color: colors['color-text-secondary'] },
  }),
);
