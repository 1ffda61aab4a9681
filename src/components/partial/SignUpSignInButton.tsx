import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { Button } from '#/components/base';
import { spacing } from '#/components/theme';
import { type PressOrigin, pressReporter } from '#/core/analytics/pressReporter';
import { jump } from '#/core/routing';
import { ContactUs } from './ContactUs';
import { EmptyStateCta } from './EmptyStateCta';

interface SignUpSignInButtonProps {
  ctaText: string;
  analyticsParams: PressOrigin;
  /** With an image, the button is rendered below a panel on the benefits of signing in. */
  imageSource?: ImageSourcePropType;
  imageFullWidth?: boolean;
  title?: string;
  subtitle?: string;
}

/** Takes a guest to the start of sign-up or sign-in. */
export const SignUpSignInButton = ({
  ctaText,
  analyticsParams,
  imageSource,
  imageFullWidth = false,
  title,
  subtitle,
}: SignUpSignInButtonProps) => {
  const reportPress = pressReporter(analyticsParams.user_flow, analyticsParams.source);

  const signIn = () => {
    reportPress('Sign up / Log in');
    jump('OnboardingSignIn');
  };

  return (
    <>
      {imageSource && (
        <EmptyStateCta
          imageSource={imageSource}
          fullWidth={imageFullWidth}
          title={title}
          subtitle={subtitle}
        />
      )}
      <Button variant="tertiary" title={ctaText} onPress={signIn} style={styles.button} />
      <ContactUs marginVertical="condensed" />
    </>
  );
};

const styles = StyleSheet.create({ button: { width: '100%', marginTop: spacing.condensed } });
