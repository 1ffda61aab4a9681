import { type ReactNode, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '#/components/theme';
import { Text } from './Text';

export const AVATAR_SIZES = { large: 80, medium: 56, small: 48, xsmall: 24 };

export interface AvatarProps {
  size?: keyof typeof AVATAR_SIZES;
  /** The image URL. */
  source?: string | null;
  /** Shown when there is no image: initials or an icon. */
  fallback?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A person's photo or initials. Hidden from screen readers, as the name is next to it. */
export const Avatar = ({ size = 'medium', source, fallback, style }: AvatarProps) => {
  const [missing, setMissing] = useState<string>();
  const side = AVATAR_SIZES[size];
  const { borderRadius = 40 } = StyleSheet.flatten(style) ?? {};

  return (
    <View aria-hidden style={[styles.circle, { width: side, height: side, borderRadius: side / 2 }, style]}>
      {source && source !== missing ? (
        <Image
          alt=""
          source={{ uri: source }}
          onError={() => setMissing(source)}
          style={[styles.picture, { borderRadius }]}
        />
      ) : typeof fallback === 'string' ? (
        <Text
          accessible={false}
          variant={size === 'xsmall' ? 'body2Bold' : 'title3'}
          color="textSecondary"
          textTransform="uppercase"
          textAlign="center"
          style={{ width: 2 * side }}
        >
          {fallback}
        </Text>
      ) : (
        fallback
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.objectSubtle,
  },
  picture: { width: '100%', height: '100%' },
});
