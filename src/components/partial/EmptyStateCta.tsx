import type { ReactNode, Ref } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type Text as PlatformText,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
} from 'react-native';
import { Button, Flex, Text } from '#/components/base';
import { spacing, type TextVariant } from '#/components/theme';

interface EmptyStateCtaProps extends Omit<ViewProps, 'children'> {
  imageSource: ImageSourcePropType;
  title?: string;
  titleVariant?: TextVariant;
  subtitle?: ReactNode;
  fullWidth?: boolean;
  ctaText?: string;
  onPressCta?: () => void;
  /** A ref to the title, for setting the accessibility focus. */
  ref?: Ref<PlatformText>;
}

const ROOM_BELOW_PICTURE = 400;

/** Shrinks on a short phone, so that the texts and the button below it show without scrolling. */
const WidePicture = ({ source }: { source: ImageSourcePropType }) => {
  const maxHeight = Math.max(0, useWindowDimensions().height - ROOM_BELOW_PICTURE);
  return <Image alt="" source={source} resizeMode="contain" style={[styles.widePicture, { maxHeight }]} />;
};

/** An empty state: image, text and call to action. */
export const EmptyStateCta = ({
  imageSource,
  title,
  titleVariant = 'title1',
  subtitle,
  fullWidth = false,
  ctaText,
  onPressCta,
  ref,
  style,
  ...rest
}: EmptyStateCtaProps) => (
  <View {...rest} style={[styles.panel, style]}>
    {fullWidth ? (
      <WidePicture source={imageSource} />
    ) : (
      <Image alt="" source={imageSource} style={styles.picture} />
    )}
    <Text ref={ref} variant={titleVariant} role="heading" textAlign="center" style={styles.title}>
      {title}
    </Text>
    <Text color="textSecondary" textAlign="center" style={styles.subtitle}>
      {subtitle}
    </Text>
    {onPressCta && (
      <Flex flexDirection="row">
        <Button variant="tertiary" title={ctaText} onPress={onPressCta} style={styles.button} />
      </Flex>
    )}
  </View>
);

const styles = StyleSheet.create({
  panel: { alignItems: 'center' },
  picture: { width: 220, height: 220 },
  widePicture: { width: '100%', height: 320 },
  title: { marginTop: 40 },
  subtitle: { marginTop: spacing.standard, marginBottom: spacing.gutter },
  button: { flexGrow: 1 },
});
