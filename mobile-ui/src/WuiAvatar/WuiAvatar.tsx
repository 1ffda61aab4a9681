/*
 * Draws a round picture, or the theme's placeholder where there is none. URLs and image sources go
 * to `Image`, while components and the placeholders are drawn as icons of the same size.
 */
import { useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { AvatarPlaceholderKestrel, AvatarPlaceholderWren } from '../assets/png/index.generated';
import { useTheme } from '../theme';
import WuiIcon, { type IconSource } from '../WuiIcon';

export const avatarSizesMap = { xs: 24, s: 32, m: 40, l: 48, xl: 56, xxl: 90 };

export interface WuiAvatarProps {
  /** The image or its URL. Falls back to the brand's placeholder if it is missing or fails to load. */
  source?: string | IconSource;
  size?: keyof typeof avatarSizesMap;
  testID?: string;
}

const DEFAULT_SIZE = 64;

/**
 * `Image` takes a URL only as an object with a `uri`. Other sources, and undefined, pass through
 * unchanged.
 */
export const formatAvatarSource = (source: WuiAvatarProps['source']) =>
  typeof source === 'string' ? { uri: source } : source;

export const WuiAvatar = ({ source, size = 's', testID }: WuiAvatarProps) => {
  const { themeName } = useTheme();
  // Holds the source that failed instead of a flag, so a new source gets its own try without any
  // reset. Sources are compared by identity, so an object should stay the same between renders.
  const [failed, setFailed] = useState<WuiAvatarProps['source']>();
  const pixels = avatarSizesMap[size] ?? DEFAULT_SIZE;
  // An empty URL counts as missing and leads to the placeholder.
  const picture = source && source !== failed ? formatAvatarSource(source) : undefined;
  const placeholder = themeName === 'kestrel' ? AvatarPlaceholderKestrel : AvatarPlaceholderWren;

  return (
    <View
      testID={testID}
      style={[getStyles().avatar, { width: pixels, height: pixels, borderRadius: pixels / 2 }]}
    >
      {picture && typeof picture !== 'function' ? (
        <Image
          source={picture as ImageSourcePropType}
          aria-hidden
          onError={() => setFailed(source)}
          style={styles.picture}
        />
      ) : (
        <WuiIcon.Simple src={picture ?? placeholder} size={pixels} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  avatar: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'transparent',
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
});

export const getStyles = () => styles;
