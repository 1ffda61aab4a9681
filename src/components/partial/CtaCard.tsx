import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps, Card, type CardProps, Flex, Icon, Text } from '#/components/base';
import { spacing } from '#/components/theme';

interface CtaCardProps extends Omit<ButtonProps, 'title' | 'style' | 'onPress' | 'variant' | 'children'> {
  /** Lets the buttons take the card's width. */
  btnStretch?: boolean;
  logoShow?: boolean;
  title?: string;
  subTitle?: string;
  buttonTitle?: string;
  onPressButton?: () => void;
  secondaryButtonTitle?: string;
  onPressSecondaryButton?: () => void;
  link?: string;
  onPressLink?: () => void;
  style?: CardProps['style'];
}

export const CtaCard = ({
  btnStretch = false,
  logoShow = true,
  title,
  subTitle,
  buttonTitle,
  onPressButton,
  secondaryButtonTitle,
  onPressSecondaryButton,
  link,
  onPressLink,
  style,
  ...rest
}: CtaCardProps) => {
  const stretch = btnStretch && styles.stretched;

  return (
    <Card variant="primary" style={[styles.card, style]}>
      {logoShow && (
        <View style={styles.clip}>
          <Icon name="kh-orl-logo" size={115} style={styles.logo} />
        </View>
      )}
      <Flex alignItems="flex-start" margin={4}>
        <Text variant="title3" color="brandNavy" role="heading">
          {title}
        </Text>
        <Text color="textSecondary" style={[styles.subTitle, logoShow && styles.besideLogo]}>
          {subTitle}
        </Text>
        {buttonTitle && onPressButton && (
          <Button {...rest} title={buttonTitle} onPress={onPressButton} style={stretch} />
        )}
        {secondaryButtonTitle && onPressSecondaryButton && (
          <Button
            title={secondaryButtonTitle}
            onPress={onPressSecondaryButton}
            style={[styles.secondary, stretch]}
          />
        )}
        {link && <Button {...rest} variant="link" title={link} onPress={onPressLink} style={stretch} />}
      </Flex>
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { padding: 0 },
  clip: { ...StyleSheet.absoluteFill, overflow: 'hidden', borderRadius: 16 },
  logo: { position: 'absolute', bottom: 12, right: -60 },
  subTitle: { marginTop: spacing.condensed, marginBottom: spacing.standard },
  besideLogo: { marginRight: 37 },
  secondary: { marginTop: spacing.condensed },
  stretched: { alignSelf: 'stretch' },
});
