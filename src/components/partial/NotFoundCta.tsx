import { StyleSheet, View, type ViewProps } from 'react-native';
import { Button, Flex, Icon, Text } from '#/components/base';
import { spacing, type TextVariant } from '#/components/theme';

interface NotFoundCtaProps extends Omit<ViewProps, 'children'> {
  title?: string;
  titleVariant?: TextVariant;
  subtitle?: string;
  ctaText?: string;
  onPressCta?: () => void;
  isCenter?: boolean;
}

/** The empty state of a search. */
export const NotFoundCta = ({
  title,
  titleVariant = 'title3',
  subtitle,
  ctaText,
  onPressCta,
  isCenter,
  ...rest
}: NotFoundCtaProps) => (
  <View style={isCenter ? styles.centred : styles.below} {...rest}>
    <Icon name="alert-circle" color="brandActionBlue" size={40} />
    <Text variant={titleVariant} textAlign="center" style={styles.title}>
      {title}
    </Text>
    <Text textAlign="center" style={styles.subtitle}>
      {subtitle}
    </Text>
    {onPressCta && (
      <Flex flexDirection="row" style={styles.action}>
        <Button variant="tertiary" title={ctaText} onPress={onPressCta} style={styles.button} />
      </Flex>
    )}
  </View>
);

const styles = StyleSheet.create({
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: spacing.gutter },
  below: {
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 4 * spacing.expanded,
    marginHorizontal: spacing.gutter,
  },
  title: { marginTop: spacing.gutter },
  subtitle: { marginTop: spacing.standard },
  action: { marginTop: spacing.gutter },
  button: { flexGrow: 1 },
});
